/*
 * Takes the UUIDs from expo-crypto.
 */
import { randomUUID } from 'expo-crypto';
import type { RandomUuid } from './random.port';

export const randomUuid: RandomUuid = () => randomUUID();
