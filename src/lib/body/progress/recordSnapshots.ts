import { type LocalDate, localDateOf } from '@/lib/time/localDate';
import { sameJson } from '@/lib/values/json';
import { useSettings } from '@/state/settings';
import type { Profile } from '@/state/stored/profile';
import { type HealthMeasurement, type Measure, mergeHealthSnapshots, withManualValue } from '@/state/stored/snapshots';
import { CURRENT_VALUES, measureSeries } from '../series/measureSeries';
import { bodyFatFits, weightFits } from '../targets/ranges';

const PLAUSIBLE = [
  ['weightKg', weightFits],
  ['bodyFatPct', bodyFatFits],
] as const;

/** A weight measured on the day that the journey started is the weight that it started from. */
function currentPatch(measure: Measure, value: number | null, day: LocalDate | undefined): Partial<Profile> {
  const isStart = measure === 'weightKg' && value !== null && day === useSettings.getState().goalStartDate;
  return { [CURRENT_VALUES[measure]]: value, ...(isStart && { goalStartWeightKg: value }) };
}

/** Takes the current value of one measure as today's measurement. The other was not measured again. */
export function recordManualSnapshot(measure: Measure): void {
  const settings = useSettings.getState();
  const value = settings[CURRENT_VALUES[measure]];
  const snapshots = withManualValue(settings.snapshots, measure, value);
  if (snapshots === settings.snapshots) return;
  settings.setSettings({ snapshots, ...currentPatch(measure, value, localDateOf()) });
}

/** Where the measurements change which is the latest, the current value follows it, unless it is implausible. */
export function importHealthSnapshots(measurements: readonly HealthMeasurement[]): void {
  const { snapshots: before, setSettings } = useSettings.getState();
  const snapshots = mergeHealthSnapshots(before, measurements);
  if (snapshots === before) return;

  const patch: Partial<Profile> = {};
  for (const [measure, fits] of PLAUSIBLE) {
    const [was, latest] = [before, snapshots].map((list) => measureSeries(list, measure).at(-1));
    if (sameJson(was, latest) || (latest && !fits(latest.value))) continue;
    Object.assign(patch, currentPatch(measure, latest?.value ?? null, latest?.date));
  }
  setSettings({ snapshots, ...patch });
}
