import type { UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { type ChainSet, offersAt } from '../basket/chains';
import { shownBrand } from '../brand';
import { euros, packLabel, perUnitLabel } from '../format';
import { bestOffer } from '../saving';
import { rowName } from '../shelf/names';
import { isOrganicRow, saysVegan } from '../traits';

/** What a list says of a product, at the chains that count. */
export interface RowFacts {
  name: string;
  brand: string | null;
  pack: string | null;
  /** Cheapest first. */
  offers: ShelfOffer[];
  /** The one that saves most. */
  best: ShelfOffer | null;
  lowest: string | null;
  /** Only when it is above the lowest. */
  highest: string | null;
  /** "€2.40/kg", of the cheapest offer. */
  unitPrice: string | null;
  organic: boolean;
  /** By its own words, not by its kind. */
  vegan: boolean;
}

export function unitPriceLabel(
  row: ShelfRow,
  [, , perUnit]: ShelfOffer,
  t: StringTable,
  locale: UiLocale,
): string | null {
  const unit = perUnitLabel(row.u, t.shopPieces);
  return unit && perUnit > 0 ? `${euros(locale).format(perUnit)}/${unit}` : null;
}

export function rowFacts(row: ShelfRow, at: ChainSet, t: StringTable, locale: UiLocale): RowFacts {
  const money = euros(locale);
  const offers = offersAt(row.p, at);
  const [cheapest] = offers;
  const dearest = offers.at(-1);
  return {
    name: rowName(row, locale),
    brand: shownBrand(row.n, row.b),
    pack: packLabel(row.q, row.u, t.shopPieces),
    offers,
    best: bestOffer(row, at),
    lowest: cheapest ? money.format(cheapest[1]) : null,
    highest: cheapest && dearest && dearest[1] > cheapest[1] ? money.format(dearest[1]) : null,
    unitPrice: cheapest ? unitPriceLabel(row, cheapest, t, locale) : null,
    organic: isOrganicRow(row),
    vegan: saysVegan(row.n, row.e),
  };
}

/** For the first price of a range that has little room. */
export function withoutEuroSign(price: string): string {
  return price.replace(/\s*€/, '');
}
