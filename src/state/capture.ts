import { create } from 'zustand';
import type { LocalDate } from '@/lib/time/localDate';

const SHUTTER_GAP_MS = 2000;

interface CaptureStore {
  /** The day that Today shows and that new meals go to. Empty means today, whichever day that is by then. */
  viewedDate: LocalDate | '';
  lastShutterAt: number;
  setViewedDate(date: LocalDate | ''): void;
  /** Whether another meal may be logged now: one that follows too closely is a double press. */
  markShutter(): boolean;
}

export const useCapture = create<CaptureStore>((set, get) => ({
  viewedDate: '',
  lastShutterAt: 0,
  setViewedDate: (viewedDate) => set({ viewedDate }),
  markShutter() {
    const now = Date.now();
    // Either way, or a clock that was set back would refuse every meal until it caught up.
    if (Math.abs(now - get().lastShutterAt) < SHUTTER_GAP_MS) return false;
    set({ lastShutterAt: now });
    return true;
  },
}));
