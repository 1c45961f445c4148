/*
 * Builds the number and date formatters of the admin screens for both interface languages. They
 * are made once, when the module loads, and the hooks only pick a set by language, so a component
 * gets the same object on each render until the language changes.
 */
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { el } from 'date-fns/locale/el';
import { enUS } from 'date-fns/locale/en-US';
import { parseISO } from 'date-fns/parseISO';
import type { UiLocale } from '@/i18n/locale';
import { useUiLocale } from '@/i18n/useT';
import { formatDateAndTime, formatDay } from '../time/format';
import { localDateOf } from '../time/localDate';

type Amount = number | null | undefined;

export function numberFormats(locale: UiLocale) {
  const tag = locale === 'el' ? 'el-GR' : 'en-US';
  const upTo = (digits: number) => new Intl.NumberFormat(tag, { maximumFractionDigits: digits });
  const dollars = (digits: number) =>
    new Intl.NumberFormat(tag, {
      style: 'currency',
      currency: 'USD',
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
    });
  const [whole, tenths] = [upTo(0), upTo(1)];
  const [wholeDollars, cents, centFractions] = [dollars(0), dollars(2), dollars(4)];

  return {
    // A missing amount counts as 0. Rounding -0.4 gives -0, which would be printed with its minus
    // sign; the last `|| 0` makes it a plain 0.
    count: (value: Amount) => whole.format(Math.round(value ?? 0) || 0),
    decimal: (value: number) => tenths.format(value),
    // A whole that is zero or missing gives a dash, as there is nothing to divide by. 1 of 8 is
    // 12.5 and gives 13%.
    percent: (part: number, of: Amount) => (of ? `${Math.round((part / of) * 100)}%` : '—'),
    usd(amount: Amount): string {
      // The smaller the sum, the more decimals it needs to say anything: in English 150.4 gives
      // $150, 2.5 gives $2.50 and 0.004 gives $0.0040. Zero and a missing amount give $0.
      if (!amount || amount >= 100) return wholeDollars.format(amount || 0);
      return (amount < 0.01 ? centFractions : cents).format(amount);
    },
  };
}

/** `day` and `short` take a day, or an instant, whose day is the operator's. */
export function dateFormats(locale: UiLocale) {
  return {
    day: (iso: string) => formatDay(localDateOf(parseISO(iso)), 'd MMM yyyy', locale),
    short: (iso: string) => formatDay(localDateOf(parseISO(iso)), 'd MMM', locale),
    time: (iso: string) => formatDateAndTime(iso, locale),
    ago: (iso: string) => formatDistanceToNowStrict(iso, { addSuffix: true, locale: locale === 'el' ? el : enUS }),
  };
}

export type NumberFormats = ReturnType<typeof numberFormats>;
export type DateFormats = ReturnType<typeof dateFormats>;

const NUMBER_FORMATS = { en: numberFormats('en'), el: numberFormats('el') };
const DATE_FORMATS = { en: dateFormats('en'), el: dateFormats('el') };

export function useFormat(): NumberFormats {
  return NUMBER_FORMATS[useUiLocale()];
}

export function useDates(): DateFormats {
  return DATE_FORMATS[useUiLocale()];
}
