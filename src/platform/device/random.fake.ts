/*
 * Makes the UUIDs with Node's own crypto module.
 */
import { randomUUID } from 'node:crypto';
import type { RandomUuid } from './random.port';

export const randomUuid: RandomUuid = () => randomUUID();
