import { foodServingGrams } from '@/lib/amounts/serving';
import { toastParts } from '@/lib/analysis/grounding/splits/toastParts';
import { TOAST_PARTS } from '@/lib/analysis/grounding/tables/parts';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { gramsOf, isPlural, type Weighed } from './amounts';
import { type Found, isCoffeeOrTea } from './findFood';
import { allNames, builtInFood, shownWords } from './lexicon';
import { type Part, partsOf } from './parts';
import type { Phrase } from './phrases';
import { ANY_SPOON, TEASPOON } from './tables/words';
import { isFormOf, isPluralOf } from './words';

const SPOON_OF_SUGAR_GRAMS = 5;
/** What goes into one cup. */
const IN_A_CUP: Partial<Record<PictureKind, number>> = { milk: 30, 'plant-drink': 30, honey: 12, pantry: 5 };
/** Of what comes "with" a food. */
const MOST_SERVINGS_BESIDE = 2;
const MOST_TOASTS = 10;
const SLICES_IN_TOAST = 2;
const MILKS: PictureKind[] = ['milk', 'plant-drink'];
const MILKY_FROM_KCAL = 20;
const TOAST_FILLINGS: PictureKind[] = ['deli', 'cheese'];
/** What comes "with" one of these may be in it already. */
const FILLED: PictureKind[] = ['gyros-pita', 'toast', 'pie', 'horiatiki', 'rusk'];
/** Of what comes "with" one of these, only such things may be: "φασολάκια με πατάτες", but not "με φέτα". */
const COOKED_WITH: Partial<Record<PictureKind, PictureKind[]>> = {
  eggs: ['eggs'],
  juice: ['fruit', 'milk', 'yogurt'],
  legumes: ['vegetables', 'rice'],
  'oven-veg': ['vegetables', 'meat'],
  gemista: ['rice', 'meat', 'vegetables'],
  moussaka: ['vegetables', 'meat'],
  pastitsio: ['pasta', 'meat'],
};

export interface Mention extends Weighed {
  /** Absent for words that were not understood. */
  food?: Food;
}

/** A food, and what it came with or without. */
type Course = [main: Part, ...sides: Part[]];

const NOT_UNDERSTOOD: Mention = { grams: 0, isGuess: true };

/** "Without milk and sugar" refuses both, but "without milk and two eggs" only the milk. */
function coursesOf(parts: Part[]): Course[] {
  const courses: Course[] = [];
  for (const part of parts) {
    const course = courses.at(-1);
    const joinBefore = course?.slice(1).at(-1)?.join;
    const isMeasured = part.quantities.some(({ trails }) => !trails || joinBefore?.role?.is !== 'with');
    const goesOn = part.join?.role?.is === 'and' && !isMeasured;
    const join = goesOn ? joinBefore : part.join;
    if (course && join && join.role?.is !== 'and') course.push({ ...part, join });
    else courses.push([part]);
  }
  return courses;
}

function isRefused({ join }: Part): boolean {
  return join?.role?.is === 'without';
}

function kindOf({ found }: Part): PictureKind | undefined {
  return found && pictureKindFromFood(found.name.food);
}

/** The rice of "Spanakoryzo (spinach and rice)". */
function namesInside(dish: Food, side: Food): boolean {
  const shown = shownWords(dish);
  return allNames().some(
    ({ food, words: [word, more] }) => food === side && word && !more && shown.some((other) => isFormOf(word, other)),
  );
}

function mayHold(food: Food, side: Part): boolean {
  const [kind, sideKind] = [pictureKindFromFood(food), kindOf(side)];
  const isNamed = side.found && namesInside(food, side.found.name.food);
  const holdsIt = food.dataType === 'dish' && (isNamed || FILLED.includes(kind));
  return holdsIt || (COOKED_WITH[kind] ?? []).some((cooked) => cooked === sideKind);
}

/** "Eggs" may be any number of them, but the catalog knows how many olives are usual. */
function isUncounted({ words, quantities }: Part, food: Food): boolean {
  if (isPlural(food) || quantities.some(({ unit }) => unit?.is !== 'serving')) return false;
  const shown = shownWords(food);
  return words.some((word) => shown.some((one) => isPluralOf(word, one)));
}

function mentionOf(part: Part, food = part.found?.name.food, serving = food && foodServingGrams(food)): Mention {
  if (!food || !serving || isRefused(part)) return NOT_UNDERSTOOD;
  const { grams, isGuess } = gramsOf({ food, serving }, part.quantities, part.found?.size);
  return { food, grams, isGuess: isGuess || part.found?.isGuess || isUncounted(part, food) };
}

/** "Bread with jam 80 g" has no 80 g of jam: a weight that fits the main food far better is nearly its own. */
function withWeightOfMain(course: Course): Course {
  const [main, ...sides] = course;
  const side = sides.pop();
  const food = main.found?.name.food;
  const sideFood = side?.found?.name.food;
  const isWeighed = side?.quantities.some(({ unit, trails }) => trails && unit?.is === 'weight');
  if (!main.found || !food || !sideFood || !isWeighed || main.quantities.length > 0) return course;

  const { grams } = mentionOf(side);
  const inACup = isCoffeeOrTea(food) ? IN_A_CUP[pictureKindFromFood(sideFood)] : undefined;
  const servings = grams / (inACup ?? foodServingGrams(sideFood));
  const servingsOfMain = grams / foodServingGrams(food);
  if (servings <= Math.max(MOST_SERVINGS_BESIDE, servingsOfMain, 1 / servingsOfMain)) return course;
  const weighedMain = { ...main, quantities: side.quantities, found: { ...main.found, isGuess: true } };
  return [weighedMain, ...sides, { ...side, quantities: [] }];
}

