import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { groupBy, sumBy } from '@/lib/values/lists';
import { type BasketLine, parseLines } from '@/state/stored/savedBasket';

/** A product bought for a household's need: `price` is one pack's, `cost` that of the share which the need takes. */
interface PricedPick {
  row: ShelfRow;
  price: number;
  cost: number;
}

function wholePacks({ price, cost }: PricedPick): number {
  return price > 0 ? Math.max(1, Math.round(cost / price)) : 1;
}

/** One line a product, within a basket's limits. */
export function linesFromPicks(picks: readonly PricedPick[]): BasketLine[] {
  const byProduct = groupBy(picks, ({ row }) => row.id);
  return parseLines(Array.from(byProduct, ([id, ofProduct]) => ({ id, qty: sumBy(ofProduct, wholePacks) })));
}
