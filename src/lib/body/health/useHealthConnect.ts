import { useState } from 'react';
import { useHealthAvailable } from './gateway';
import { connectHealth, type HealthResult } from './syncHealth';
import { useHealth } from './useHealth';

export interface HealthConnection {
  connected: boolean;
  canConnect: boolean;
  connecting: boolean;
  outcome: HealthResult | null;
  connect(): void;
}

/** A read that a button starts, and how the last one ended. */
export function useHealthRead(read: () => Promise<HealthResult>) {
  const [state, setState] = useState<HealthResult | 'reading' | null>(null);
  const reading = state === 'reading';

  function start() {
    setState('reading');
    void read().then(setState);
  }

  return { reading, outcome: reading ? null : state, start };
}

/** `connecting` and `outcome` are the caller's own, so only the card whose button was pressed reports back. */
export function useHealthConnect(): HealthConnection {
  const connected = useHealth((health) => health.connected);
  const available = useHealthAvailable();
  const { reading, outcome, start } = useHealthRead(connectHealth);
  return { connected, canConnect: available && !connected, connecting: reading, outcome, connect: start };
}
