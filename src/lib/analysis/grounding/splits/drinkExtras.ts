import type { FoodNames } from '@/lib/catalog/foodNames';
import { wordTest } from '@/lib/catalog/wordTest';
import { foldMarks } from '@/lib/values/text/foldMarks';
import { DRINK_EXTRAS, type DrinkExtra, type FoodPart, FRAPPE_GRAMS } from '../tables/parts';

const DRINK_WORDS = wordTest(
  'coffee|καφε|espresso|εσπρεσο|freddo|φρεντο|frapp|φραπε|americano|αμερικανο|cappuccino|καπουτσινο|latte|λατε|nescafe|φιλτρου|τσαι|<tea>',
);
const FRAPPE_WORDS = /frapp|φραπε/;

/** Nothing may follow the joining word but the extra itself: "with oat milk" is no cow's milk. */
const ADDED = String.raw`<(?:with|and|plus|με|και|&)\s+`;

const EXTRA_PATTERNS: Record<DrinkExtra['id'], RegExp> = {
  milk: wordTest(`${ADDED}(?:milk|γαλα)>`),
  sugar: wordTest(`${ADDED}(?:sugar|ζαχαρη)>|<(?:μετριος|μετριο|γλυκος|γλυκο|medium sweet|sweet)>`),
  honey: wordTest(`${ADDED}(?:honey|μελι)>`),
};

/** The names are those of the drink without its extras. */
export interface DrinkWithExtras extends FoodNames {
  extras: DrinkExtra[];
}

export function extraGramsIn(text: string, extra: Pick<FoodPart, 'id' | 'grams'>): number {
  return FRAPPE_WORDS.test(foldMarks(text)) ? (FRAPPE_GRAMS[extra.id] ?? extra.grams) : extra.grams;
}

function nameWithout(extras: readonly DrinkExtra[], name: string): string {
  const rest = extras.reduce((text, { id }) => text.replace(EXTRA_PATTERNS[id], ' '), foldMarks(name));
  return rest.replace(/[\s,]+/g, ' ').trim();
}

/** Null unless the names speak of a coffee or tea with something in it. */
export function drinkWithExtras(nameEn: string, nameEl: string | null = null): DrinkWithExtras | null {
  const both = foldMarks(nameEn, nameEl);
  if (!DRINK_WORDS.test(both)) return null;

  const isNamed = ({ id }: DrinkExtra) => [nameEn, nameEl].some((name) => EXTRA_PATTERNS[id].test(foldMarks(name)));
  const extras = DRINK_EXTRAS.filter(isNamed).map((extra) => ({ ...extra, grams: extraGramsIn(both, extra) }));
  if (extras.length === 0) return null;

  // The catalog's ordinary frappe already holds milk and sugar.
  if (FRAPPE_WORDS.test(both)) return { nameEn: 'Plain frappe', nameEl: 'Φραπέ σκέτος', extras };
  return { nameEn: nameWithout(extras, nameEn), nameEl: nameEl ? nameWithout(extras, nameEl) : null, extras };
}
