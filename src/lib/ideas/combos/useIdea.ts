import { create } from 'zustand';
import type { Macros } from '@/lib/catalog/macros';
import type { Combo } from './combo';

interface IdeaState {
  combo: Combo | null;
  /** What was left of the day when the combination was opened. */
  remaining: Macros | null;
  open(combo: Combo, remaining: Macros | null): void;
}

/** Hands a combination from the list to its own screen. It is gone after a restart. */
export const useIdea = create<IdeaState>()((set) => ({
  combo: null,
  remaining: null,
  open: (combo, remaining) => set({ combo, remaining }),
}));
