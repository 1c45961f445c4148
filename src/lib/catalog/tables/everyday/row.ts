import type { Food, FoodDataType } from '../../food';
import { compactMicros, MICRO_FIELDS } from '../../micros';
import { withClass } from '../../quality/withClass';
import type { FoodClass } from '../foodClasses';
import { seed } from '../seed';

const USDA_PREFIX = 'usda:';

/** The micronutrients stand in the order of `MICRO_FIELDS`, with 0 for none or unknown. The carbohydrate includes the fibre. */
type Per100g = readonly [kcal: number, protein: number, carb: number, fat: number, ...micros: number[]];

/**
 * A slug "usda:…" holds the food's number in the USDA's Standard Reference, and a word after it where foods share a number.
 * Any other food was worked out from a usual recipe, with that table's values for its ingredients. Aliases are comma-separated.
 */
type Row = readonly [slug: string, nameEn: string, nameEl: string, grams: number, per100g: Per100g, aliases?: string];

interface Section extends FoodClass {
  tags?: readonly string[];
}

function foodOf(dataType: FoodDataType, section: Section, row: Row): Food {
  const [slug, nameEn, nameEl, grams, [kcal, p, c, f, ...micros], aliases] = row;
  const food: Food = {
    ...seed({ tags: section.tags ?? [], dataType }, { slug, nameEn, nameEl, kcal, p, c, f, grams, aliases: aliases?.split(', ') }),
    source: slug.startsWith(USDA_PREFIX) ? 'usda' : 'greek_catalog',
    micros: compactMicros(Object.fromEntries(MICRO_FIELDS.map(({ key }, index) => [key, micros[index]]))),
  };
  return withClass(food, section);
}

export function ingredients(section: Section, rows: readonly Row[]): Food[] {
  return rows.map((row) => foodOf('ingredient', section, row));
}

export function dishes(section: Section, rows: readonly Row[]): Food[] {
  return rows.map((row) => foodOf('dish', section, row));
}
