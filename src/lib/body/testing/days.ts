/*
 * Builds a series of day values from an object keyed by date.
 */
import type { DayValue } from '../series/dayValue';

/** `days({ '2025-03-01': 80 })` */
export function days(byDate: Record<string, number>): DayValue[] {
  return Object.entries(byDate).map(([date, value]) => ({ date, value }));
}
