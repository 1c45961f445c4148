import type { QueryClient } from '@tanstack/react-query';
import { createStore, type StoreApi } from 'zustand';
import { cachedMeal, invalidateDiary } from '../queries/cache';
import { removeMealFromDiary } from '../queries/removal';
import { persist } from './persist';
import { type Plate, type PlateChange, plateOf, withDishName } from './plate';

/** Gathers a burst of slider releases into one save. */
const SAVE_DELAY_MS = 400;

/** What lies over the stored meal. */
interface Unsaved {
  /** The edited plate, until the diary holds it. */
  draft: Plate | null;
  /** What a finger is trying out. Never saved. */
  preview: PlateChange | null;
}

export interface MealEditor {
  unsaved: StoreApi<Unsaved>;
  preview(change: PlateChange): void;
  endPreview(): void;
  /** Saves after a moment, also when the screen has closed by then. */
  adjust(change: PlateChange): void;
  /** Saves at once, together with an adjustment that was still waiting. */
  changeList(change: PlateChange): void;
  /** Answers whether this call deleted it. */
  deleteMeal(): Promise<boolean>;
}

/** After `onFailure` the screens go back to the meal as it is stored. */
export function createMealEditor(mealId: string, queryClient: QueryClient, onFailure: () => void): MealEditor {
  const unsaved = createStore<Unsaved>(() => ({ draft: null, preview: null }));
  let pendingSave: ReturnType<typeof setTimeout> | undefined;
  let deleted = false;

  function hold(change: PlateChange): Plate | null {
    const stored = cachedMeal(queryClient, mealId);
    if (deleted || !stored) return null;
    clearTimeout(pendingSave);
    const draft = change(unsaved.getState().draft ?? plateOf(stored));
    unsaved.setState({ draft, preview: null });
    return draft;
  }

  async function recover(error: unknown): Promise<void> {
    console.warn('[meal] not saved', error);
    onFailure();
    await invalidateDiary(queryClient, mealId);
  }

  async function save(draft: Plate): Promise<void> {
    await persist(draft, queryClient).catch(recover);
    if (unsaved.getState().draft === draft) unsaved.setState({ draft: null });
  }

  return {
    unsaved,
    preview: (preview) => unsaved.setState({ preview }),
    endPreview: () => unsaved.setState({ preview: null }),

    adjust(change) {
      const draft = hold(change);
      if (draft) pendingSave = setTimeout(() => save(draft), SAVE_DELAY_MS);
    },

    changeList(change) {
      const draft = hold((plate) => withDishName(change(plate)));
      if (draft) void save(draft);
    },

    async deleteMeal() {
      if (deleted) return false;
      deleted = true;
      clearTimeout(pendingSave);
      try {
        await removeMealFromDiary(mealId, queryClient);
        return true;
      } catch (error) {
        deleted = false;
        unsaved.setState({ draft: null });
        await recover(error);
        return false;
      }
    },
  };
}
