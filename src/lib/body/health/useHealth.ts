import * as v from 'valibot';
import { validFields, validItems } from '@/lib/values/parse';
import type { HealthMetric } from '@/platform/health/health.port';
import { createPersistedStore } from '@/state/persisted';
import type { DayValue } from '../series/dayValue';

/** Oldest day first. */
export type HealthSeries = Record<HealthMetric, DayValue[]>;

/** What was read from the phone's health store. It stays on the device. */
interface HealthState {
  connected: boolean;
  /** When the last successful read ended. */
  syncedAt: string | null;
  /** When the last read of the whole history ended. */
  historyAt: string | null;
  /** The version of the history read that made the series. */
  historyWay: number;
  series: HealthSeries;
}

interface HealthActions {
  /** How often the store has been cleared. Work that began under another count must write nothing. */
  clearings: number;
  setConnected(connected: boolean): void;
  /** A metric that is left out keeps its series. `historyWay` marks a read of the whole history. */
  setSeries(read: Partial<HealthSeries>, syncedAt: string, historyWay?: number): void;
  /** The only way to disconnect. */
  clear(): void;
}

const DISCONNECTED: HealthState = {
  connected: false,
  syncedAt: null,
  historyAt: null,
  historyWay: 0,
  series: { weightKg: [], bodyFatPct: [], steps: [], walkKm: [], activeKcal: [] },
};

const Day = v.object({ date: v.string(), value: v.number() });
const Days = v.pipe(
  v.optional(v.unknown(), []),
  v.transform((days) => validItems(Day, days)),
);

function parseHealth(stored: Record<string, unknown>): Partial<HealthState> {
  return validFields<HealthState>(
    {
      connected: v.boolean(),
      syncedAt: v.nullable(v.string()),
      historyAt: v.nullable(v.string()),
      historyWay: v.number(),
      series: v.object({ weightKg: Days, bodyFatPct: Days, steps: Days, walkKm: Days, activeKcal: Days }),
    },
    stored,
  );
}

export const useHealth = createPersistedStore<HealthState, HealthActions>(
  { key: 'velmaris.health', defaults: DISCONNECTED, parse: parseHealth },
  (set, get) => ({
    clearings: 0,
    setConnected: (connected) => set({ connected }),
    setSeries(read, syncedAt, historyWay) {
      const series = { ...get().series, ...read };
      set({ series, syncedAt, ...(historyWay ? { historyAt: syncedAt, historyWay } : {}) });
    },
    clear: () => set({ ...DISCONNECTED, clearings: get().clearings + 1 }),
  }),
);
