import * as v from 'valibot';
import { createId } from '@/lib/ids/createId';
import { nowIso } from '@/lib/time/instant';
import { isLocalDate, type LocalDate, localDateOf, parseLocalDate } from '@/lib/time/localDate';
import { orAbsent, validItems } from '@/lib/values/parse';

export type Measure = 'weightKg' | 'bodyFatPct';

/** A day's measurements from one source. Never edited: a correction has a new id. Lists of them are kept newest first. */
export interface Snapshot {
  id: string;
  /** When it was recorded; for a health measurement, local noon of its day. */
  asOf: string;
  /** The calendar day where it was made. An older version of the app leaves it out. */
  day?: LocalDate | undefined;
  weightKg: number | null;
  bodyFatPct: number | null;
  heightCm: number | null;
  /** "healthkit" stands for the phone's health store on every platform. */
  source: 'manual' | 'healthkit';
}

/** With neither measure, it says that the day's measurement was deleted. */
export interface HealthMeasurement {
  date: LocalDate;
  weightKg: number | null;
  bodyFatPct: number | null;
}

const measure = v.nullish(v.number(), null);

const SnapshotSchema = v.object({
  id: v.string(),
  asOf: v.string(),
  day: orAbsent(v.custom<LocalDate>(isLocalDate)),
  weightKg: measure,
  bodyFatPct: measure,
  heightCm: measure,
  source: v.picklist(['manual', 'healthkit']),
});

export function parseSnapshots(value: unknown): Snapshot[] {
  return validItems(SnapshotSchema, value);
}

export function dayOf({ day, asOf }: Snapshot): LocalDate {
  if (day) return day;
  const instant = Date.parse(asOf);
  return Number.isNaN(instant) ? asOf.slice(0, 'yyyy-MM-dd'.length) : localDateOf(instant);
}

export function newestFirst(a: Snapshot, b: Snapshot): number {
  return Date.parse(b.asOf) - Date.parse(a.asOf);
}

/** Puts the value into today's manual snapshot. Returns the given list itself when that holds it already. */
export function withManualValue(snapshots: Snapshot[], measure: Measure, value: number | null): Snapshot[] {
  const today = localDateOf();
  // After a journey west, the last one may be of tomorrow.
  const ofToday = snapshots.filter((snapshot) => snapshot.source === 'manual' && dayOf(snapshot) >= today);
  // There are several when two devices each wrote one.
  const latest = (of: Measure) => ofToday.find((snapshot) => snapshot[of] !== null)?.[of] ?? null;
  if (latest(measure) === value) return snapshots;

  const values = { weightKg: latest('weightKg'), bodyFatPct: latest('bodyFatPct'), [measure]: value };
  const others = snapshots.filter((snapshot) => !ofToday.includes(snapshot));
  return [...snapshotOf(values, { day: today, asOf: nowIso(), source: 'manual' }), ...others].sort(newestFirst);
}

/** Puts each measurement in place of its day's import. Returns the given list itself when nothing differs. */
export function mergeHealthSnapshots(snapshots: Snapshot[], measurements: readonly HealthMeasurement[]): Snapshot[] {
  const imported = new Map(snapshots.filter(({ source }) => source === 'healthkit').map((one) => [dayOf(one), one]));
  const changed = measurements.filter(({ date, weightKg, bodyFatPct }) => {
    const known = imported.get(date);
    return weightKg !== (known?.weightKg ?? null) || bodyFatPct !== (known?.bodyFatPct ?? null);
  });
  if (changed.length === 0) return snapshots;

  const changedDays = new Set(changed.map(({ date }) => date));
  return [
    ...snapshots.filter((snapshot) => snapshot.source === 'manual' || !changedDays.has(dayOf(snapshot))),
    ...changed.flatMap(({ date, ...values }) =>
      snapshotOf(values, { day: date, asOf: parseLocalDate(date).toISOString(), source: 'healthkit' }),
    ),
  ].sort(newestFirst);
}

/** None for a day with nothing measured. */
function snapshotOf(
  { weightKg, bodyFatPct }: Pick<Snapshot, Measure>,
  taken: Pick<Snapshot, 'day' | 'asOf' | 'source'>,
): Snapshot[] {
  if (weightKg === null && bodyFatPct === null) return [];
  return [{ id: createId(), ...taken, weightKg, bodyFatPct, heightCm: null }];
}
