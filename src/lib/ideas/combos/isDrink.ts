import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { foldMarks } from '@/lib/values/text/foldMarks';

const DRINK_STEMS = /ροφημα|χυμο|smoothie|σμουθι|milkshake|σεικ|αναψυκτικ|soda|νερο|μπυρα|κρασι/;
const DRINK_WORDS = /\b(?:water|juice|drink|beer|wine|cola)\b/;

/** A whole word, or «σοκολάτα» would be a drink. `\b` knows no Greek letters. */
const GREEK_COLA = /(?:^|[^α-ω])κολα(?![α-ω])/;

/** What is no part of a plate. The diary's test of the same name asks something else: how a food is measured. */
export function isDrink(food: Food): boolean {
  const kind = pictureKindFromFood(food);
  if (kind === 'coffee' || kind === 'tea') return true;
  const text = foldMarks(food.nameEn, food.nameEl, food.externalId);
  return [DRINK_STEMS, DRINK_WORDS, GREEK_COLA].some((pattern) => pattern.test(text));
}
