import type { HealthStore } from './health.port';

/** A browser has no health store. */
export const VelmarisHealth: HealthStore = {
  isAvailable: async () => false,
  requestAccess: async () => false,
  mayRead: async () => false,
  readDaily: async () => [],
  readHeightCm: async () => null,
};
