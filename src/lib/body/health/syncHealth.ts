/*
 * Brings the stored health series up to date with the phone, then hands the body values on to the
 * snapshots and the height to the settings. Connecting asks for access, marks the store as
 * connected and runs the same sync. The count of clearings is noted before the waiting starts and
 * compared after it, so that an answer arriving after a reset writes nothing.
 */
import { nowIso } from '@/lib/time/instant';
import { shiftLocalDate } from '@/lib/time/localDate';
import { VelmarisHealth } from '@/platform/health/health';
import { HEALTH_METRICS, type HealthMetric } from '@/platform/health/health.port';
import { importHealthSnapshots } from '../progress/recordSnapshots';
import type { DayValue } from '../series/dayValue';
import { HISTORY_WAY, historyDue, readWhole } from './history';
import { adoptHeight, bodyReadings } from './intoSettings';
import { type HealthSeries, useHealth } from './useHealth';

export type HealthResult = 'read' | 'empty' | 'failed';

/** So that corrections and a watch's late uploads arrive too. */
const REREAD_DAYS = 7;

let running: { clearings: number; result: Promise<HealthResult> } | null = null;

function clearedSince(clearings: number): boolean {
  return useHealth.getState().clearings !== clearings;
}

/** The metric's series as it now is, so without what was deleted. Null when it may not be read. */
async function readMetric(metric: HealthMetric, whole: boolean): Promise<DayValue[] | null> {
  if (!(await VelmarisHealth.mayRead(metric))) return null;
  const known = useHealth.getState().series[metric];
  const last = known.at(-1);
  if (whole || !last) return readWhole(metric);

  // With 9 March as the last day, the days before 2 March are kept and the rest is read afresh.
  // The cut leaves no day twice, and a day deleted on the phone goes here too.
  const from = shiftLocalDate(last.date, -REREAD_DAYS);
  return [...known.filter(({ date }) => date < from), ...(await VelmarisHealth.readDaily(metric, from))];
}

async function readMetrics(whole: boolean): Promise<Partial<HealthSeries>> {
  // A metric that may not be read is left out and so keeps its old series, while one failed read
  // rejects them all.
  const reads = HEALTH_METRICS.map(async (metric) => [metric, await readMetric(metric, whole)] as const);
  return Object.fromEntries((await Promise.all(reads)).filter(([, days]) => days !== null));
}

async function sync(clearings: number): Promise<HealthResult> {
  // Decided once, before the reads, so that all metrics are read alike and the stamp matches them.
  const whole = historyDue();
  const read = await readMetrics(whole);
  if (clearedSince(clearings)) return 'failed';
  // The old series must be taken before setSeries: bodyReadings needs it to name days that have
  // since vanished, with null values.
  const { series: before, setSeries } = useHealth.getState();
  if (Object.keys(read).length > 0) setSeries(read, nowIso(), whole ? HISTORY_WAY : undefined);
  importHealthSnapshots(bodyReadings(useHealth.getState().series, before));

  const heightCm = await VelmarisHealth.readHeightCm();
  if (clearedSince(clearings)) return 'failed';
  adoptHeight(heightCm);
  return Object.values(read).some((days) => days.length > 0) ? 'read' : 'empty';
}

function failed(step: string, error: unknown): HealthResult {
  console.warn(`[health] ${step}`, error);
  return 'failed';
}

/** Joins the sync that is running, unless that began before the store was cleared. Never rejects. */
export function syncHealth(): Promise<HealthResult> {
  const { clearings } = useHealth.getState();
  if (running?.clearings === clearings) return running.result;

  const result = sync(clearings)
    .catch((error) => failed('read', error))
    .finally(() => {
      // A sync from before a clearing may end late, and must not remove the newer one that took
      // its place.
      if (running?.clearings === clearings) running = null;
    });
  running = { clearings, result };
  return result;
}

/** Asks for access, and reads at once. Never rejects. */
export async function connectHealth(): Promise<HealthResult> {
  const { clearings, setConnected } = useHealth.getState();
  try {
    // A reset while the question is open counts as a refusal; otherwise the answer would connect
    // the emptied store again.
    if (!(await VelmarisHealth.requestAccess()) || clearedSince(clearings)) return 'failed';
  } catch (error) {
    return failed('access', error);
  }
  setConnected(true);
  return syncHealth();
}
