import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import type { LocalDate } from '@/lib/time/localDate';
import { compareText, groupBy, sumBy, unique } from '@/lib/values/lists';
import { toCents, toEuros } from '../cents';
import type { BasketPart, ChainBasket } from './chainBaskets';
import { chainHistory, dayAt, dayStart, type PricePoint } from './pricePoint';

export interface BasketChange {
  from: number;
  day: LocalDate;
  /** The change as a fraction of `from`. */
  share: number;
}

/** A merged product has a history under each of its ids. The one that ends at today's price is the one on the shelf. */
function listingOf(part: BasketPart, points: readonly PricePoint[]): PricePoint[] {
  const listings = [...groupBy(points, ({ id }) => id).values()];
  return listings.find((listing) => listing.at(-1)?.price === part.price) ?? listings[0] ?? [];
}

/** NaN before the first price, so that a basket has no total until each of its parts has a price. */
function centsOn(day: LocalDate, points: readonly PricePoint[]): number {
  return toCents(points.findLast(({ observed }) => observed <= day)?.price ?? Number.NaN);
}

function totalsOver({ retailer, parts, extra = 0 }: ChainBasket, byProduct: Map<string, PricePoint[]>): PricePoint[] {
  const listed = parts.map((part) => ({ qty: part.qty, points: listingOf(part, byProduct.get(part.id) ?? []) }));
  const days = unique(listed.flatMap(({ points }) => points.map(({ observed }) => observed))).sort();

  const totals: PricePoint[] = [];
  for (const day of days) {
    const cents = sumBy(listed, ({ qty, points }) => centsOn(day, points) * qty);
    const price = toEuros(Math.round(extra * 100 + cents));
    if (!Number.isNaN(price) && price !== totals.at(-1)?.price) totals.push({ retailer, observed: day, price });
  }
  return totals;
}

/** What each of today's baskets cost on every day on which its total changed. */
export function basketHistory(
  baskets: readonly ChainBasket[],
  points: readonly PricePoint[],
  merged: ShelfCatalog['merged'] = {},
): PricePoint[] {
  const oldestFirst = [...points].sort((a, b) => compareText(a.observed, b.observed));
  const byChain = groupBy(oldestFirst, ({ retailer }) => retailer);
  return baskets.flatMap((basket) => {
    const byProduct = groupBy(byChain.get(basket.retailer) ?? [], ({ id = '' }) => merged[id] ?? id);
    return totalsOver(basket, byProduct);
  });
}

/** Since the start day or, when the chain's history is shorter, since its first day. */
export function basketChange(
  totals: readonly PricePoint[],
  retailer: string,
  now: number,
  startDay: LocalDate,
): BasketChange | null {
  const start = dayStart(startDay);
  const history = chainHistory(totals, retailer);
  const base = history.findLast(({ time }) => time <= start) ?? history[0];
  if (!base?.price) return null;
  return { from: base.price, day: dayAt(Math.max(base.time, start)), share: (now - base.price) / base.price };
}
