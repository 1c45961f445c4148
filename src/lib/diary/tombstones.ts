import type { MealFields } from '@/lib/meal/records';
import { DAY_MS } from '@/lib/time/instant';

/** A deleted meal stays stored this long, so that its deletion reaches every device. */
export const TOMBSTONE_GRACE_DAYS = 90;

export function isExpiredTombstone(
  { deletedAt }: Pick<MealFields, 'deletedAt'>,
  now = Date.now(),
  graceDays = TOMBSTONE_GRACE_DAYS,
): boolean {
  return Date.parse(deletedAt ?? '') < now - graceDays * DAY_MS;
}
