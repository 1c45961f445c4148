import { useQueryClient } from '@tanstack/react-query';
import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { useStore } from 'zustand';
import { useT } from '@/i18n/useT';
import { offerRestore } from '@/lib/diary/days/deleteWithUndo';
import { createMealEditor, type MealEditor } from '@/lib/diary/edit/mealEditor';
import { type Plate, plateOf, removeItems, undoRemoval } from '@/lib/diary/edit/plate';
import { useMeal } from '@/lib/diary/queries/hooks';
import { restoreMealToDiary } from '@/lib/diary/queries/removal';
import type { Meal, MealItem } from '@/lib/meal/records';
import { lightPressFeedback } from '@/platform/device/haptics';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useUndo } from '@/state/undo';

interface Removal {
  at: number;
  item: MealItem;
  /** As it stood before. */
  plate: Plate;
}

export interface OpenMeal {
  /** As it is shown: with the edits that are not saved yet, and with what a finger is trying out. */
  meal: Meal;
  /** The same without that drag. */
  settled: Meal;
  stored: Meal;
  editor: MealEditor;
  removal: { at: number; item: MealItem; undo(): void; forget(): void } | null;
  timeSheet: { visible: boolean; open(): void; onClose(): void; onMoved(newId: string): void };
  askDeleteFood(item: MealItem): void;
  deleteMeal(): void;
}

/** The meal that a screen has open, and all that can be done to it. `open` is null while there is none. */
export function useOpenMeal(mealId: string): { open: OpenMeal | null; isLoading: boolean } {
  const t = useT();
  const queryClient = useQueryClient();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { data, isLoading } = useMeal(mealId);
  const [removal, setRemoval] = useState<Removal | null>(null);
  const [timeSheetVisible, setTimeSheetVisible] = useState(false);
  // A meal that is deleted or moved here stays on show until the screen has left, in place of "not found".
  const [parting, setParting] = useState<Meal | null>(null);
  const [editor] = useState(() => createMealEditor(mealId, queryClient, reportFailure));
  const { draft, preview } = useStore(editor.unsaved);

  // Shown in the undo bar, which is seen wherever the page is scrolled to, and on Today once the screen has closed.
  function reportFailure() {
    setRemoval(null);
    setParting(null);
    useUndo.getState().show(t.mealWhenFailed, () => {}, t.ok);
  }

  const stored = data ?? parting;
  if (!stored) return { open: null, isLoading };
  const settled = { ...stored, ...draft };
  const meal = { ...settled, ...preview?.(settled) };

  function askDeleteFood(item: MealItem) {
    lightPressFeedback();
    setRemoval({ at: Date.now(), item, plate: plateOf(settled) });
    editor.changeList(removeItems(({ id }) => id === item.id));
  }

  async function deleteMeal() {
    setParting(stored);
    // An offer that is still up would bring another meal back.
    useUndo.getState().clear();
    if (!(await editor.deleteMeal())) return;
    offerRestore(t, () => restoreMealToDiary(mealId, queryClient));
    if (navigation.isFocused()) goBack();
  }

  function showTimeSheet(visible: boolean) {
    setTimeSheetVisible(visible);
    setParting(visible ? stored : null);
  }

  function onMoved(id: string) {
    setParting(stored);
    if (navigation.isFocused()) router.replace(`/meal/${id}`);
  }

  const open: OpenMeal = {
    meal,
    settled,
    stored,
    editor,
    removal: removal && {
      at: removal.at,
      item: removal.item,
      undo: () => editor.changeList(undoRemoval(removal.plate, removal.item)),
      forget: () => setRemoval(null),
    },
    timeSheet: {
      visible: timeSheetVisible,
      open: () => showTimeSheet(true),
      onClose: () => showTimeSheet(false),
      onMoved,
    },
    askDeleteFood,
    deleteMeal,
  };
  return { open, isLoading };
}
