import { servingBlob } from '@/lib/amounts/foodWords';
import { isDrink } from '@/lib/amounts/measure';
import { gramsPerPiece } from '@/lib/amounts/pieces';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { Quantity } from './phrases';
import { PIECES } from './tables/pieces';
import { GLASS_GRAMS } from './tables/words';

/** Nobody counts this far: "rice 200" is a weight. */
const LEAST_BARE_GRAMS = 30;
/** Small pieces may be counted further, as in "40 olives", though not after their name: "olives 40" is a weight. */
const LEAST_BARE_GRAMS_OF_SMALL = 100;
const SMALL_PIECE_GRAMS = 6;
const MOST_GRAMS = 5000;
/** Nobody eats nearly as many of a thing as each weighs: "20-30 g" is no twenty times 30 g. */
const MOST_COUNT_PER_GRAM = 0.5;
/** More of a thing than this are small pieces, and not servings. */
const MOST_SERVINGS = 4;
/** A smaller serving is cut from something or spooned, so that "a chocolate" says little. */
const LEAST_WHOLE_GRAMS = 30;
/** A larger serving of fruit is part of one. */
const MOST_WHOLE_FRUIT_GRAMS = 150;
const SLICE_GRAMS = { thin: 30, pizza: 110, chocolate: 8 };

const THINLY_SLICED: PictureKind[] = ['bread', 'toast', 'cheese', 'feta', 'deli'];
const CUT_IN_SERVINGS: PictureKind[] = ['pie', 'sweets', 'pastry', 'moussaka', 'pastitsio', 'fish'];
const POURED: PictureKind[] = ['water', 'soda', 'juice', 'milk', 'plant-drink'];
/** These come in a cup or glass of their own size, which is the catalog's serving. */
const SERVED_BY_THE_CUP: PictureKind[] = ['coffee', 'tea', 'wine', 'yogurt', 'soup'];

export interface Weighed {
  grams: number;
  isGuess?: boolean;
}

/** A food, with how much of it is meant when nothing is said. */
export interface Helping {
  food: Food;
  serving: number;
}

function pieceGrams(food: Food): number | null {
  const listed = PIECES.find(({ words }) => words.test(food.nameEn));
  return listed?.grams ?? gramsPerPiece(servingBlob(food), food.typicalPlatedGrams);
}

/** Its serving is two slices. */
function isPizza({ nameEn }: Food): boolean {
  return /pizza/i.test(nameEn);
}

/** Its serving is several. */
export function isPlural({ nameEn }: Food): boolean {
  return /[^suo]s\)?$/.test(nameEn);
}

/** "50 mussels" may be either a count or a weight. */
function isCountable(food: Food): boolean {
  return isPlural(food) || pieceGrams(food) !== null;
}

/** Where the weight of a piece is not known, a serving stands for one, unless that is plainly doubtful. */
function piecesOf({ food, serving }: Helping, count: number): Weighed {
  const piece = pieceGrams(food);
  if (piece) return { grams: count * piece };

  const areMany = isPlural(food);
  if (count > MOST_SERVINGS || (areMany && count > 1)) return { grams: serving, isGuess: true };
  const isFruit = pictureKindFromFood(food) === 'fruit';
  const isPart = serving < LEAST_WHOLE_GRAMS || (isFruit && serving > MOST_WHOLE_FRUIT_GRAMS) || isPizza(food);
  return { grams: count * serving, isGuess: areMany || isPart || (count < 1 && !isFruit) };
}

function cutsOf(helping: Helping, count: number, isSlice: boolean): Weighed {
  const { food, serving } = helping;
  const kind = pictureKindFromFood(food);
  if (isPizza(food)) return { grams: count * SLICE_GRAMS.pizza };
  if (isSlice && kind === 'chocolate') return { grams: count * SLICE_GRAMS.chocolate };
  if (isSlice && THINLY_SLICED.includes(kind)) return { grams: count * SLICE_GRAMS.thin };
  if (!isSlice && pieceGrams(food)) return piecesOf(helping, count);
  return { grams: count * serving, isGuess: !CUT_IN_SERVINGS.includes(kind) };
}

function vesselsOf({ food, serving }: Helping, count: number, holds: number): Weighed {
  const kind = pictureKindFromFood(food);
  if (POURED.includes(kind)) return { grams: count * holds };
  if (!SERVED_BY_THE_CUP.includes(kind)) return { grams: count * serving, isGuess: true };
  // Beer fills its can or bottle. How much a bottle of wine holds is another matter.
  return holds > GLASS_GRAMS ? { grams: count * holds, isGuess: serving < GLASS_GRAMS } : { grams: count * serving };
}

function isBareWeight({ food }: Helping, count: number, trails: boolean | undefined): boolean {
  const isCounted = !trails && (pieceGrams(food) ?? LEAST_BARE_GRAMS) <= SMALL_PIECE_GRAMS;
  return count >= (isCounted ? LEAST_BARE_GRAMS_OF_SMALL : LEAST_BARE_GRAMS);
}

function unitsOf(helping: Helping, count: number, { unit, trails }: Partial<Quantity>): Weighed {
  switch (unit?.is) {
    case 'weight':
    case 'spoon':
      return { grams: count * unit.grams };
    case 'vessel':
      return vesselsOf(helping, count, unit.grams);
    case 'serving':
      return { grams: count * helping.serving };
    case 'piece':
    case 'slice':
      return cutsOf(helping, count, unit.is === 'slice');
    default:
      return isBareWeight(helping, count, trails)
        ? { grams: count, isGuess: !trails && isCountable(helping.food) && count < LEAST_BARE_GRAMS_OF_SMALL }
        : piecesOf(helping, count);
  }
}

function weighed(helping: Helping, quantities: readonly Quantity[], size: number): Weighed {
  const weight = quantities.find(({ unit }) => unit?.is === 'weight');
  const others = quantities.filter((quantity) => quantity !== weight);
  const counts = others.flatMap(({ count = 1 }) => (count === 1 ? [] : count));
  const count = counts.at(-1) ?? 1;
  const isTangled = counts.length > 1 || others.some(({ unit }) => unit?.is === 'weight');
  if (!weight) {
    const measure = others.findLast(({ unit }) => unit) ?? others.at(-1) ?? { unit: { is: 'serving' } };
    const { grams, isGuess } = unitsOf(helping, count, measure);
    return { grams: grams * size, isGuess: isGuess || isTangled };
  }

  const { grams } = unitsOf(helping, weight.count ?? 1, weight);
  // "2 beers 500 ml" is the size of each, but "2 eggs 100 g" more likely the weight of both.
  const mayBeOfEach = (!weight.trails || isDrink(helping.food)) && count < MOST_COUNT_PER_GRAM * grams;
  const isOfEach = count === 1 || mayBeOfEach;
  return isOfEach ? { grams: count * grams, isGuess: isTangled } : { grams, isGuess: true };
}

export function gramsOf(helping: Helping, quantities: readonly Quantity[], size = 1): Weighed {
  const { grams, isGuess } = weighed(helping, quantities, size);
  return grams >= 1 && grams <= MOST_GRAMS
    ? { grams: Math.round(grams), isGuess }
    : { grams: helping.serving, isGuess: true };
}
