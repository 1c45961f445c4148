import { isBranded } from '@/lib/analysis/grounding/matching/matchIndex';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { allNames, isEverydayDish, isHarmless, type Name } from './lexicon';
import { SIZES, SWEETNESS } from './tables/words';
import { isAccentedFormOf, isFormOf, isSpelling, lookupIn, undiminished, type Word } from './words';

// The search is made for someone who is still typing and will choose from a list: to it, "beer" is nearly beetroot.
// Nobody chooses here, so a food counts only when the words really say one of its names.

const COSTS = { otherOrder: 1, otherForm: 3, otherAccent: 3 };
const PERCENTAGE = /^(\d+)(?:p(\d+))?pct$/;
// Per 100 g.
const SAME_KCAL_WITHIN = 60;
const SAME_FAT_WITHIN = 0.6;
const SAME_CARB_WITHIN = 2;

const sizeOf = lookupIn(SIZES);
const sugarsOf = lookupIn(SWEETNESS);

export interface Found {
  name: Name;
  /** As a multiple of the usual size. */
  size?: number;
  /** The spoons of sugar in a coffee or tea. */
  sugars?: number;
  /** Some word is not accounted for. */
  isGuess?: boolean;
}

export function isCoffeeOrTea(food: Food): boolean {
  return ['coffee', 'tea'].includes(pictureKindFromFood(food));
}

function holdsAll(listed: readonly Word[], typed: readonly Word[]): boolean {
  return typed.every((word) => listed.some((other) => isFormOf(word, other)));
}

function cheapest(names: Name[], costOf: (name: Name) => number): Name | undefined {
  return names.sort((a, b) => costOf(a) - costOf(b))[0];
}

/** The food's own word comes last in English and first in Greek: "apple juice" is no apple. */
function headOf({ words }: Name): Word | undefined {
  const end = words.findIndex(({ text }) => text === 'with' || text === 'in');
  return words[0]?.isGreek ? words[0] : words.at(end > 0 ? end - 1 : -1);
}

/**
 * The food that has these very words for a name, with its own word among `heads`. It is a guess when quite another food
 * has as good a claim.
 */
export function foodCalled(typed: readonly Word[], heads = typed): Found | undefined {
  const isSaid = (listed: Word) => typed.some((word) => isFormOf(word, listed));
  const fitting = allNames().filter((name) => {
    const head = name.words.length === typed.length && name.words.every(isSaid) && headOf(name);
    return head && heads.some((word) => isFormOf(word, head)) && holdsAll(name.words, typed);
  });
  const costOf = ({ words, cost }: Name) => {
    const inOrder = words.every((listed, place) => holdsAll([listed], typed.slice(place, place + 1)));
    const areSaid = (isSaidAs: typeof isFormOf) =>
      words.every((listed) => typed.some((word) => isSaidAs(word, listed)));
    const formCost = (areSaid(isSpelling) ? 0 : COSTS.otherForm) + (areSaid(isAccentedFormOf) ? 0 : COSTS.otherAccent);
    return cost + formCost + (inOrder ? 0 : COSTS.otherOrder);
  };
  const name = cheapest(fitting, costOf);
  if (!name) return undefined;
  const isRival = (other: Name) =>
    costOf(other) === costOf(name) && Math.abs(other.food.kcal100g - name.food.kcal100g) > SAME_KCAL_WITHIN;
  return { name, isGuess: fitting.some(isRival) };
}

