/*
 * Keeps the foreground state in a flag, which starts as active and which `setForeground` changes.
 */
import type { Foreground } from './foreground.port';

const listeners = new Set<(active: boolean) => void>();
let active = true;

export function setForeground(next: boolean): void {
  active = next;
  // The flag is already set here, so a listener that asks `isActive` gets the new state. Listeners
  // are called even when it did not change.
  for (const listener of listeners) listener(next);
}

export const foreground: Foreground = {
  isActive: () => active,
  watch(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
