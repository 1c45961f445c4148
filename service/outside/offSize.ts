import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { sizeMentions } from '@/lib/catalog/shelf/sizes/sizeMentions';
import { parseDecimal } from '@/lib/values/numbers';
import { numberOf, textOf } from './foreignValues';

const MOST_PACK_GRAMS = 20_000;
/** Nobody weighs food to the milligram: "1.000 g" is a kilo. */
export const THOUSANDS_MARK = /(?<=(?<![\d.,])[1-9]\d?)[.,](?=\d{3}\s*(?:g|γ|ml))/giu;

/** Of a tin's two weights, the smaller is that of what is eaten. */
const DRAINED = /drained|στραγγισμ|égoutt|abtropf/iu;

/** Shelves write sizes in fewer ways than the database's contributors do. */
function inShelfSpelling(quantity: string): string {
  return quantity
    .replace(THOUSANDS_MARK, '')
    .replace(/(\d+(?:[.,]\d+)?)\s*cl(?!\p{L})/giu, (_, figure: string) => `${parseDecimal(figure) * 10}ml`)
    .replace(/([\d.,]+\s*\p{L}+)\s*[x×]\s*(\d+)$/iu, '$2x$1')
    .replace('*', 'x');
}

/** As on the shelf, a multipack counts as one of its pieces: "6 x 330 ml" is 330. Only the text tells that. */
export function packSizeOf(product: Record<string, unknown>): Pick<OffPack, 'packGrams' | 'liquid'> {
  const quantity = textOf(product.quantity) ?? '';
  const mentions = sizeMentions(inShelfSpelling(quantity));
  const [mention] = DRAINED.test(quantity) ? mentions.sort((a, b) => a.size - b.size) : mentions;
  const size = numberOf(mention?.size ?? product.product_quantity, 1, MOST_PACK_GRAMS);
  return {
    packGrams: size && Math.round(size),
    liquid: mention ? mention.measure === 'volume' : product.product_quantity_unit === 'ml',
  };
}
