import { create } from 'zustand';

interface Offer {
  /** When it was made. No two offers share one. */
  id: number;
  message: string;
  undo: () => void;
  /** The button's label, when it is not "Undo". */
  action?: string;
  /** The step is being taken. */
  taken?: boolean;
}

interface UndoStore {
  offer: Offer | null;
  /** Replaces the current offer, whose step can then no longer be taken. */
  show(message: string, undo: () => void, action?: string): void;
  take(): void;
  clear(): void;
}

let lastId = 0;

export const useUndo = create<UndoStore>((set, get) => ({
  offer: null,
  show(message, undo, action) {
    lastId = Math.max(Date.now(), lastId + 1);
    set({ offer: { id: lastId, message, undo, action } });
  },
  take() {
    const { offer } = get();
    if (!offer) return;
    set({ offer: { ...offer, taken: true } });
    offer.undo();
  },
  clear: () => set({ offer: null }),
}));
