/*
 * Starts a vibration through expo-haptics without waiting for it. Rejections are swallowed, so a
 * device that can't vibrate causes no unhandled error.
 */
import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';
import type { Feedback } from './haptics.port';

export const lightPressFeedback: Feedback = () => {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
};

export const successFeedback: Feedback = () => {
  notificationAsync(NotificationFeedbackType.Success).catch(() => {});
};
