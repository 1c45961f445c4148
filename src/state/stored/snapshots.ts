import * as v from 'valibot';
import { type LocalDate, parseLocalDate } from '@/lib/time/localDate';
import { validItems } from '@/lib/values/parse';

export const MAX_SNAPSHOTS = 120;

/** One body measurement. Lists of them are kept newest first. */
export interface Snapshot {
  id: string;
  /** When it was recorded; for a health reading, local noon of its day. */
  asOf: string;
  weightKg: number | null;
  bodyFatPct: number | null;
  heightCm: number | null;
  /** "healthkit" stands for the phone's health store on every platform. */
  source: 'manual' | 'healthkit';
}

export type NewSnapshot = Omit<Snapshot, 'id'>;

export interface HealthReading {
  date: LocalDate;
  weightKg: number | null;
  bodyFatPct: number | null;
}

const measure = v.nullish(v.number(), null);

const SnapshotSchema = v.object({
  id: v.string(),
  asOf: v.string(),
  weightKg: measure,
  bodyFatPct: measure,
  heightCm: measure,
  source: v.picklist(['manual', 'healthkit']),
});

export function parseSnapshots(value: unknown): Snapshot[] {
  return validItems(SnapshotSchema, value);
}

/** The same figures from the same source, whenever they were taken. */
export function snapshotsEqual(a: NewSnapshot, b: NewSnapshot): boolean {
  return (
    a.source === b.source && a.weightKg === b.weightKg && a.bodyFatPct === b.bodyFatPct && a.heightCm === b.heightCm
  );
}

/** Puts the latest readings in place of the imported snapshots. Returns the given list itself when they are the same. */
export function mergeHealthSnapshots(
  snapshots: Snapshot[],
  readings: readonly HealthReading[],
  makeId: () => string,
): Snapshot[] {
  const incoming = readings.map(snapshotOf).sort(newestFirst).slice(0, MAX_SNAPSHOTS);
  const imported = snapshots.filter(({ source }) => source === 'healthkit').sort(newestFirst);
  if (sameReadings(incoming, imported)) return snapshots;
  return [
    ...snapshots.filter(({ source }) => source !== 'healthkit'),
    ...incoming.map((snapshot) => ({ id: makeId(), ...snapshot })),
  ].sort(newestFirst);
}

function snapshotOf({ date, weightKg, bodyFatPct }: HealthReading): NewSnapshot {
  return { asOf: parseLocalDate(date).toISOString(), weightKg, bodyFatPct, heightCm: null, source: 'healthkit' };
}

export function newestFirst(a: NewSnapshot, b: NewSnapshot): number {
  return Date.parse(b.asOf) - Date.parse(a.asOf);
}

function sameReadings(these: NewSnapshot[], those: NewSnapshot[]): boolean {
  if (these.length !== those.length) return false;
  return these.every((snapshot, index) => {
    const other = those[index];
    return other?.asOf === snapshot.asOf && snapshotsEqual(snapshot, other);
  });
}
