import { itemNames } from '@/lib/meal/itemList';
import { itemMacrosUser } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { sumBy } from '@/lib/values/lists';
import { foldMarks } from '@/lib/values/text/foldMarks';
import { PROTEIN_WORDS } from './tables/proteinWords';

const MIN_ITEM_GRAMS = 1;
/** With less protein than this, a food has no say in the kind of its meal. */
const MIN_SOURCE_GRAMS = 2;
const PLANT_SHARE = 0.75;

type ProteinKind = (typeof PROTEIN_WORDS)[number]['kind'];

export interface ProteinQuality {
  listedG: number;
  usableG: number;
  /** "complementary" is a meal in which complete protein makes up for what its plants lack. */
  kind: ProteinKind | 'complementary';
}

function classifyProteinName(name: string): ProteinKind | null {
  const folded = foldMarks(name);
  return PROTEIN_WORDS.find(({ words }) => words.some((pattern) => pattern.test(folded)))?.kind ?? null;
}

function proteinOf(item: MealItem, mealPortion: number) {
  return { grams: itemMacrosUser(item, mealPortion).proteinG, kind: classifyProteinName(itemNames(item).join(' ')) };
}

export function proteinQualityForItem(item: MealItem, mealPortion: number): ProteinQuality | null {
  const { grams, kind } = proteinOf(item, mealPortion);
  if (grams < MIN_ITEM_GRAMS || !kind) return null;
  return { listedG: grams, usableG: kind === 'incomplete' ? grams * PLANT_SHARE : grams, kind };
}

function kindOfMix(kinds: ReadonlySet<ProteinKind | null>): ProteinQuality['kind'] {
  if (kinds.has('incomplete')) return kinds.size === 1 ? 'incomplete' : 'complementary';
  return kinds.has('complete') ? 'complete' : 'complete-dairy';
}

/** Null as soon as one source of protein is of an unknown kind. */
export function proteinQualityForMeal(items: readonly MealItem[], mealPortion: number): ProteinQuality | null {
  const foods = items.map((item) => proteinOf(item, mealPortion));
  const sources = foods.filter(({ grams }) => grams >= MIN_SOURCE_GRAMS);
  const kinds = new Set(sources.map(({ kind }) => kind));
  if (kinds.size === 0 || kinds.has(null)) return null;

  const kind = kindOfMix(kinds);
  const listedG = sumBy(foods, (food) => (food.kind ? food.grams : 0));
  const lostG = kind === 'incomplete' ? sumBy(sources, ({ grams }) => grams * (1 - PLANT_SHARE)) : 0;
  return { listedG, usableG: listedG - lostG, kind };
}
