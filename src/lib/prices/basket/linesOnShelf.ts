import { groupBy, sumBy, unique, uniqueBy } from '@/lib/values/lists';
import { type BasketLine, parseLines } from '@/state/stored/savedBasket';
import type { Shelf } from '../shelf/shelf';
import type { KeptName } from './basketState';

/** One line a product, under the id that the shelf now lists it by. */
export function underCurrentIds(lines: readonly BasketLine[], rows: Shelf['rows']): BasketLine[] {
  const currentId = (id: string) => rows.get(id)?.id ?? id;
  const joined = Array.from(
    groupBy(lines, ({ id }) => currentId(id)),
    ([id, same]) => ({
      id,
      qty: sumBy(same, ({ qty }) => qty),
      exact: same.some(({ exact }) => exact),
      refused: unique(same.flatMap(({ refused = [] }) => refused.map(currentId))),
    }),
  );
  return parseLines(joined);
}

/** The shelf's name of each line's product or, once the shelf has lost the product, the one that was kept. */
export function namesToKeep(lines: readonly BasketLine[], rows: Shelf['rows'], kept: readonly KeptName[]): KeptName[] {
  return uniqueBy(lines, ({ id }) => id).flatMap(({ id }) => {
    const named = rows.get(id) ?? kept.find((name) => name.id === id);
    return named ? { id, n: named.n, e: named.e ?? '' } : [];
  });
}
