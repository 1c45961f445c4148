import { DAY_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { chainHistory, dayAt, dayStart, type PricePoint, type TimedPrice } from './pricePoint';

const LOOK_BACK_MS = 30 * DAY_MS;

interface DatedPrice {
  price: number;
  day: LocalDate;
}

/** Each is null, and never a guess, when the history is too short to tell. */
export interface PriceFacts {
  low30: DatedPrice | null;
  /** An offer that isn't real comes with the earlier price that it fails to beat. */
  offer: { real: true } | ({ real: false } & DatedPrice) | null;
}

/** The lowest price in force from `from` until before `to`; null when the history begins later than `from`. */
function lowestBetween(points: readonly TimedPrice[], from: number, to: number): DatedPrice | null {
  const opening = points.findLast(({ time }) => time <= from);
  if (!opening) return null;

  const changes = points.filter(({ time }) => time > from && time < to);
  const price = Math.min(opening.price, ...changes.map((change) => change.price));
  return { price, day: dayAt(changes.find((change) => change.price === price)?.time ?? from) };
}

function lowOfLastMonth(points: readonly TimedPrice[], price: number, day: LocalDate): PriceFacts['low30'] {
  const today = dayStart(day);
  const low = lowestBetween(points, today - LOOK_BACK_MS, today + DAY_MS);
  return low && price < low.price ? { price, day } : low;
}

function judgeOffer(points: readonly TimedPrice[], price: number, day: LocalDate): PriceFacts['offer'] {
  const lastOtherPrice = points.findLastIndex((point) => point.price !== price);
  const began = points[lastOtherPrice + 1]?.time ?? dayStart(day);
  const lowBefore = lowestBetween(points, began - LOOK_BACK_MS, began);
  if (!lowBefore) return null;
  return price < lowBefore.price ? { real: true } : { real: false, ...lowBefore };
}

/** What a chain's history says about the price that it asks on `day`. */
export function priceFacts(
  history: readonly PricePoint[],
  retailer: string,
  price: number,
  isOffer: boolean,
  day: LocalDate,
): PriceFacts {
  const points = chainHistory(history, retailer);
  return { low30: lowOfLastMonth(points, price, day), offer: isOffer ? judgeOffer(points, price, day) : null };
}
