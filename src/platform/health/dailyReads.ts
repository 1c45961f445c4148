import { lightFormat } from 'date-fns/lightFormat';
import {
  type AggregateResult,
  type AggregateResultRecordType,
  aggregateGroupByPeriod,
  getGrantedPermissions,
  initialize,
  type RecordResult,
  type RecordType,
  readRecords,
} from 'react-native-health-connect';
import type { HealthDay } from './health.port';

/** The user allows each kind of record by itself, and reading another one throws. */
export async function mayRead(recordType: RecordType): Promise<boolean> {
  await initialize();
  const granted = await getGrantedPermissions();
  return granted.some((permission) => permission.accessType === 'read' && permission.recordType === recordType);
}

/** Starts at local midnight, because Health Connect counts its days from the start of the range. */
function since(date: string) {
  const startTime = new Date(`${date}T00:00:00`).toISOString();
  return { operator: 'between', startTime, endTime: new Date().toISOString() } as const;
}

function dateOf(time: string): string {
  return lightFormat(new Date(time), 'yyyy-MM-dd');
}

export async function lastOfEachDay<Type extends 'Weight' | 'BodyFat'>(
  recordType: Type,
  from: string,
  measure: (record: RecordResult<Type>) => number,
): Promise<HealthDay[]> {
  const timeRangeFilter = since(from);
  const byDate = new Map<string, number>();
  let pageToken: string | undefined;
  do {
    const page = await readRecords(recordType, { timeRangeFilter, ascendingOrder: true, pageToken });
    for (const record of page.records) byDate.set(dateOf(record.time), measure(record));
    pageToken = page.pageToken;
  } while (pageToken);
  return Array.from(byDate, ([date, value]) => ({ date, value }));
}

/** Summed by Health Connect itself, which counts a walk once when both a watch and the phone recorded it. */
export async function dailyTotals<Type extends AggregateResultRecordType>(
  recordType: Type,
  from: string,
  measure: (day: AggregateResult<Type>) => number,
): Promise<HealthDay[]> {
  const days = await aggregateGroupByPeriod({
    recordType,
    timeRangeFilter: since(from),
    timeRangeSlicer: { period: 'DAYS', length: 1 },
  });
  // A day without records comes back as 0.
  return days
    .map(({ startTime, result }) => ({ date: dateOf(startTime), value: measure(result) }))
    .filter(({ value }) => value > 0);
}
