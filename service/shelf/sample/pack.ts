/*
 * Reads the pack texts of the tables into a Greek and an English label and a size in kilos, litres
 * or pieces. Weights and volumes are tried first, then counts.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { sizeMentions, wholeSizeOf } from '@/lib/catalog/shelf/sizes/sizeMentions';

const COUNTED_IN_GREEK: Record<string, string> = { pcs: 'τεμ.', rolls: 'ρολά', washes: 'μεζούρες' };

export interface Pack {
  el: string;
  en: string;
  size: Required<Pick<ShelfRow, 'q' | 'u'>> & Pick<ShelfRow, 'ms'>;
}

/** Reads a pack as the tables write it: "500g", "6x1.5L" or "10 rolls". */
export function parsePack(text: string): Pack {
  const [mention] = sizeMentions(text);
  if (mention) {
    const measure = mention.measure === 'mass' ? { u: 'kg', ms: 'g' } : { u: 'l', ms: 'ml' };
    // "6x1.5L" becomes "6x1,5L" with 9000 ml in all, so q is 9 and u is "l".
    return { el: text.replace('.', ','), en: text, size: { q: wholeSizeOf(mention) / 1000, ...measure } };
  }

  const [count, counted = ''] = text.split(' ');
  const greek = COUNTED_IN_GREEK[counted];
  // An unknown word stops the build here rather than giving a pack without a Greek name.
  if (!greek) throw new Error(`Unknown pack: ${text}`);
  return { el: `${count} ${greek}`, en: text, size: { q: Number(count), u: 'pcs' } };
}
