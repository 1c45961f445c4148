/*
 * Always answers false, which leaves the animation to the app.
 */
import type { Pulse } from './pulse.port';

export const pulse: Pulse = { start: () => false };
