import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { sizeMentions, wholeSizeOf } from '@/lib/catalog/shelf/sizes/sizeMentions';
import { parseDecimal } from '@/lib/values/numbers';
import { numberOf, textOf } from './foreignValues';

const MOST_PACK_GRAMS = 20_000;
/** Nobody weighs a pack to the milligram: "1.000 g" is a kilo. */
const THOUSANDS_MARK = /(?<=(?<![\d.,])[1-9]\d?)[.,](?=\d{3}\s*(?:g|γ|ml))/giu;

/** Shelves write sizes in fewer ways than the database's contributors do. */
function inShelfSpelling(quantity: string): string {
  return quantity
    .replace(THOUSANDS_MARK, '')
    .replace(/(\d+(?:[.,]\d+)?)\s*cl(?!\p{L})/giu, (_, figure: string) => `${parseDecimal(figure) * 10}ml`)
    .replace(/([\d.,]+\s*\p{L}+)\s*[x×]\s*(\d+)$/iu, '$2x$1')
    .replace('*', 'x');
}

/** Of the whole pack: "6 x 330 ml" holds 1980. The text comes first, since the figure beside it is derived from it. */
export function packSizeOf(product: Record<string, unknown>): Pick<OffPack, 'packGrams' | 'liquid'> {
  const [mention] = sizeMentions(inShelfSpelling(textOf(product.quantity) ?? ''));
  const size = numberOf(mention ? wholeSizeOf(mention) : product.product_quantity, 1, MOST_PACK_GRAMS);
  return {
    packGrams: size && Math.round(size),
    liquid: mention ? mention.measure === 'volume' : product.product_quantity_unit === 'ml',
  };
}
