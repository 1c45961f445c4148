import { isFilledText, isRecord, itemsOf, sameJson } from '@/lib/values/json';
import { unique } from '@/lib/values/lists';
import { createPersistedStore } from '@/state/persisted';
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { type BasketLine, parseLines } from '@/state/stored/savedBasket';
import {
  type BasketState,
  followSaved,
  type KeptName,
  openSaved,
  removeSaved,
  saveAs,
  startNew,
  withLines,
} from './basketState';

interface OpenBasket extends Pick<BasketState, 'lines' | 'activeId'> {
  /** Of the products in any basket. They stay on this device. */
  names: KeptName[];
}

/** The saved baskets are stored in the settings; `saved` is a copy that follows them. */
interface BasketActions extends Pick<BasketState, 'saved'> {
  add(id: string): void;
  /** No packs, or fewer, removes the line. */
  setQty(id: string, qty: number): void;
  setExact(id: string, exact: boolean): void;
  refuse(id: string, refusedId: string): void;
  unrefuse(id: string): void;
  /** Leaves a saved basket that was open as it is. */
  clear(): void;

  // These three answer false, and change nothing, when they would need one saved basket more than there is room for.
  saveAs(name: string): boolean;
  open(id: string, draftName: string): boolean;
  startNew(draftName: string, lines?: BasketLine[]): boolean;
  remove(id: string): void;
}

export const NO_BASKET: OpenBasket = { lines: [], activeId: null, names: [] };

function isKeptName(value: unknown): value is KeptName {
  return isRecord(value) && [value.id, value.n, value.e].every((text) => typeof text === 'string');
}

function parseOpenBasket({ lines, activeId, names }: Record<string, unknown>): OpenBasket {
  return {
    lines: parseLines(lines),
    activeId: isFilledText(activeId) ? activeId : null,
    names: itemsOf(names).filter(isKeptName),
  };
}

export const useBasket = createPersistedStore<OpenBasket, BasketActions>(
  { key: 'velmaris.basket', defaults: NO_BASKET, parse: parseOpenBasket },
  (set, get) => ({
    saved: useSettings.getState().baskets,

    add(id) {
      const { lines } = get();
      if (lines.some((line) => line.id === id)) changeLine(id, (line) => ({ ...line, qty: line.qty + 1 }));
      else setLines([...lines, { id, qty: 1 }]);
    },
    setQty: (id, qty) => changeLine(id, (line) => ({ ...line, qty })),
    setExact: (id, exact) => changeLine(id, (line) => ({ ...line, exact: exact || undefined })),
    refuse: (id, refusedId) =>
      changeLine(id, (line) => ({ ...line, refused: unique([...(line.refused ?? []), refusedId]) })),
    unrefuse: (id) => changeLine(id, (line) => ({ ...line, refused: undefined })),
    clear: () => set({ lines: [], activeId: null }),

    saveAs: (name) => commit(saveAs(get(), name)),
    open: (id, draftName) => commit(openSaved(get(), id, draftName)),
    startNew: (draftName, lines) => commit(startNew(get(), draftName, parseLines(lines))),
    remove: (id) => void commit(removeSaved(get(), id)),
  }),
);

/** Until both stores have loaded, `saved` is out of date, and writing it back would erase the stored baskets. */
let following = false;

function commit(next: BasketState | null): boolean {
  if (!next || !following) return false;
  useBasket.setState(next);
  if (next.saved !== useSettings.getState().baskets) saveSettings({ baskets: next.saved });
  return true;
}

/** The parser's limits hold here too: nothing is accepted that the next load would drop. */
function setLines(wanted: BasketLine[]): void {
  const state = useBasket.getState();
  const lines = parseLines(wanted);
  if (!sameJson(lines, state.lines)) commit(withLines(state, lines));
}

function changeLine(id: string, change: (line: BasketLine) => BasketLine): void {
  setLines(useBasket.getState().lines.map((line) => (line.id === id ? change(line) : line)));
}

function followSettings(): void {
  useBasket.setState((state) => followSaved(state, useSettings.getState().baskets));
}

/** Joins the basket to the saved ones in the settings, for good. */
export async function watchSavedBaskets(): Promise<void> {
  await Promise.all([useBasket.loaded, useSettings.loaded]);
  following = true;
  followSettings();
  useSettings.subscribe(({ baskets }) => {
    if (baskets !== useBasket.getState().saved) followSettings();
  });
}
