/*
 * Makes an id from the device's random UUIDs, so none can be recomputed.
 */
import { randomUuid } from '@/platform/device/random';

export function createId(): string {
  return randomUuid();
}
