/*
 * Gives each pose the text key of its name.
 */
import type { TextKey } from '@/i18n/strings';
import type { Pose } from '@/state/stored/progressPhotos';

export const POSE_NAMES: Record<Pose, TextKey> = { front: 'poseFront', side: 'poseSide', back: 'poseBack' };
