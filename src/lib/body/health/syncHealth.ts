import { nowIso } from '@/lib/time/instant';
import { shiftLocalDate } from '@/lib/time/localDate';
import { VelmarisHealth } from '@/platform/health/health';
import { HEALTH_METRICS, type HealthMetric } from '@/platform/health/health.port';
import { useSettings } from '@/state/settings';
import type { DayValue } from '../series/dayValue';
import { HISTORY_WAY, historyDue, readWhole } from './history';
import { applyLatest, bodyReadings } from './intoSettings';
import { type HealthSeries, useHealth } from './useHealth';

export type HealthResult = 'read' | 'empty' | 'failed';

/** So that corrections and a watch's late uploads arrive too. */
const REREAD_DAYS = 7;

let running: { clearings: number; result: Promise<HealthResult> } | null = null;

function clearedSince(clearings: number): boolean {
  return useHealth.getState().clearings !== clearings;
}

function readMetric(metric: HealthMetric, whole: boolean): Promise<DayValue[]> {
  const last = useHealth.getState().series[metric].at(-1);
  if (whole || !last) return readWhole(metric);
  return VelmarisHealth.readDaily(metric, shiftLocalDate(last.date, -REREAD_DAYS));
}

async function readMetrics(whole: boolean): Promise<Partial<HealthSeries>> {
  const reads = HEALTH_METRICS.map(async (metric) => [metric, await readMetric(metric, whole)] as const);
  return Object.fromEntries(await Promise.all(reads));
}

async function sync(clearings: number): Promise<HealthResult> {
  const whole = historyDue();
  const days = await readMetrics(whole);
  if (clearedSince(clearings)) return 'failed';
  useHealth.getState().addDays(days, nowIso(), whole ? HISTORY_WAY : undefined);
  const { series } = useHealth.getState();
  useSettings.getState().importHealthSnapshots(bodyReadings(series));

  const heightCm = await VelmarisHealth.readHeightCm();
  if (clearedSince(clearings)) return 'failed';
  applyLatest(series, heightCm);
  return HEALTH_METRICS.some((metric) => series[metric].length > 0) ? 'read' : 'empty';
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
      if (running?.clearings === clearings) running = null;
    });
  running = { clearings, result };
  return result;
}

/** Asks for access, and reads at once. Never rejects. */
export async function connectHealth(): Promise<HealthResult> {
  const { clearings, setConnected } = useHealth.getState();
  try {
    if (!(await VelmarisHealth.requestAccess()) || clearedSince(clearings)) return 'failed';
  } catch (error) {
    return failed('access', error);
  }
  setConnected(true);
  return syncHealth();
}
