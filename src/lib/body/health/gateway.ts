import { create } from 'zustand';
import { VelmarisHealth } from '@/platform/health/health';

/** The phone takes a moment to say whether it has a health store, so screens follow its last answer. */
export const useHealthAvailable = create(() => false);

export const HealthGateway = {
  appName: 'Health Connect',
  isAvailable: useHealthAvailable.getState,
  async checkAvailability(): Promise<void> {
    useHealthAvailable.setState(await VelmarisHealth.isAvailable().catch(() => false));
  },
};
