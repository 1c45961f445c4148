import type { QueryClient } from '@tanstack/react-query';
import { createStore, type StoreApi } from 'zustand';
import { cachedMeal, invalidateDiary } from '../queries/cache';
import { removeMealFromDiary } from '../queries/removal';
import { persist } from './persist';
import { type Plate, type PlateChange, plateOf, withDishName } from './plate';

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
  /** Changes amounts. Like every change it is saved at once: the app may be closed in the next moment. */
  adjust(change: PlateChange): void;
  /** Changes which foods there are. */
  changeList(change: PlateChange): void;
  /** Answers whether this call deleted it. */
  deleteMeal(): Promise<boolean>;
}

/** After `onFailure` the screens go back to the meal as it is stored. */
export function createMealEditor(mealId: string, queryClient: QueryClient, onFailure: () => void): MealEditor {
  const unsaved = createStore<Unsaved>(() => ({ draft: null, preview: null }));
  let deleted = false;

  async function recover(error: unknown): Promise<void> {
    console.warn('[meal] not saved', error);
    onFailure();
    await invalidateDiary(queryClient, mealId);
  }

  async function save(change: PlateChange): Promise<void> {
    const stored = cachedMeal(queryClient, mealId);
    if (deleted || !stored) return;
    const draft = change(unsaved.getState().draft ?? plateOf(stored));
    unsaved.setState({ draft, preview: null });
    await persist(draft, queryClient).catch(recover);
    if (unsaved.getState().draft === draft) unsaved.setState({ draft: null });
  }

  return {
    unsaved,
    preview: (preview) => unsaved.setState({ preview }),
    endPreview: () => unsaved.setState({ preview: null }),
    adjust: (change) => void save(change),
    changeList: (change) => void save(withDishName(change)),

    async deleteMeal() {
      if (deleted) return false;
      deleted = true;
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
