/*
 * Answers as a health store that grants everything, from a shared object that can be filled
 * beforehand.
 */
import type { HealthDay, HealthMetric, HealthStore } from './health.port';

/** What the phone holds. */
export const phoneHealth: { days: Partial<Record<HealthMetric, HealthDay[]>>; heightCm: number | null } = {
  days: {},
  heightCm: null,
};

export const VelmarisHealth: HealthStore = {
  isAvailable: async () => true,
  requestAccess: async () => true,
  mayRead: async () => true,
  // Dates written as "yyyy-MM-dd" compare as text in calendar order, and the day `from` itself is
  // kept.
  readDaily: async (metric, from) => (phoneHealth.days[metric] ?? []).filter(({ date }) => date >= from),
  readHeightCm: async () => phoneHealth.heightCm,
};
