import { DAY_MS, instantOf } from '@/lib/time/instant';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { VelmarisHealth } from '@/platform/health/health';
import type { HealthMetric } from '@/platform/health/health.port';
import type { DayValue } from '../series/dayValue';
import { useHealth } from './useHealth';

/** Raise it when the history is read in another way, and every device reads it again. */
export const HISTORY_WAY = 2;

const WINDOW_DAYS = 365;
const MOST_WINDOWS = 13;
const EARLIEST_DATE = '2014-01-01';
/** One year without measurements may be a pause; two in a row are taken for the beginning. */
const QUIET_WINDOWS = 2;

export function historyDue(): boolean {
  const { historyAt, historyWay } = useHealth.getState();
  return historyWay !== HISTORY_WAY || Date.now() - instantOf(historyAt) >= DAY_MS;
}

/** Reaches a year further back each time, until nothing more comes. */
export async function readWhole(metric: HealthMetric): Promise<DayValue[]> {
  let kept: DayValue[] = [];
  let unchanged = 0;
  for (let windows = 1; windows <= MOST_WINDOWS; windows++) {
    const start = localDateDaysAgo(windows * WINDOW_DAYS);
    const isEarliest = start <= EARLIEST_DATE;
    const days = await VelmarisHealth.readDaily(metric, isEarliest ? EARLIEST_DATE : start);
    if (days.length < kept.length) break;
    unchanged = days.length === kept.length ? unchanged + 1 : 0;
    kept = days;
    if (isEarliest || unchanged >= QUIET_WINDOWS) break;
  }
  return kept;
}
