/*
 * Sends the finished form as a proposal and brings the device in line with the reply. `saveLabel`
 * handles a pack's label and `saveShelf` a shelf product's table. Both remember a proposal that
 * still waits and forget one that was applied, then update the stored data and tell the caller
 * where to go next. `logAsSent` comes later, when the user logs the food from the screen that
 * reports a sent proposal.
 */
import type { QueryClient } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import type { Food } from '@/lib/catalog/food';
import { pkIdOf } from '@/lib/catalog/shelf/pkId';
import { logFoodAsMeal } from '@/lib/diary/actions/logFoods';
import { getRepository } from '@/lib/diary/store/openRepository';
import { adoptLabel } from '@/lib/prices/label/adoptLabel';
import { track } from '@/lib/usage/track';
import { useProductView } from '@/state/productView';
import { packName } from '../../packName';
import { proposeLink } from '../../proposals/links/proposeLink';
import { tell } from '../../proposals/tell';
import { usePackShot } from '../../proposals/usePackShot';
import { useProposals } from '../../proposals/useProposals';
import { tableOfForm } from '../form';
import { type LabelDraft, sendLabel, sendShelfLabel } from '../labelClient';
import { putTableOnMeal } from '../mealLabels';
import { checkOf } from './formView';
import type { LabelState } from './machine';
import type { ShelfPurpose } from './purpose';

export interface Surroundings {
  t: StringTable;
  queryClient: QueryClient;
}

/** The screen that takes the label screen's place. */
export type Exit = { to: 'meal' | 'product'; id: string };

/**
 * An `Exit` leaves the label screen, while "sent" and "shelfSent" keep it open at the stage of the
 * same name.
 */
export type Outcome = Exit | { to: 'sent'; food: Food } | { to: 'shelfSent'; applied: boolean };

function draftOf({ form, photos, reading }: LabelState): LabelDraft {
  return { form, photos: photos.map(({ data }) => data), reading };
}

function usageOf(state: LabelState) {
  return { code: state.purpose.code, photos: state.photos.length, warnings: checkOf(state).warnings.join(',') };
}

export async function saveLabel(state: LabelState, code: string, { t, queryClient }: Surroundings): Promise<Outcome> {
  const editing = state.purpose.mode === 'edit';
  const { id, status, food } = await sendLabel({ code, ...draftOf(state) });
  track('label_saved', { ...usageOf(state), editing, status });
  // Any status other than "applied" is treated as waiting.
  const applied = status === 'applied';
  const { remember, forget } = useProposals.getState();
  if (applied) forget(code);
  else remember({ id, kind: 'label', code, externalId: food.externalId, name: packName(food), at: Date.now() });
  // A known product keeps its numbers until the correction is approved.
  if (editing && !applied) return { to: 'sent', food };

  // Reached by a new pack even while its label waits, and by a correction only once it is applied.
  await getRepository().upsertFood(food);
  usePackShot.getState().clear();
  if (applied) tell(editing ? t.labelFixedForAll : t.labelAddedForAll, t);
  else tell(t.labelSentForCheck, t);

  // Logged only after the food is stored. The proposal has gone out by now, so a failed log leads
  // to the product's page instead of rejecting: a rejection would show the save as failed and
  // invite a second proposal.
  const logged = editing ? null : await logFoodAsMeal(food, queryClient).catch(() => null);
  return logged ? { to: 'meal', id: logged.mealId } : { to: 'product', id: food.id };
}

function mealNews(t: StringTable, applied: boolean, mealChanged: boolean): string {
  if (mealChanged) return applied ? t.shelfLabelApplied : t.shelfLabelSent;
  return applied ? t.shelfLabelAppliedMealKept : t.shelfLabelSentMealKept;
}

export async function saveShelf(
  state: LabelState,
  { mode, target, code, mealId, link }: ShelfPurpose,
  { t, queryClient }: Surroundings,
): Promise<Outcome> {
  // The product may not have been found. The proposal is sent all the same, but adopting the
  // label, linking the barcode and changing the meal are skipped.
  const { shelfFood: food, form } = state;
  // The reply's `t` is a nutrition table, renamed because `t` here holds the texts.
  const { id, status, t: table } = await sendShelfLabel({ target, code, ...draftOf(state) });
  track('shelf_label_saved', { ...usageOf(state), target, status, fix: mode === 'shelfFix', meal: mealId !== null });
  usePackShot.getState().clear();

  const applied = status === 'applied';
  const { remember, forget } = useProposals.getState();
  if (applied) {
    forget(target);
    const rowId = pkIdOf({ externalId: target });
    if (food && rowId) adoptLabel(queryClient, rowId, food, table);
    // Needs only the target, so it runs even when the product wasn't found.
    useProductView.getState().noteLabelled(target, table);
  } else {
    remember({ id, kind: 'shelf', code: target, externalId: target, name: food ? packName(food) : '', at: Date.now() });
  }
  // Proposed on its own: the outcome doesn't wait for it.
  if (link && code && food) proposeLink(code, food, t);
  if (!mealId) return { to: 'shelfSent', applied };

  // The typed numbers win, and the reply's table steps in when the form gives none, for example
  // with energy left empty. This happens before approval too, so the meal shows what the user
  // entered.
  const mealChanged = food !== null && (await putTableOnMeal(mealId, food, tableOfForm(form) ?? table, queryClient));
  tell(mealNews(t, applied, mealChanged), t);
  return { to: 'meal', id: mealId };
}

/** Logs the food with the numbers that were sent, whether or not they are approved yet. */
export async function logAsSent({ stage, form }: LabelState, food: Food, queryClient: QueryClient): Promise<Exit> {
  // Logged first, since the table can only be put on a meal that exists.
  const { mealId } = await logFoodAsMeal(food, queryClient);
  // At "sent" the food already carries the numbers that wait. A shelf product may still hold its
  // former ones, so the form's table is put on the new meal.
  const table = stage === 'shelfSent' && tableOfForm(form);
  if (table) await putTableOnMeal(mealId, food, table, queryClient);
  return { to: 'meal', id: mealId };
}
