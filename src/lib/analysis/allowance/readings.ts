import { create } from 'zustand';
import { unique } from '@/lib/values/lists';
import type { Reader, ReadingsAllowance } from '../reply';

interface ReadingsStore {
  /** As last reported; null while nothing is known. */
  left: number | null;
  /** Nothing clears it when its time has passed: ask `readingsUsedUp`. */
  usedUpUntil: string | null;
  /** The meals that were not read for want of readings. */
  refused: string[];
  /** The readers that the service is set up without; null until it has been asked. */
  missing: Reader[] | null;
  setAllowance(allowance: ReadingsAllowance | null): void;
  usedUp(until: string, mealId?: string): void;
}

export const useReadings = create<ReadingsStore>((set) => ({
  left: null,
  usedUpUntil: null,
  refused: [],
  missing: null,
  setAllowance(allowance) {
    const spent = allowance && (allowance.left <= 0 || allowance.busy);
    set({ left: allowance?.left ?? null, usedUpUntil: spent ? allowance.resetsAt : null });
  },
  usedUp(until, mealId) {
    set(({ refused }) => ({ left: 0, usedUpUntil: until, refused: mealId ? unique([...refused, mealId]) : refused }));
  },
}));

export function readingsUsedUp(until: string | null, now = Date.now()): boolean {
  return until !== null && Date.parse(until) > now;
}

/** What the user has written stays on screen when the readings run out under them. */
export function composerStays(usedUp: boolean, text: string): boolean {
  return !usedUp || text !== '';
}
