/*
 * Serves the app's health metrics from Health Connect. One table maps each metric to the record
 * type whose permission it needs, another to the reader that fetches its days: weight and body fat
 * take the last measurement of a day, the rest take daily sums. Height stands apart as a single
 * newest value.
 */
import {
  getSdkStatus,
  initialize,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import { dailyTotals, lastOfEachDay, mayRead } from './dailyReads';
import type { HealthDay, HealthMetric, HealthStore } from './health.port';

const CM_PER_METER = 100;

/**
 * Height is no daily metric, but it is listed here so that `requestAccess` asks for it along with
 * the others.
 */
const RECORD_TYPES = {
  weightKg: 'Weight',
  bodyFatPct: 'BodyFat',
  heightCm: 'Height',
  steps: 'Steps',
  walkKm: 'Distance',
  activeKcal: 'ActiveCaloriesBurned',
} as const;

const READERS: Record<HealthMetric, (from: string) => Promise<HealthDay[]>> = {
  weightKg: (from) => lastOfEachDay('Weight', from, ({ weight }) => weight.inKilograms),
  bodyFatPct: (from) => lastOfEachDay('BodyFat', from, ({ percentage }) => percentage),
  steps: (from) => dailyTotals('Steps', from, (day) => day.COUNT_TOTAL),
  walkKm: (from) => dailyTotals('Distance', from, (day) => day.DISTANCE.inKilometers),
  activeKcal: (from) => dailyTotals('ActiveCaloriesBurned', from, (day) => day.ACTIVE_CALORIES_TOTAL.inKilocalories),
};

export const VelmarisHealth: HealthStore = {
  isAvailable: async () => (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE,

  async requestAccess() {
    await initialize();
    const granted = await requestPermission([
      ...Object.values(RECORD_TYPES).map((recordType) => ({ accessType: 'read', recordType }) as const),
      { accessType: 'read', recordType: 'ReadHealthDataHistory' },
    ]);
    return granted.length > 0;
  },

  // The inner call is the imported function, which takes a record type, not this method.
  mayRead: (metric) => mayRead(RECORD_TYPES[metric]),
  readDaily: (metric, from) => READERS[metric](from),

  async readHeightCm() {
    // Reading without the permission would throw. The check also initializes the library before
    // the read below.
    if (!(await mayRead('Height'))) return null;
    // Newest first with a page of one, so the only record returned is the latest height.
    const { records } = await readRecords('Height', {
      timeRangeFilter: { operator: 'before', endTime: new Date().toISOString() },
      ascendingOrder: false,
      pageSize: 1,
    });
    const [newest] = records;
    return newest ? newest.height.inMeters * CM_PER_METER : null;
  },
};
