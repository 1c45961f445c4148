/*
 * Runs one of two fixes on a meal and turns the outcome into state for the screen. A success
 * offers an undo and returns to the meal; a failure becomes a banner message. `running` names the
 * fix in progress and is null when there is none.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { readingsBackText } from '@/lib/analysis/allowance/readingsBackText';
import { isReadingsUsedUp } from '@/lib/analysis/client/errors';
import { amendMealFromNote, restoreMealVersion, reviseMealFromHint } from '@/lib/diary/actions/corrections';
import { amendErrorText, reviseErrorText } from '@/lib/diary/actions/failureTexts';
import type { Meal } from '@/lib/meal/records';
import { backToMeal } from '@/screens/diary/meal/backToMeal';
import { useUndo } from '@/state/undo';
import type { BannerTone } from '@/ui/notices/Banner';

/**
 * Both actions take the same arguments and resolve to the earlier meal, so `run` needs no branch
 * for the kind of fix. The error text is paired with its action.
 */
const FIXES = {
  amend: { apply: amendMealFromNote, errorText: amendErrorText },
  revise: { apply: reviseMealFromHint, errorText: reviseErrorText },
};

type Fix = keyof typeof FIXES;

/** A fix that is running when the user leaves still lands, and still offers its undo. */
export function useMealFix(mealId: string) {
  const t = useT();
  const queryClient = useQueryClient();
  const navigation = useNavigation();
  const [running, setRunning] = useState<Fix | null>(null);
  const [message, setMessage] = useState<{ text: string; tone: BannerTone } | null>(null);

  // A failed restore offers itself again with the same `prior`, so the retry can be repeated until
  // one works.
  function undo(prior: Meal) {
    restoreMealVersion(prior, queryClient).catch(() =>
      useUndo.getState().show(t.accountActionFailed, () => undo(prior), t.retry),
    );
  }

  function reportUsedUp(resetsAt: string) {
    // Written to the shared store as well as the message, so the allowance is known outside this
    // screen.
    useReadings.getState().usedUp(resetsAt);
    setMessage({ text: `${t.readingsUsedUpTitle}. ${readingsBackText(t, resetsAt)}`, tone: 'info' });
  }

  async function run(fix: Fix, note: string) {
    if (running) return;
    setMessage(null);
    setRunning(fix);
    try {
      // Resolves to the meal as it was before the change, which is the version the undo puts back.
      const prior = await FIXES[fix].apply(mealId, note, queryClient);
      useUndo.getState().show(t.mealChanged, () => undo(prior));
      // Without the focus check, a fix that ends late would pull the user off the screen they have
      // since opened.
      if (navigation.isFocused()) backToMeal(mealId);
    } catch (error) {
      // The check also narrows `error`, which makes `resetsAt` readable. Used-up readings get the
      // info tone, other failures the danger one.
      if (isReadingsUsedUp(error)) reportUsedUp(error.resetsAt);
      else setMessage({ text: FIXES[fix].errorText(t, error), tone: 'danger' });
    } finally {
      // Runs after success and failure alike, so the form becomes usable again while a failure's
      // message stays.
      setRunning(null);
    }
  }

  return { running, message, run };
}
