import { isFilledText, isRecord, itemsOf } from '@/lib/values/json';

export interface BasketLine {
  /** The shelf product. */
  id: string;
  /** Whole packs. */
  qty: number;
  /** Only this very product counts: a chain that lacks it gets no substitute. */
  exact?: true;
  /** The substitutes that the user turned down. */
  refused?: string[];
}

export interface SavedBasket {
  id: string;
  name: string;
  lines: BasketLine[];
}

/** No more can be saved. Two devices that each fill the last place keep both. */
export const MAX_BASKETS = 30;
const MAX_BASKET_ID_LENGTH = 40;
export const MAX_NAME_LENGTH = 40;
export const MAX_LINES = 150;
const MAX_LINE_ID_LENGTH = 64;
const MAX_QTY = 99;
const MAX_REFUSED = 20;

/** Drops what is malformed and cuts the rest to the limits. Of a repeated id the first basket stays. */
export function parseBaskets(value: unknown): SavedBasket[] {
  const baskets = new Map<string, SavedBasket>();
  for (const stored of itemsOf(value).filter(isRecord)) {
    const id = cutText(stored.id, MAX_BASKET_ID_LENGTH);
    const name = parseBasketName(stored.name);
    if (id && name && !baskets.has(id)) baskets.set(id, { id, name, lines: parseLines(stored.lines) });
  }
  return [...baskets.values()];
}

export function parseBasketName(value: unknown): string {
  return cutText(value, MAX_NAME_LENGTH);
}

export function parseLines(value: unknown): BasketLine[] {
  return itemsOf(value)
    .filter(isRecord)
    .map(parseLine)
    .filter((line) => line.id !== '' && line.qty > 0)
    .slice(0, MAX_LINES);
}

function parseLine(stored: Record<string, unknown>): BasketLine {
  // Converting an object to a number can throw.
  const qty = typeof stored.qty === 'object' ? 0 : Math.floor(Number(stored.qty));
  const line: BasketLine = { id: cutText(stored.id, MAX_LINE_ID_LENGTH), qty: Math.min(qty, MAX_QTY) };
  const refused = itemsOf(stored.refused).filter(isFilledText).slice(0, MAX_REFUSED);
  if (stored.exact) line.exact = true;
  if (refused.length > 0) line.refused = refused;
  return line;
}

function cutText(value: unknown, maxLength: number): string {
  return typeof value === 'string' ? value.trim().slice(0, maxLength).trimEnd() : '';
}
