/*
 * Feedback that does nothing, so callers run without haptics.
 */
import type { Feedback } from './haptics.port';

export const lightPressFeedback: Feedback = () => {};

export const successFeedback: Feedback = () => {};
