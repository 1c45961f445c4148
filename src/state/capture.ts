import { create } from 'zustand';
import { isLocalDate, type LocalDate, localDateOf } from '@/lib/time/localDate';
import { tabStorage } from '@/platform/storage/browser/pageStorage';

const SHUTTER_GAP_MS = 2000;
const VIEWED_DATE_KEY = 'velmaris.viewedDate';

interface CaptureStore {
  /** The day that new meals go to, also after a reload. Empty means today, whichever day that is by then. */
  viewedDate: LocalDate | '';
  /** The other day that the Today tab was turned to, and the day on which that was done. */
  turned: { to: LocalDate; on: LocalDate } | null;
  lastShutterAt: number;
  setViewedDate(date: LocalDate | ''): void;
  /** Without a date, back to today. */
  turnToday(date?: LocalDate): void;
  /** Whether another meal may be logged now: one that follows too closely is a double press. */
  markShutter(): boolean;
}

function storedViewedDate(): LocalDate | '' {
  const date = tabStorage.get(VIEWED_DATE_KEY);
  return isLocalDate(date) ? date : '';
}

export const useCapture = create<CaptureStore>((set, get) => ({
  viewedDate: storedViewedDate(),
  turned: null,
  lastShutterAt: 0,
  setViewedDate(viewedDate) {
    tabStorage.set(VIEWED_DATE_KEY, viewedDate);
    set({ viewedDate });
  },
  turnToday(date) {
    const today = localDateOf();
    set({ turned: date && date !== today ? { to: date, on: today } : null });
  },
  markShutter() {
    const now = Date.now();
    // Either way, or a clock that was set back would refuse every meal until it caught up.
    if (Math.abs(now - get().lastShutterAt) < SHUTTER_GAP_MS) return false;
    set({ lastShutterAt: now });
    return true;
  },
}));
