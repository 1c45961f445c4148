/*
 * Maps each activity level to the string key of its display name.
 */
import type { TextKey } from '@/i18n/strings';
import type { ActivityLevel } from '@/state/stored/profile';

export const ACTIVITY_NAMES: Record<ActivityLevel, TextKey> = {
  sedentary: 'sitting',
  light: 'light',
  moderate: 'moderate',
  active: 'active',
};
