import type { UiLocale } from '@/i18n/locale';
import { formatDecimal } from '@/i18n/numbers';
import { formatDay } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';

/** Ireland's English, because it is the one that counts in euros. */
export const PRICE_LOCALES: Record<UiLocale, string> = { en: 'en-IE', el: 'el-GR' };

const THOUSANDTHS = new Map([
  ['kg', 'g'],
  ['l', 'ml'],
]);

const euroFormats: Partial<Record<UiLocale, Intl.NumberFormat>> = {};

/** "€1.50", in Greek "1,50 €". Always the same object for a language, so a memo may depend on it. */
export function euros(locale: UiLocale): Intl.NumberFormat {
  euroFormats[locale] ??= new Intl.NumberFormat(PRICE_LOCALES[locale], { style: 'currency', currency: 'EUR' });
  return euroFormats[locale];
}

/** "5 Dec 2026" */
export function priceDay(day: LocalDate, locale: UiLocale): string {
  return formatDay(day, 'd MMM yyyy', locale);
}

/** What follows the slash of a unit price; null for a unit that prices aren't compared by. */
export function perUnitLabel(unit: string | null | undefined, pieces: string): string | null {
  const lowerCase = unit?.toLowerCase() ?? '';
  if (lowerCase === 'pcs') return pieces;
  return THOUSANDTHS.has(lowerCase) ? lowerCase : null;
}

/** "500 g", "1.5 l" or "6 pcs" */
export function packLabel(quantity: number | undefined, unit: string | undefined, pieces: string): string | null {
  const label = perUnitLabel(unit, pieces);
  if (!label || !quantity || quantity < 0) return null;

  const smallUnit = THOUSANDTHS.get(label);
  if (smallUnit && quantity < 1) return `${Math.round(quantity * 1000)} ${smallUnit}`;
  return `${formatDecimal(quantity, 2)} ${label}`;
}
