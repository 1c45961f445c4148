import { DAY_MS } from '@/lib/time/instant';
import { roundTo } from '@/lib/values/numbers';
import type { TimeSpan } from '../history/priceSeries';

const TICK_STEPS = [0.1, 0.2, 0.25, 0.5, 1, 2, 5, 10];
const WIDEST_TICK_STEP = 20;
const MOST_TICK_GAPS = 3;
const SMALLEST_PRICE_SPAN = 0.2;
/** In steps. Without it 0.3 / 0.1, which comes out just under 3, would add a tick. */
const ROUNDING_MARGIN = 0.001;

const EVERY_MONTH_UP_TO_MS = 200 * DAY_MS;

/** At least two round prices, evenly spaced, that take in both ends. */
export function niceTicks(lowest: number, highest: number): number[] {
  const span = Math.max(highest - lowest, SMALLEST_PRICE_SPAN);
  const step = TICK_STEPS.find((size) => span / size <= MOST_TICK_GAPS) ?? WIDEST_TICK_STEP;
  const first = Math.floor(lowest / step + ROUNDING_MARGIN);
  const last = Math.max(Math.ceil(highest / step - ROUNDING_MARGIN), first + 1);
  return Array.from({ length: last - first + 1 }, (_, index) => roundTo((first + index) * step, 2));
}

function nextMonthStart(time: number): number {
  const date = new Date(time);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1);
}

/** The first days of the months that get a label. */
export function monthTicks({ start, end }: TimeSpan): number[] {
  const months: number[] = [];
  for (let month = nextMonthStart(start); month < end; month = nextMonthStart(month)) months.push(month);
  return end - start <= EVERY_MONTH_UP_TO_MS ? months : months.filter((_, index) => index % 2 === 0);
}
