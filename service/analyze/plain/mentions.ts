import { toastParts } from '@/lib/analysis/grounding/splits/toastParts';
import { TOAST_PARTS } from '@/lib/analysis/grounding/tables/parts';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { foodServingGrams } from '@/lib/diary/amounts/serving';
import { gramsOf, type Weighed } from './amounts';
import { type Found, findFood, foodCalled, isCoffeeOrTea } from './findFood';
import { builtInFood } from './lexicon';
import type { Phrase } from './phrases';
import { GLASS_GRAMS } from './tables/words';

/** As in "ομελέτα με ζαμπόν και τυρί". */
const MOST_PHRASES_IN_NAME = 3;
const SPOON_OF_SUGAR_GRAMS = 5;
/** What goes into one cup. */
const IN_A_CUP: Partial<Record<PictureKind, number>> = { milk: 30, 'plant-drink': 30, honey: 12, pantry: 5 };
const TOAST_FILLINGS: PictureKind[] = ['deli', 'cheese'];
/** What comes "with" one of these may be in it already. */
const FILLED: PictureKind[] = ['gyros-pita', 'toast', 'pie', 'horiatiki'];

export interface Mention extends Weighed {
  /** Absent for words that were not understood. */
  food?: Food;
}

/** A phrase, or several that make one name, with the food that they name. */
interface Part extends Phrase {
  found?: Found;
}

/** A food, and what it came with or without. */
type Course = [main: Part, ...sides: Part[]];

const NOT_UNDERSTOOD: Mention = { grams: 0, isGuess: true };

function dishOf([first, ...rest]: Phrase[]): Part | undefined {
  const last = rest.at(-1);
  if (!first || !last || rest.some(({ join }) => !join)) return undefined;
  const name = foodCalled([first, ...rest].flatMap(({ join, words }, place) => (place && join ? [join.word, ...words] : words)));
  if (!name) return undefined;

  // An amount inside the name is that of one ingredient. So is a small one after it: "yogurt with honey 20 g".
  const serving = foodServingGrams(name.food);
  const isOfAll = (phrase: Phrase) =>
    phrase === last &&
    first.quantities.every(({ unit }) => !unit) &&
    last.quantities.every(({ trails }) => trails) &&
    gramsOf({ food: name.food, serving }, last.quantities).grams >= serving / 2;
  if (first.quantities.some(({ trails }) => trails) || rest.some((phrase) => phrase.quantities.length > 0 && !isOfAll(phrase))) return undefined;
  return { ...first, quantities: [...first.quantities, ...last.quantities], found: { name } };
}

function partsOf(phrases: Phrase[]): Part[] {
  const [first] = phrases;
  if (!first) return [];
  for (let length = Math.min(MOST_PHRASES_IN_NAME, phrases.length); length > 1; length--) {
    const dish = dishOf(phrases.slice(0, length));
    if (dish) return [dish, ...partsOf(phrases.slice(length))];
  }
  return [{ ...first, found: findFood(first.words) }, ...partsOf(phrases.slice(1))];
}

/** "Without milk and sugar" refuses both, but "without milk and two eggs" only the milk. */
function coursesOf(parts: Part[]): Course[] {
  const courses: Course[] = [];
  for (const part of parts) {
    const course = courses.at(-1);
    const goesOn = part.join?.role?.is === 'and' && part.quantities.length === 0;
    const join = goesOn ? course?.slice(1).at(-1)?.join : part.join;
    if (course && join && join.role?.is !== 'and') course.push({ ...part, join });
    else courses.push([part]);
  }
  return courses;
}

function isRefused({ join }: Part): boolean {
  return join?.role?.is === 'without';
}

/** The catalog's serving of milk is what goes into a coffee. */
function servingOf(food: Food): number {
  return food.externalId === 'milk' ? GLASS_GRAMS : foodServingGrams(food);
}

function mentionOf(part: Part, food = part.found?.name.food, serving = food && servingOf(food)): Mention {
  if (!food || !serving || isRefused(part)) return NOT_UNDERSTOOD;
  const { grams, isGuess } = gramsOf({ food, serving }, part.quantities, part.found?.size);
  return { food, grams, isGuess: isGuess || part.found?.isGuess };
}

function countOf({ quantities }: Part): number {
  return quantities.find(({ unit }) => unit?.is !== 'weight')?.count ?? 1;
}

/** A side that goes into each cup or toast, when `gramsEach` knows it. */
function sideOf(side: Part, count: number, gramsEach: (food: Food) => number | undefined): Mention {
  const food = side.found?.name.food;
  const each = food && side.quantities.length === 0 && gramsEach(food);
  return each ? mentionOf(side, food, count * each) : mentionOf(side);
}

function coffeeOf([main, ...sides]: Course, { name, sugars }: Found): Mention[] {
  const cups = countOf(main);
  const inACup = (food: Food) => IN_A_CUP[pictureKindFromFood(food)];
  // The catalog's ordinary frappe already holds milk and sugar.
  const isMadeUp = name.food.externalId === 'cafe-frappe' && (sugars !== undefined || sides.length > 0);
  const isLeftOut = (side: Part) => isRefused(side) && side.found && inACup(side.found.name.food);
  return [
    mentionOf(main, isMadeUp ? builtInFood('cafe-frappe-plain') : name.food),
    ...(sugars ? [{ food: builtInFood('sugar'), grams: cups * sugars * SPOON_OF_SUGAR_GRAMS }] : []),
    ...sides.filter((side) => !isLeftOut(side)).map((side) => sideOf(side, cups, inACup)),
  ];
}

/** A toast is its bread and the fillings that were named. Only a bare "τοστ" has the usual ones. */
function toastOf([main, ...sides]: Course, { name, isGuess }: Found): Mention[] | undefined {
  const asFilling = (food: Food) => (TOAST_FILLINGS.includes(pictureKindFromFood(food)) ? foodServingGrams(food) : undefined);
  const isFilled = sides.some((side) => !isRefused(side) && side.found && asFilling(side.found.name.food));
  const isBare = name.food.externalId === 'cafe-toast' && name.words.length === 1;
  const parts = isBare && isFilled ? [TOAST_PARTS.bread] : toastParts(name.text, isBare ? name.text : null);
  if (!parts || main.quantities.some(({ unit }) => unit)) return undefined;

  const toasts = countOf(main);
  return [
    ...parts.map(({ foodSlug, grams }) => ({ food: builtInFood(foodSlug), grams: toasts * grams, isGuess })),
    ...sides.map((side) => sideOf(side, toasts, asFilling)),
  ];
}

function mentionsInCourse(course: Course): Mention[] {
  const [main, ...sides] = course;
  const { found } = main;
  if (!found || isRefused(main)) return [NOT_UNDERSTOOD, ...sides.map((side) => mentionOf(side))];
  if (isCoffeeOrTea(found.name.food)) return coffeeOf(course, found);

  const { food } = found.name;
  const mayHoldSides = food.dataType === 'dish' && FILLED.includes(pictureKindFromFood(food)) && sides.length > 0;
  const mention = mentionOf(main);
  return toastOf(course, found) ?? [mayHoldSides ? { ...mention, isGuess: true } : mention, ...sides.map((side) => mentionOf(side))];
}

/** Every phrase is accounted for: by a food and its grams, or by a mention that is marked as a guess. */
export function mentionsIn(phrases: Phrase[]): Mention[] {
  return coursesOf(partsOf(phrases)).flatMap(mentionsInCourse);
}
