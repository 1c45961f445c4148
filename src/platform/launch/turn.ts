/*
 * Resolves through a timer, not a microtask, so the event loop turns before the caller goes on.
 */
import type { GiveTurn } from './turn.port';

export const giveTurn: GiveTurn = () => new Promise((resolve) => setTimeout(resolve, 0));
