import { DAY_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { type ChainPrice, chainHistory, dayStart, type PricePoint } from './pricePoint';

const DEFAULT_DAYS = 90;

/** A price that held from one UTC midnight until before another. */
export interface PriceStep {
  from: number;
  to: number;
  price: number;
}

export interface PriceSeries {
  retailer: string;
  steps: PriceStep[];
  low: number;
  high: number;
}

export interface TimeSpan {
  start: number;
  /** The midnight after the last day. */
  end: number;
}

export interface ChartWindow extends TimeSpan {
  series: PriceSeries[];
}

function stepsOf(history: readonly PricePoint[], offer: ChainPrice, { start, end }: TimeSpan): PriceStep[] {
  const points = chainHistory(history, offer.retailer).filter(({ time }) => time < end);
  // Whatever the history says, the line ends at today's price.
  if (points.at(-1)?.price !== offer.price) {
    points.push({ time: points.length > 0 ? end - DAY_MS : start, price: offer.price });
  }

  // Of the points that fall on one day, or before the window, the last one counts.
  const changes = [...new Map(points.map(({ time, price }) => [Math.max(time, start), price]))];
  return changes.map(([from, price], index) => ({ from, to: changes[index + 1]?.[0] ?? end, price }));
}

/** One line for each offer, over the last `days` or as far back as the history reaches. */
export function priceSeries(
  history: readonly PricePoint[],
  offers: readonly ChainPrice[],
  today: LocalDate,
  days = DEFAULT_DAYS,
): ChartWindow {
  const end = dayStart(today) + DAY_MS;
  const firstDay = history.reduce((first, { observed }) => Math.min(first, dayStart(observed)), end - DAY_MS);
  const span = { start: Math.max(end - days * DAY_MS, firstDay), end };

  const series = offers.map((offer) => {
    const steps = stepsOf(history, offer, span);
    const prices = steps.map(({ price }) => price);
    return { retailer: offer.retailer, steps, low: Math.min(...prices), high: Math.max(...prices) };
  });
  return { ...span, series };
}

export function priceOn({ steps }: PriceSeries, time: number): number | null {
  return steps.find(({ from, to }) => from <= time && time < to)?.price ?? null;
}
