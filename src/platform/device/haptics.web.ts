import type { Feedback } from './haptics.port';

function vibrate(pattern: number[]): void {
  // Browsers log an error for a vibration that comes before the first touch.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
}

export const lightPressFeedback: Feedback = () => vibrate([8]);

export const successFeedback: Feedback = () => vibrate([12, 60, 24]);
