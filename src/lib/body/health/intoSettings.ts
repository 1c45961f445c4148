import { unique } from '@/lib/values/lists';
import { useSettings } from '@/state/settings';
import type { HealthMeasurement } from '@/state/stored/snapshots';
import type { DayValue } from '../series/dayValue';
import { heightFits } from '../targets/ranges';
import type { HealthSeries } from './useHealth';

function byDate(days: readonly DayValue[]): Map<string, number> {
  return new Map(days.map(({ date, value }) => [date, value]));
}

/** One measurement for each day that has a weight or a body fat, or had one before. */
export function bodyReadings({ weightKg, bodyFatPct }: HealthSeries, before: HealthSeries): HealthMeasurement[] {
  const [weights, fats] = [byDate(weightKg), byDate(bodyFatPct)];
  const days = [...weightKg, ...bodyFatPct, ...before.weightKg, ...before.bodyFatPct];
  return unique(days.map(({ date }) => date)).map((date) => ({
    date,
    weightKg: weights.get(date) ?? null,
    bodyFatPct: fats.get(date) ?? null,
  }));
}

/** Never replaces a height that is known. */
export function adoptHeight(heightCm: number | null): void {
  const settings = useSettings.getState();
  if (settings.heightCm === null && heightCm !== null && heightFits(heightCm)) settings.setSettings({ heightCm });
}
