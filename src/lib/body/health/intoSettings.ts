import { unique } from '@/lib/values/lists';
import { useSettings } from '@/state/settings';
import type { Profile } from '@/state/stored/profile';
import type { HealthReading } from '@/state/stored/snapshots';
import type { DayValue } from '../series/dayValue';
import { dayOf } from '../series/measureSeries';
import { bodyFatFits, heightFits, weightFits } from '../targets/ranges';
import type { HealthSeries } from './useHealth';

const CURRENT_VALUES = [
  { metric: 'weightKg', setting: 'currentWeightKg', fits: weightFits },
  { metric: 'bodyFatPct', setting: 'currentBodyFatPct', fits: bodyFatFits },
] as const;

function byDate(days: readonly DayValue[]): Map<string, number> {
  return new Map(days.map(({ date, value }) => [date, value]));
}

/** One reading for each day that has a weight or a body fat. */
export function bodyReadings({ weightKg, bodyFatPct }: HealthSeries): HealthReading[] {
  const [weights, fats] = [byDate(weightKg), byDate(bodyFatPct)];
  return unique([...weights.keys(), ...fats.keys()]).map((date) => ({
    date,
    weightKg: weights.get(date) ?? null,
    bodyFatPct: fats.get(date) ?? null,
  }));
}

/** Never replaces a height, nor what the user wrote down on a later day. */
export function applyLatest(series: HealthSeries, heightCm: number | null): void {
  const settings = useSettings.getState();
  const manualDays = settings.snapshots.filter(({ source }) => source === 'manual').map(dayOf);
  const patch: Partial<Profile> = {};

  for (const { metric, setting, fits } of CURRENT_VALUES) {
    const newest = series[metric].at(-1);
    if (!newest || manualDays.some((day) => day > newest.date)) continue;
    if (fits(newest.value) && newest.value !== settings[setting]) patch[setting] = newest.value;
  }
  if (settings.heightCm === null && heightCm !== null && heightFits(heightCm)) patch.heightCm = heightCm;

  if (Object.keys(patch).length > 0) settings.setSettings(patch);
}
