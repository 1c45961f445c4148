import { isMixInName, namesABrand } from '@/lib/analysis/grounding/productWords';
import type { VisionAnswer, VisionItem } from '@/lib/analysis/reply';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { servingBlob } from '@/lib/diary/amounts/foodWords';
import { gramsPerPiece } from '@/lib/diary/amounts/pieces';
import { foodServingGrams } from '@/lib/diary/amounts/serving';
import { unique } from '@/lib/values/lists';
import { isBetween } from '@/lib/values/numbers';
import { findFood, foodCalled } from './findFood';
import { type Amount, type Phrase, phrasesOf } from './phrases';
import { PIECES } from './tables/pieces';

const CONFIDENCE = 0.3;
const MOST_PHRASES = 40;
const MOST_WORDS_IN_NAME = 6;
/** As in "τοστ με ζαμπόν και τυρί". */
const MOST_PHRASES_IN_NAME = 3;
/** Nobody counts this far: "rice 200" is a weight. */
const LEAST_BARE_GRAMS = 30;
const MOST_GRAMS = 5000;
/** These come in a cup or glass of their own size, which is the catalog's serving. */
const SERVED_BY_THE_CUP: PictureKind[] = ['coffee', 'tea', 'wine'];

interface Mention extends Amount {
  food: Food;
}

/** The food that the first phrases name together, and how many of them that takes. */
function leadingFood(phrases: Phrase[]): { food?: Food; length: number } {
  for (let length = Math.min(MOST_PHRASES_IN_NAME, phrases.length); length > 1; length--) {
    const [first, ...rest] = phrases.slice(0, length);
    if (!first || rest.some(({ join, count, unit }) => !join || count || unit)) continue;
    const food = foodCalled([...first.words, ...rest.flatMap(({ join = '', words }) => [join, ...words])]);
    if (food) return { food, length };
  }
  return { food: phrases[0] && findFood(phrases[0].words), length: 1 };
}

function mentionsIn(phrases: Phrase[]): Mention[] {
  const [first] = phrases;
  if (!first) return [];
  const { food, length } = leadingFood(phrases);
  const later = mentionsIn(phrases.slice(length));
  return food && !first.refused ? [{ food, count: first.count, unit: first.unit }, ...later] : later;
}

function pieceGrams(food: Food): number {
  const listed = PIECES.find(({ words }) => words.test(food.nameEn));
  return listed?.grams ?? gramsPerPiece(servingBlob(food), food.typicalPlatedGrams) ?? foodServingGrams(food);
}

function gramsOf({ food, count, unit }: Mention): number {
  const serving = foodServingGrams(food);
  if (!unit) {
    if (count === undefined) return serving;
    return count >= LEAST_BARE_GRAMS ? count : count * pieceGrams(food);
  }
  const times = count ?? 1;
  if (unit === 'piece') return times * pieceGrams(food);
  if (unit === 'serving') return times * serving;
  return times * (unit.vessel && SERVED_BY_THE_CUP.includes(pictureKindFromFood(food)) ? serving : unit.grams);
}

/** Its id as a query and its own values lead the app's matching back to this very food. */
function itemOf(mention: Mention): VisionItem {
  const { food } = mention;
  const grams = Math.round(gramsOf(mention));
  return {
    nameEn: food.nameEn,
    nameEl: food.nameEl,
    kind: pictureKindFromFood(food),
    estimatedGrams: isBetween(grams, 1, MOST_GRAMS) ? grams : foodServingGrams(food),
    amountSeen: 'counted',
    confidence: CONFIDENCE,
    catalogQueries: [food.externalId],
    modelKcal100g: food.kcal100g,
    modelProtein100g: food.protein100g,
    modelCarb100g: food.carb100g,
    modelFat100g: food.fat100g,
  };
}

function dishNamesOf(items: VisionItem[]): Pick<VisionAnswer, 'dishNameEn' | 'dishNameEl'> {
  // The app folds a branded product's mix-ins into it, and the title must not promise what is then not counted.
  const branded = items.some(({ nameEn }) => namesABrand(nameEn));
  const named = items.filter(({ nameEn }) => !(branded && isMixInName(nameEn)));
  return {
    dishNameEn: new Intl.ListFormat('en-GB').format(unique(named.map(({ nameEn }) => nameEn))),
    dishNameEl: new Intl.ListFormat('el').format(unique(named.map(({ nameEn, nameEl }) => nameEl ?? nameEn))),
  };
}

/** Reads a description without a model: the built-in foods that it names, with their amounts. Null when it names none. */
export function readPlainly(description: string): VisionAnswer | null {
  const phrases = phrasesOf(description).filter(({ words }) => words.length <= MOST_WORDS_IN_NAME);
  const items = mentionsIn(phrases.slice(0, MOST_PHRASES)).map(itemOf);
  if (items.length === 0) return null;
  return {
    ...dishNamesOf(items),
    cuisine: 'other',
    mealSlotGuess: 'unknown',
    overallConfidence: CONFIDENCE,
    hiddenCalorieWarnings: [],
    items,
  };
}
