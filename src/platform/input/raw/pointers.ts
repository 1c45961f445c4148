/*
 * Watches no pointers here and hands back an empty cleanup.
 */
import type { WatchPointers } from './pointers.port';

export const watchPointers: WatchPointers = () => () => {};
