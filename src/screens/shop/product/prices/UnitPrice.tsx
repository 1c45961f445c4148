/*
 * Draws a price per unit as a small note in the user's locale, or nothing.
 */
import { useT, useUiLocale } from '@/i18n/useT';
import type { PriceList } from '@/lib/catalog/shelf/prices';
import { euros } from '@/lib/prices/format';
import { Note } from '../Note';

interface UnitPriceProps {
  perUnit: number;
  unit: PriceList['unit'];
}

/** "€2.40 per kg", where both are known. */
export function UnitPrice({ perUnit, unit }: UnitPriceProps) {
  const t = useT();
  const money = euros(useUiLocale());
  // A `perUnit` of 0 draws nothing either, just like a missing unit.
  return unit && perUnit ? <Note>{`${money.format(perUnit)} ${t.pricesPer(unit)}`}</Note> : null;
}