/** "Milk in my coffee" is a coffee with milk. */
function withCupFirst(course: Course): Course {
  const [main, ...sides] = course;
  const cup = sides.find(({ found }) => found && isCoffeeOrTea(found.name.food));
  const isStirredIn = main.found && IN_A_CUP[pictureKindFromFood(main.found.name.food)];
  return cup && isStirredIn ? [cup, { ...main, join: cup.join }, ...sides.filter((side) => side !== cup)] : course;
}

function orGuess(mention: Mention, isGuess: boolean): Mention {
  return isGuess ? { ...mention, isGuess } : mention;
}

function countOf({ quantities }: Part): number {
  return quantities.find(({ unit }) => unit?.is !== 'weight')?.count ?? 1;
}

/** A side that goes into each cup or toast, when `gramsEach` knows it. */
function sideOf(side: Part, count: number, gramsEach: (food: Food) => number | undefined): Mention {
  const food = side.found?.name.food;
  const isOneEach = side.quantities.every((quantity) => quantity.count === 1 && !quantity.unit);
  const each = food && isOneEach && gramsEach(food);
  return each ? mentionOf({ ...side, quantities: [] }, food, count * each) : mentionOf(side);
}

/** Into a cup, a spoon of sugar is a teaspoon, unless a tablespoon was named. */
function stirredIn(side: Part): Part {
  if (kindOf(side) !== 'pantry') return side;
  const quantities = side.quantities.map((quantity) =>
    quantity.unit === ANY_SPOON ? { ...quantity, unit: TEASPOON } : quantity,
  );
  return { ...side, quantities };
}

function coffeeOf([main, ...sides]: Course, { name, sugars }: Found): Mention[] {
  const cups = countOf(main);
  const inACup = (food: Food) => IN_A_CUP[pictureKindFromFood(food)];
  // The catalog's ordinary frappe already holds milk and sugar.
  const isMadeUp = name.food.externalId === 'cafe-frappe' && (sugars !== undefined || sides.length > 0);
  const isLeftOut = (side: Part) => isRefused(side) && side.found && inACup(side.found.name.food);
  const drink = isMadeUp ? builtInFood('cafe-frappe-plain') : name.food;
  // The milk of a latte is in it already.
  const namesItsMilk =
    drink.kcal100g >= MILKY_FROM_KCAL && sides.some((side) => MILKS.some((kind) => kind === kindOf(side)));
  return [
    orGuess(mentionOf(main, drink), namesItsMilk),
    ...(sugars ? [{ food: builtInFood('sugar'), grams: cups * sugars * SPOON_OF_SUGAR_GRAMS }] : []),
    ...sides.filter((side) => !isLeftOut(side)).map((side) => sideOf(stirredIn(side), cups, inACup)),
  ];
}

/** A toast is its bread and the fillings that were named. Only a bare "τοστ" has the usual ones, and its slices have none. */
function toastOf([main, ...sides]: Course, { name, isGuess: isUnsure }: Found): Mention[] | undefined {
  const asFilling = (food: Food) =>
    TOAST_FILLINGS.includes(pictureKindFromFood(food)) ? foodServingGrams(food) : undefined;
  const isFilled = sides.some((side) => !isRefused(side) && side.found && asFilling(side.found.name.food));
  const isBare = name.food.externalId === 'cafe-toast' && name.words.length === 1;
  const isSliced = main.quantities.some(({ unit }) => unit?.is === 'slice');
  const isPlain = isBare && (isFilled || isSliced);
  const parts = isPlain ? [TOAST_PARTS.bread] : toastParts(name.text, isBare ? name.text : null);
  const isMeasured = main.quantities.some(({ unit }) => unit && unit.is !== 'slice');
  if (!parts || isMeasured || countOf(main) > MOST_TOASTS) return undefined;

  const toasts = countOf(main) / (isSliced ? SLICES_IN_TOAST : 1);
  const refused = sides.filter(isRefused).map(kindOf);
  const others = sides.filter((side) => !isRefused(side));
  // With honey it has no ham, but with tomato it may.
  const isGuess = isUnsure || (isBare && !isPlain && others.length > 0);
  return [
    ...parts
      .map(({ foodSlug, grams }) => ({ food: builtInFood(foodSlug), grams: toasts * grams, isGuess }))
      .filter(({ food }) => !refused.includes(pictureKindFromFood(food))),
    ...others.map((side) => sideOf(side, toasts, asFilling)),
  ];
}

function mentionsInCourse(course: Course): Mention[] {
  const [main, ...sides] = course;
  const { found } = main;
  if (!found || isRefused(main)) return [NOT_UNDERSTOOD, ...sides.map((side) => mentionOf(side))];
  if (isCoffeeOrTea(found.name.food)) return coffeeOf(course, found);

  const holdsSides = sides.some((side) => mayHold(found.name.food, side));
  return toastOf(course, found) ?? [orGuess(mentionOf(main), holdsSides), ...sides.map((side) => mentionOf(side))];
}

/** Every phrase is accounted for: by a food and its grams, or by a mention that is marked as a guess. */
export function mentionsIn(phrases: Phrase[]): Mention[] {
  return coursesOf(partsOf(phrases)).map(withCupFirst).map(withWeightOfMain).flatMap(mentionsInCourse);
}
