import { onTestFinished, vi } from 'vitest';

/** Moves the clock of this process, and so the service's, for the rest of the test. Timers stay real. */
export function letTimePass(ms: number): void {
  const later = Date.now() + ms;
  vi.useFakeTimers({ toFake: ['Date'], now: later, shouldAdvanceTime: true });
  onTestFinished(() => {
    vi.useRealTimers();
  });
}
