import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { shiftLocalDate } from '@/lib/time/localDate';
import { sumBy } from '@/lib/values/lists';
import { roundTo } from '@/lib/values/numbers';
import type { PriceChange } from '../../prices/priceChanges';
import { chance } from './chance';

const WEEKS = 52;
const DAYS_A_WEEK = 7;
const OFFER_WEEKS = 2;
const RISES = { count: 3, most: 0.025 };
const PAST_OFFERS = { count: 2, saving: 0.2 };
/** Nothing this recent undercuts the usual price of an offer of today: the chains are real, and none is accused. */
const QUIET_WEEKS = 8;

/** A chain's price of a product, by the number of weeks ago. */
type WeeklyPrice = (weeksAgo: number) => number;

function regularPrice(current: number, key: string): WeeklyPrice {
  const weekFrom = (latest: number, what: string) => latest + Math.floor((WEEKS - latest) * chance(what, key));
  const rises = Array.from({ length: RISES.count }, (_, index) => ({
    week: weekFrom(1, `rise ${index}`),
    share: RISES.most * chance(`share ${index}`, key),
  }));
  const offers = Array.from({ length: PAST_OFFERS.count }, (_, index) => weekFrom(QUIET_WEEKS, `offer ${index}`));

  return (weeksAgo) => {
    const risenSince = sumBy(rises, ({ week, share }) => (week <= weeksAgo ? share : 0));
    const onOffer = offers.some((week) => weeksAgo >= week && weeksAgo < week + OFFER_WEEKS);
    return current * (1 - risenSince) * (onOffer ? 1 - PAST_OFFERS.saving : 1);
  };
}

function weeklyPrice(row: ShelfRow, [chain, price, , , usual]: ShelfOffer): WeeklyPrice {
  const key = `${chain} ${row.id}`;
  if (!usual) return regularPrice(price, key);

  const before = regularPrice(usual, key);
  return (weeksAgo) => {
    if (weeksAgo < OFFER_WEEKS) return price;
    return weeksAgo < QUIET_WEEKS ? usual : before(weeksAgo);
  };
}

function changesAt(row: ShelfRow, offer: ShelfOffer, day: string): PriceChange[] {
  const [retailer] = offer;
  const priceOf = weeklyPrice(row, offer);
  // Each chain has its own day of the week for new prices.
  const daysSinceNewPrices = 1 + Math.floor(DAYS_A_WEEK * chance('weekday', retailer));

  const changes: PriceChange[] = [];
  for (let weeksAgo = WEEKS; weeksAgo >= 0; weeksAgo--) {
    const price = roundTo(priceOf(weeksAgo), 2);
    if (price === changes.at(-1)?.price) continue;
    const observed = shiftLocalDate(day, -(weeksAgo * DAYS_A_WEEK + daysSinceNewPrices));
    changes.push({ productId: row.id, retailer, observed, price });
  }
  return changes;
}

/** A made-up year that ends, on the given day, at the row's prices. */
export function sampleHistory(row: ShelfRow, day: string): PriceChange[] {
  return row.p.flatMap((offer) => changesAt(row, offer, day));
}
