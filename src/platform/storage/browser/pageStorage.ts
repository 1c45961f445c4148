/*
 * Stores nothing: every read gives null and every write reports false.
 */
import type { PageStorage } from './pageStorage.port';

const none: PageStorage = { get: () => null, set: () => false };

export const browserStorage = none;
export const tabStorage = none;
