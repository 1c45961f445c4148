/*
 * Holds the form of the sheet, fills it from the meal on opening, and checks and saves it. A typed
 * time must parse before changeMealWhen is called; success closes the sheet and reports a changed
 * id, while failure leaves it open with an error.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useState } from 'react';
import { changeMealWhen } from '@/lib/diary/actions/changeMealWhen';
import { MoveMealError } from '@/lib/diary/actions/errors';
import { parseClock } from '@/lib/diary/actions/mealTime';
import type { MealFields } from '@/lib/meal/records';
import { formatTime } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';

type MealWhen = Pick<MealFields, 'mealSlot' | 'localDate' | 'loggedAt'>;

export interface MealWhenSheetProps {
  meal: MealFields;
  visible: boolean;
  onClose: () => void;
  /** A meal that moves to another month gets a new id. */
  onMoved: (newId: string) => void;
}

interface WhenForm extends Omit<MealWhen, 'loggedAt'> {
  /** As typed. */
  time: string;
  monthAnchor: LocalDate;
  calendarOpen: boolean;
  error: 'mealWhenBadTime' | 'mealWhenNoPhoto' | 'mealWhenFailed' | null;
}

function formOf({ mealSlot, localDate, loggedAt }: MealWhen): WhenForm {
  return { mealSlot, localDate, time: formatTime(loggedAt), monthAnchor: localDate, calendarOpen: false, error: null };
}

export function useWhenForm({ meal, visible, onClose, onMoved }: MealWhenSheetProps) {
  const { mealSlot, localDate, loggedAt } = meal;
  const queryClient = useQueryClient();
  const [form, setForm] = useState(() => formOf(meal));
  const [saving, setSaving] = useState(false);

  // A layout effect runs before painting, so a reopened sheet does not flash what was typed last
  // time. It depends on the three values and not on the meal object, so a new object with equal
  // values does not wipe the typing.
  useLayoutEffect(() => {
    if (visible) setForm(formOf({ mealSlot, localDate, loggedAt }));
  }, [visible, mealSlot, localDate, loggedAt]);

  function change(fields: Partial<WhenForm>) {
    setForm((before) => ({ ...before, ...fields }));
  }

  async function save() {
    if (saving) return;
    const clock = parseClock(form.time);
    // A valid time also clears the error of an earlier attempt.
    change({ error: clock ? null : 'mealWhenBadTime' });
    if (!clock) return;

    setSaving(true);
    try {
      const id = await changeMealWhen(meal.id, { ...form, clock }, queryClient);
      // onClose must come before onMoved: in useOpenMeal closing drops the meal held on show, and
      // onMoved sets it again for the change of route.
      onClose();
      if (id !== meal.id) onMoved(id);
    } catch (error) {
      change({ error: error instanceof MoveMealError ? 'mealWhenNoPhoto' : 'mealWhenFailed' });
    } finally {
      setSaving(false);
    }
  }

  return { form, change, saving, save };
}