/** "Milk 1.5%" is the milk with that much fat, whatever it is called. */
function foodWithFat(typed: readonly Word[]): Name | undefined {
  const rest = typed.filter(({ text }) => !PERCENTAGE.test(text));
  const [, whole, tenths = 0] = typed.map(({ text }) => PERCENTAGE.exec(text)).find(Boolean) ?? [];
  const usual = whole && foodCalled(rest)?.name.food;
  if (!usual) return undefined;

  const fatOff = ({ food }: Name) => Math.abs(food.fat100g - Number(`${whole}.${tenths}`));
  const isAlike = ({ food, words }: Name) =>
    !isBranded(food) &&
    pictureKindFromFood(food) === pictureKindFromFood(usual) &&
    holdsAll(words, rest) &&
    Math.abs(food.carb100g - usual.carb100g) <= SAME_CARB_WITHIN;
  return cheapest(
    allNames().filter((name) => fatOff(name) <= SAME_FAT_WITHIN && isAlike(name)),
    fatOff,
  );
}

/** The plainest food whose name says these words and more. Of a product, they must say the brand. */
function foodHolding(typed: readonly Word[]): Name | undefined {
  const fitting = allNames().filter((name) => {
    const needed = isBranded(name.food) ? name.words[0] : headOf(name);
    return needed && typed.some((word) => isFormOf(word, needed)) && holdsAll(name.words, typed);
  });
  // A brand alone does not say which of its products is meant.
  const named = fitting.filter(({ food }) => typed.length > 1 || !isBranded(food));
  return cheapest(named, ({ words, cost }) => cost + words.length);
}

/** A dish beside the plain food that it is a kind of: "pasta carbonara". */
function dishOfItsKind(typed: readonly Word[]): Name | undefined {
  const names = typed.length === 2 ? typed.flatMap((word) => foodCalled([word])?.name ?? []) : [];
  const [dish, plain] = [true, false].map((isDish) => names.find(({ food }) => (food.dataType === 'dish') === isDish));
  return dish && plain && pictureKindFromFood(dish.food) === pictureKindFromFood(plain.food) ? dish : undefined;
}

/** The food at the head of words that say more about it: "spicy chicken", "κοτόπουλο πικάντικο". */
function foodAtHead(typed: readonly Word[]): Name | undefined {
  // Two foods side by side make a third: "banana bread" is neither.
  if (typed.length > 1 && typed.every((word) => foodCalled([word]))) return undefined;
  for (let length = typed.length - 1; length > 0; length--) {
    const [first, last] = [typed.slice(0, length), typed.slice(-length)].map((words) => foodCalled(words)?.name);
    if (first && (first.words[0]?.isGreek || length > 1)) return first;
    if (last && (!last.words[0]?.isGreek || length > 1)) return last;
  }
  return undefined;
}

function firstValue<Value>(words: readonly Word[], lookup: (word: Word) => Value | undefined): Value | undefined {
  return words.map(lookup).find((value) => value !== undefined);
}

/** How big the words say that their food is, and the words that name it. */
export function sizedWords(typed: readonly Word[]): { size?: number; unsized: Word[] } {
  return { size: firstValue(typed, sizeOf), unsized: typed.filter((word) => sizeOf(word) === undefined) };
}

export function findFood(typed: readonly Word[]): Found | undefined {
  const { size, unsized } = sizedWords(typed);

  const whole = foodCalled(typed);
  if (whole && (size !== undefined || !isCoffeeOrTea(whole.name.food))) return whole;

  const drink = foodCalled(unsized.filter((word) => sugarsOf(word) === undefined));
  if (drink && isCoffeeOrTea(drink.name.food)) return { ...drink, size, sugars: firstValue(typed, sugarsOf) };

  const bare = unsized.filter((word) => !isHarmless(word));
  const called = foodCalled(unsized);
  if (called) return { ...called, size };

  // "Αρακάς" alone is the stew, but boiled it may be the plain vegetable.
  const cooked = foodCalled(bare);
  if (cooked) return { ...cooked, size, isGuess: cooked.isGuess || isEverydayDish(cooked.name) };

  const sure = foodWithFat(bare) ?? dishOfItsKind(bare);
  const name = sure ?? foodCalled(bare.map(undiminished))?.name ?? foodHolding(bare) ?? foodAtHead(bare);
  return name && { name, size, isGuess: !sure };
}
