import type { Food } from '../food';
import { foldSearchText } from '../search/fold';
import { CREPE_FILLING_FOODS } from './crepes';
import { BASICS } from './greek/basics';
import { requireFood } from './seed';

/** The catalog's serving of feta is a whole slice; a crepe takes a crumble. */
const FETA_GRAMS = 30;
const DEFAULT_FILLING_GRAMS = 20;

const FILLINGS = [...CREPE_FILLING_FOODS, requireFood(BASICS, 'honey'), { ...requireFood(BASICS, 'feta'), typicalPlatedGrams: FETA_GRAMS }];

const FILLING_BY_SLUG = new Map(FILLINGS.map((food) => [food.externalId, food]));

// A food's aliases begin with its two names.
const FILLING_NAMES = new Set(FILLINGS.flatMap((food) => food.aliases.map((alias) => foldSearchText(alias))));

export function crepeFillingBySlug(slug: string): Food | undefined {
  return FILLING_BY_SLUG.get(slug);
}

/** Whether the whole text names a filling. */
export function isCrepeFillingName(name: string): boolean {
  return FILLING_NAMES.has(foldSearchText(name));
}

export function fillingGramsOnCrepe({ externalId, typicalPlatedGrams }: Food): number {
  if (externalId === 'feta') return FETA_GRAMS;
  return typicalPlatedGrams !== null && typicalPlatedGrams > 0 ? typicalPlatedGrams : DEFAULT_FILLING_GRAMS;
}
