/*
 * Gathers the texts, the locale and a few formatters bound to them, so that screens write money,
 * amounts and chain names alike.
 */
import { formatDecimal } from '@/i18n/numbers';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Need } from '@/lib/household/need';
import { euros, packLabel, perUnitLabel } from '@/lib/prices/format';
import { useRetailers } from '@/lib/prices/shelf/useRetailers';

/** The texts, with the ways in which the household's screens write money, amounts and chains. */
export function useWording() {
  const t = useT();
  const locale = useUiLocale();
  const retailers = useRetailers();
  const money = (value: number) => euros(locale).format(value);
  return {
    t,
    locale,
    money,
    // An id without a known name is shown as it is.
    chainName: (id: string) => retailers[id] ?? id,
    // Falls back to a plain decimal when packLabel gives null or undefined.
    amount: (value: number, unit: Need['unit']) => packLabel(value, unit, t.shopPieces) ?? formatDecimal(value, 2),
    unitPrice: (value: number, unit: Need['unit']) => `${money(value)}/${perUnitLabel(unit, t.shopPieces)}`,
  };
}
