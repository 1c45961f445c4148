/*
 * Offers to delete one meal, or to cancel, in a dialog. Both buttons and the dialog's own close
 * turn `visible` off. The parent hears of it through `onClosed`, which is handed to the dialog, so
 * it has to keep this mounted until then.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { deleteWithUndo } from '@/lib/diary/days/deleteWithUndo';
import type { Meal } from '@/lib/meal/records';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { mealName } from '../../mealCaption';

interface MealActionsProps {
  meal: Meal;
  onClosed: () => void;
}

/** What a long press on a card offers. It opens as it mounts. */
export function MealActions({ meal, onClosed }: MealActionsProps) {
  const t = useT();
  const queryClient = useQueryClient();
  const [visible, setVisible] = useState(true);
  const close = () => setVisible(false);

  // The dialog starts to leave before the delete does. `visible` is not set back, so a delete that
  // fails would not bring it up again.
  function remove() {
    close();
    deleteWithUndo(meal.id, queryClient, t);
  }

  return (
    <Dialog visible={visible} onClose={close} onClosed={onClosed} title={mealName(t, meal)} testID="meal-actions">
      <Button
        label={t.deleteMeal}
        variant="danger"
        icon="trash-outline"
        onPress={remove}
        testID="meal-actions-delete"
      />
      <Button label={t.cancel} variant="ghost" onPress={close} />
    </Dialog>
  );
}
