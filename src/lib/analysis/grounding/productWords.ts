import { foldMarks } from '@/lib/values/text/foldMarks';
import type { VisionItem } from '../reply';
import { BASE_WORDS, BRAND_WORDS, MIX_IN_WORDS } from './tables/words';

export function isProduct({ brand, barcode, labelRead }: VisionItem): boolean {
  return Boolean(brand || barcode || labelRead);
}

export function namesABrand(text: string): boolean {
  return BRAND_WORDS.test(foldMarks(text));
}

/** Whether the text speaks of a product itself, by its brand or by what is in the pot. */
function namesAProduct(text: string): boolean {
  return BASE_WORDS.test(foldMarks(text)) || namesABrand(text);
}

/** "Honey" is a topping; "Honey yogurt" is what it tops. */
export function isMixInName(name: string): boolean {
  return MIX_IN_WORDS.test(foldMarks(name)) && !namesAProduct(name);
}
