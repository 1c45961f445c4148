/*
 * Shares one map with the fake key-value store, so a secret also shows up among the plain values.
 */
import { keyValue } from './keyValue.fake';
import type { KeyValueStore } from './keyValue.port';

export const secrets: KeyValueStore = keyValue;
