import { atwaterKcal, KILOJOULES_PER_KCAL, MAX_KCAL_PER_100G, shouldPreferAtwater } from '@/lib/catalog/atwater';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { wordTest } from '@/lib/catalog/wordTest';
import { isOneOf } from '@/lib/values/lists';
import { roundTo } from '@/lib/values/numbers';
import { kindsSuggestedBy, type PackWords } from '../off/kinds/packKind';
import { numberOf } from './foreignValues';

/** Labels round, so oil may show a little more than pure fat has, and sugar a little more than its weight. */
const MOST_KCAL = MAX_KCAL_PER_100G + 30;
const MOST_MACRO_GRAMS = 105;
/** Less than this is lost in a label's rounding. */
const NEGLIGIBLE_KCAL = 20;
/** Fibre and sugar alcohols take a true energy away from that of the macronutrients, but not by more than this. */
const MOST_ENERGY_RATIO = 2.5;

const CALORIE_FREE_KINDS: readonly PictureKind[] = ['water', 'soda', 'tea', 'coffee'];
const DIET_DRINK = wordTest('<zero>|<diet>|water|νερ[όο]|vinegar|ξ[ίιύυ]δι');
const SEASONING = wordTest('<salt>|αλ[άα]τι|sweetener|γλυκαντικ|stevia|στ[έε]βια');

type Fields = Record<string, unknown>;

interface Pack extends PackWords {
  liquid: boolean;
}

function amountOf(nutriments: Fields, nutrient: string): number | null {
  return numberOf(nutriments[`${nutrient}_100g`], 0, Infinity);
}

/** An empty table is often saved as zeros. A bottle that bears only a brand is most likely water. */
function canBeCalorieFree(pack: Pack): boolean {
  const [kind] = kindsSuggestedBy(pack);
  const names = pack.names.join(' ');
  if (isOneOf(CALORIE_FREE_KINDS, kind)) return true;
  return pack.liquid ? !kind || DIET_DRINK.test(names) : kind === 'pantry' && SEASONING.test(names);
}

/** Its energy is in none of the macronutrients, and the database seldom has its amount. */
function mayHoldAlcohol(nutriments: Fields, pack: Pack): boolean {
  const kinds = kindsSuggestedBy(pack);
  return Boolean(amountOf(nutriments, 'alcohol')) || kinds.includes('wine') || (pack.liquid && kinds.length === 0);
}

function kcalOf(nutriments: Fields, pack: Pack, ofMacros: number, macrosTellAll: boolean): number | null {
  const [kcal = null, ...kilojoules] = ['energy-kcal', 'energy-kj', 'energy'].map((name) => amountOf(nutriments, name));
  const converted = (amount: number | null) => amount && amount / KILOJOULES_PER_KCAL;
  const stated = [kcal, ...kilojoules.map(converted)];
  if (!stated.some(Boolean)) {
    return stated.includes(0) && ofMacros <= NEGLIGIBLE_KCAL && canBeCalorieFree(pack) ? 0 : null;
  }

  // Kilojoules are often typed into the field for kcal, and the database then derives its own from them.
  const readings = macrosTellAll && kcal && kcal > NEGLIGIBLE_KCAL ? [...stated, converted(kcal)] : stated;
  const isFarAbove = (one: number, other: number) => one > MOST_ENERGY_RATIO * other + NEGLIGIBLE_KCAL;
  const isPossible = (each: number) =>
    each <= MOST_KCAL && !isFarAbove(ofMacros, each) && !(macrosTellAll && isFarAbove(each, ofMacros));
  return (
    readings.find((each) => each && isPossible(each) && !shouldPreferAtwater(each, ofMacros)) ??
    stated.find((each) => each && isPossible(each)) ??
    null
  );
}

/** Null when the energy is missing, or the values cannot all be true. A missing macronutrient counts as 0. */
export function energyAndMacrosOf(nutriments: Fields, pack: Pack) {
  const given = ['proteins', 'carbohydrates', 'fat'].map((name) => amountOf(nutriments, name));
  const [proteinG = 0, carbG = 0, fatG = 0] = given.map((grams) => grams ?? 0);
  if (proteinG + carbG + fatG > MOST_MACRO_GRAMS) return null;

  const ofMacros = atwaterKcal({ proteinG, carbG, fatG });
  const isMostlyFibre = (amountOf(nutriments, 'fiber') ?? 0) > proteinG + carbG + fatG;
  const macrosTellAll = ofMacros > 0 && !given.includes(null) && !isMostlyFibre && !mayHoldAlcohol(nutriments, pack);
  const kcal = kcalOf(nutriments, pack, ofMacros, macrosTellAll);
  if (kcal === null) return null;
  const kcal100g = Math.min(roundTo(kcal, 1), MAX_KCAL_PER_100G);
  return { kcal100g, protein100g: proteinG, carb100g: carbG, fat100g: fatG };
}
