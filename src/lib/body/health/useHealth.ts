import * as v from 'valibot';
import { validFields, validItems } from '@/lib/values/parse';
import { createPersistedStore } from '@/state/persisted';
import type { DayValue } from '../series/dayValue';

export type HealthMetric = 'weightKg' | 'bodyFatPct' | 'steps' | 'walkKm' | 'activeKcal';

/** What was read from the phone's health store. It stays on the device. */
interface HealthState {
  connected: boolean;
  /** When the last successful read ended. */
  syncedAt: string | null;
  /** When the last read of the whole history ended. */
  historyAt: string | null;
  /** The version of the history read that made the series. */
  historyWay: number;
  /** Oldest day first. */
  series: Record<HealthMetric, DayValue[]>;
}

interface HealthActions {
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
  (set) => ({ clear: () => set(DISCONNECTED) }),
);
