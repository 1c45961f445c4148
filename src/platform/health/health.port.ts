export const HEALTH_METRICS = ['weightKg', 'bodyFatPct', 'steps', 'walkKm', 'activeKcal'] as const;

export type HealthMetric = (typeof HEALTH_METRICS)[number];

export interface HealthDay {
  /** The device's calendar day, as "yyyy-MM-dd". */
  date: string;
  value: number;
}

/** The phone's health store, read only. */
export interface HealthStore {
  /** False while the store is not installed or needs an update. */
  isAvailable(): Promise<boolean>;
  /** Asks the user. True when anything at all may be read. */
  requestAccess(): Promise<boolean>;
  /** The user allows each metric by itself, and can take that back at any time. */
  mayRead(metric: HealthMetric): Promise<boolean>;
  /** The days that have a value, from that date until now, oldest first. Rejects when the metric may not be read. */
  readDaily(metric: HealthMetric, from: string): Promise<HealthDay[]>;
  /** Null also when it may not be read. */
  readHeightCm(): Promise<number | null>;
}
