import { isDrink } from '@/lib/diary/amounts/measure';
import { unique } from '@/lib/values/lists';
import { namesABrand } from '../productWords';
import { type GroundingRequest, isPackaged } from '../request';
import { MEAT_WORDS, YOGURT_QUERY_WORDS } from '../tables/words';
import { normalize, type PreparedText, tokenized } from './text';

/** A request, with what is worked out from it once before it is held against the foods. */
export interface Sought {
  request: GroundingRequest;
  queries: PreparedText[];
  /** Folded, and empty when there is none. */
  brandKey: string;
  barcodeKey: string;
  packaged: boolean;
  /** A brand was seen, or is named somewhere. */
  brandish: boolean;
  yogurtish: boolean;
  drinkItem: boolean;
  meatItem: boolean;
}

function queriesOf(request: GroundingRequest): PreparedText[] {
  const { barcode, brand, nameEn, nameEl, offQueries = [], catalogQueries = [] } = request;
  // The first is the `externalId` that the open food database's food with this barcode has.
  const phrases = [barcode && `off:${barcode}`, brand && `${brand} ${nameEn}`, nameEn, nameEl];
  const folded = [...phrases, ...offQueries, ...catalogQueries].map((phrase) => normalize(phrase));
  return unique(folded.filter(Boolean)).map(tokenized);
}

export function soughtBy(request: GroundingRequest): Sought {
  const { nameEn, nameEl, brand, barcode, offQueries = [] } = request;
  const queries = queriesOf(request);
  return {
    request,
    queries,
    brandKey: normalize(brand),
    barcodeKey: normalize(barcode),
    packaged: isPackaged(request),
    brandish: Boolean(brand || barcode) || namesABrand([nameEn, nameEl, ...offQueries].join(' ')),
    yogurtish: queries.some(({ text }) => YOGURT_QUERY_WORDS.test(text)),
    drinkItem: isDrink(request),
    meatItem: MEAT_WORDS.test(normalize(nameEn, nameEl)),
  };
}
