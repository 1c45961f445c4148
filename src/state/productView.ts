import { create } from 'zustand';
import type { Food } from '@/lib/catalog/food';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { MINUTE_MS } from '@/lib/time/instant';

/** How long after a scan the add-food screen still offers to teach the code. */
export const UNKNOWN_CODE_MS = 10 * MINUTE_MS;

interface ProductViewStore {
  /** The food being opened, which may not be among the stored foods. */
  food: Food | null;
  show(food: Food): void;

  /** Picked on the product screen, for the screen that asked. */
  chosen: Food | null;
  choose(food: Food): void;
  takeChosen(): Food | null;

  /** A barcode that leads to the wrong product. */
  teach: string | null;
  askTeach(barcode: string): void;
  takeTeach(): string | null;

  /** A label that has just been applied to a shelf product. */
  labelled: { externalId: string; t: LabelTable } | null;
  noteLabelled(externalId: string, t: LabelTable): void;
  clearLabelled(): void;

  /** The last barcode that a scan did not know. */
  unknown: { code: string; at: number } | null;
  noteUnknown(code: string): void;
  /** Given a code, forgets only that one. */
  forgetUnknown(code?: string): void;
  recentUnknown(now?: number): string | null;
}

/** What one screen hands to the next and a route cannot carry. */
export const useProductView = create<ProductViewStore>((set, get) => ({
  food: null,
  show: (food) => set({ food }),

  chosen: null,
  choose: (chosen) => set({ chosen }),
  takeChosen() {
    const { chosen } = get();
    if (chosen !== null) set({ chosen: null });
    return chosen;
  },

  teach: null,
  askTeach: (teach) => set({ teach }),
  takeTeach() {
    const { teach } = get();
    if (teach !== null) set({ teach: null });
    return teach;
  },

  labelled: null,
  noteLabelled: (externalId, t) => set({ labelled: { externalId, t } }),
  clearLabelled: () => set({ labelled: null }),

  unknown: null,
  noteUnknown: (code) => set({ unknown: { code, at: Date.now() } }),
  forgetUnknown(code) {
    if (code === undefined || code === get().unknown?.code) set({ unknown: null });
  },
  recentUnknown(now = Date.now()) {
    const { unknown } = get();
    return unknown && now - unknown.at < UNKNOWN_CODE_MS ? unknown.code : null;
  },
}));
