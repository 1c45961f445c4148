/*
 * Decides what the basket history card shows and words its headline and axis ticks. Baskets are
 * first cut to the cheapest few; the card then keeps those with known totals, takes the first as
 * leader and measures its change over the chosen window. That change feeds the headline. The order
 * of the baskets matters, because the leader is simply the first one charted.
 */
import type { UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import { formatDateShort } from '@/lib/time/format';
import { DAY_MS } from '@/lib/time/instant';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { euros, PRICE_LOCALES } from '../format';
import { type BasketChange, basketChange } from './basketHistory';
import type { ChainBasket } from './chainBaskets';
import { dayStart, type PricePoint } from './pricePoint';

const MAX_CHAINS = 6;
const WINDOW_DAYS = { months: 90, year: 365 };
/** Fewer days than these aren't worth a chart, nor a wider window. */
const SHORTEST_HISTORY_DAYS = 14;
/**
 * A share of 0.0004 is 0.04 % and would round to zero at the headline's one decimal, so it is
 * worded as flat. 0.0006 still shows as 0.1 %.
 */
const FLAT_SHARE = 0.0005;

export type HistoryWindow = keyof typeof WINDOW_DAYS;

export function cheapestBaskets(baskets: readonly ChainBasket[]): ChainBasket[] {
  // Sorts a copy, since sort would reorder the caller's array.
  return [...baskets].sort((a, b) => a.total - b.total).slice(0, MAX_CHAINS);
}

/** What the card shows of the baskets, which come cheapest first. Null when their history is too short. */
export function historyCard(
  baskets: readonly ChainBasket[],
  totals: readonly PricePoint[],
  today: LocalDate,
  wanted: HistoryWindow,
) {
  const charted = baskets.filter(({ retailer }) => totals.some((point) => point.retailer === retailer));
  const [leader] = charted;
  const firstDay = Math.min(...totals.map(({ observed }) => dayStart(observed)));
  const daysKnown = (dayStart(today) - firstDay) / DAY_MS;
  if (!leader || daysKnown < SHORTEST_HISTORY_DAYS) return null;

  // The year is offered only when it adds at least two weeks to the 90 days: 104 known days are
  // too few, 105 are enough. Below that the wish for a year is ignored.
  const switchable = daysKnown > WINDOW_DAYS.months + SHORTEST_HISTORY_DAYS;
  const days = WINDOW_DAYS[switchable ? wanted : 'months'];
  // Today counts as one of the days, so a window of 90 starts 89 days ago.
  const startDay = shiftLocalDate(today, 1 - days);
  const change = basketChange(totals, leader.retailer, leader.total, startDay);
  return { charted, leader: leader.retailer, change, days, switchable };
}

export function historyHeadline(t: StringTable, locale: UiLocale, chain: string, { day, share }: BasketChange): string {
  const since = formatDateShort(day, locale);
  if (Math.abs(share) < FLAT_SHARE) return t.basketHistoryFlat(chain, since);
  const percent = share.toLocaleString(PRICE_LOCALES[locale], {
    style: 'percent',
    maximumFractionDigits: 1,
    signDisplay: 'exceptZero',
  });
  return t.basketHistoryChange(chain, percent, since);
}

export function totalTick(total: number, locale: UiLocale): string {
  // Whole totals drop their decimals to keep the axis short; others keep the usual euro format.
  if (!Number.isInteger(total)) return euros(locale).format(total);
  return total.toLocaleString(PRICE_LOCALES[locale], { style: 'currency', currency: 'EUR', minimumFractionDigits: 0 });
}
