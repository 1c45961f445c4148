import { sameJson } from '@/lib/values/json';
import { type BasketLine, MAX_BASKETS, parseBasketName, type SavedBasket } from '@/state/stored/savedBasket';

export interface BasketState {
  /** The open basket. */
  lines: BasketLine[];
  saved: SavedBasket[];
  /** The saved basket that is open, which then holds the same lines. Null while the open basket is not saved. */
  activeId: string | null;
}

/** A product's names as the shelf last had them, for the day on which it is no longer listed. */
export type KeptName = Record<'id' | 'n' | 'e', string>;

const ID_RADIX = 36;
const RANDOM_ID_LENGTH = 6;

export function newBasketId(): string {
  const fraction = Math.random().toString(ID_RADIX).slice('0.'.length);
  return Date.now().toString(ID_RADIX) + fraction.slice(0, RANDOM_ID_LENGTH);
}

export function withLines(state: BasketState, lines: BasketLine[]): BasketState {
  return { lines, saved: withOpenChanged(state, { lines }), activeId: state.activeId };
}

/** Saves the open basket, or renames it if it is saved. Null when there is no room for another. */
export function saveAs(state: BasketState, typedName: string): BasketState | null {
  const { lines, saved, activeId } = state;
  const name = parseBasketName(typedName);
  if (!name) return state;
  if (activeId) return { lines, saved: withOpenChanged(state, { name }), activeId };
  if (saved.length >= MAX_BASKETS) return null;

  const id = newBasketId();
  return { lines, saved: [...saved, { id, name, lines }], activeId: id };
}

/** Null when there is no room to keep the unsaved lines that it would replace. */
export function openSaved(state: BasketState, id: string, draftName: string): BasketState | null {
  const chosen = state.saved.find((basket) => basket.id === id);
  if (!chosen) return state;
  const kept = withDraftKept(state, draftName);
  return kept && { lines: chosen.lines, saved: kept.saved, activeId: id };
}

/** Null when there is no room to keep the unsaved lines that it would replace. */
export function startNew(state: BasketState, draftName: string, lines: BasketLine[] = []): BasketState | null {
  const kept = withDraftKept(state, draftName);
  return kept && { lines, saved: kept.saved, activeId: null };
}

export function removeSaved({ lines, saved, activeId }: BasketState, id: string): BasketState {
  return { lines, saved: saved.filter((basket) => basket.id !== id), activeId: activeId === id ? null : activeId };
}

/** Takes a saved list that changed elsewhere. An open basket that is gone from it stays open, unsaved. */
export function followSaved({ lines, activeId }: BasketState, saved: SavedBasket[]): BasketState {
  const open = saved.find((basket) => basket.id === activeId);
  if (!open) return { lines, saved, activeId: null };
  return { lines: sameJson(lines, open.lines) ? lines : open.lines, saved, activeId };
}

function withDraftKept(state: BasketState, draftName: string): BasketState | null {
  return state.activeId || state.lines.length === 0 ? state : saveAs(state, draftName);
}

/** The very same list when no saved basket is open, which is how the store knows that it has nothing to write. */
function withOpenChanged({ saved, activeId }: BasketState, change: Partial<SavedBasket>): SavedBasket[] {
  return activeId ? saved.map((basket) => (basket.id === activeId ? { ...basket, ...change } : basket)) : saved;
}
