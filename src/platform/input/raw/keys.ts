/*
 * Reports no keys here; the returned function has nothing to undo.
 */
import type { WatchKeys } from './keys.port';

export const watchKeys: WatchKeys = () => () => {};
