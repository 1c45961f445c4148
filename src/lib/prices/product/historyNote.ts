/*
 * Picks a single remark on a chain's price from its history facts, with a tone for display. The
 * checks run in order of importance, and the first that applies wins.
 */
import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { formatDateShort } from '@/lib/time/format';
import { euros } from '../format';
import type { PriceFacts } from '../history/priceFacts';

export interface HistoryNote {
  tone: 'good' | 'warning' | 'plain';
  text: string;
}

/** The one thing worth saying about a chain's price. The verdict on an offer comes first. */
export function historyNote({ offer, low30 }: PriceFacts, price: number, locale: UiLocale): HistoryNote | null {
  const t = stringsFor(locale);
  const money = euros(locale).format;

  if (offer?.real) return { tone: 'good', text: t.offerReal };
  if (offer) return { tone: 'warning', text: t.offerNotLower(money(offer.price), formatDateShort(offer.day, locale)) };
  if (!low30) return null;
  // The low covers today as well, so an equal price is itself the lowest: 1.5 against a low of 1.5
  // is good, 2 against 1.5 only gets the plain note.
  if (low30.price >= price) return { tone: 'good', text: t.priceIsLow30 };
  return { tone: 'plain', text: t.priceLow30(money(low30.price), formatDateShort(low30.day, locale)) };
}
