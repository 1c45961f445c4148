import { foodServingGrams } from '@/lib/amounts/serving';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { gramsOf } from './amounts';
import { type Found, findFood, foodCalled, isCoffeeOrTea, sizedWords } from './findFood';
import type { Phrase } from './phrases';
import { PLAIN_EGG } from './tables/words';
import type { Word } from './words';

/** As in "ομελέτα με ζαμπόν και τυρί". */
const MOST_PHRASES_IN_NAME = 3;

/** A phrase, or several that make one name, with the food that they name. */
export interface Part extends Phrase {
  found?: Found;
}

/** "Σάντουιτς με γαλοπούλα" is also the "Σάντουιτς γαλοπούλα", but "banana and bread" no banana bread. */
function dishCalled([first, ...rest]: Phrase[]): Found | undefined {
  if (!first || rest.some(({ join }) => !join)) return undefined;
  const { size, unsized } = sizedWords(first.words);
  const spelt = foodCalled([...unsized, ...rest.flatMap(({ join, words }) => (join ? [join.word, ...words] : []))]);
  const isMadeWith = rest[0]?.join?.role?.is === 'with' && rest.every(({ join }) => join?.role?.is !== 'without');
  const short = isMadeWith ? foodCalled([...unsized, ...rest.flatMap(({ words }) => words)], unsized) : undefined;
  const found = spelt ?? (short?.name.food.dataType === 'dish' ? short : undefined);
  return found && { ...found, size };
}

/** A weight is that of whichever has the nearer serving: "μακαρόνια με κιμά 300 γρ", but "yogurt with honey 20 g". */
function weighsDish({ words, quantities }: Phrase, { name: { food } }: Found): boolean {
  const own = findFood(words)?.name.food;
  const serving = foodServingGrams(food);
  const { grams } = gramsOf({ food, serving }, quantities);
  const offBy = (usual: number) => Math.abs(Math.log(grams / usual));
  return !own || offBy(serving) <= offBy(foodServingGrams(own));
}

/** Its amount stands before or after the whole name. One inside the name is that of an ingredient. */
function dishOf(phrases: Phrase[]): Part | undefined {
  const [first] = phrases;
  const [measured, alsoMeasured] = phrases.filter(({ quantities }) => quantities.length > 0);
  const found = dishCalled(phrases);
  // A coffee is the plain drink and what went into it.
  if (!first || !found || alsoMeasured || isCoffeeOrTea(found.name.food)) return undefined;
  if (!measured) return { ...first, found };

  const { quantities } = measured;
  const isOutside = quantities.every(({ trails }) => measured === (trails ? phrases.at(-1) : first));
  const isCounted = measured === first && quantities.every(({ unit }) => unit?.is !== 'weight' && unit?.is !== 'spoon');
  return isOutside && (isCounted || weighsDish(measured, found)) ? { ...first, quantities, found } : undefined;
}

/** The eggs of "a 3 egg omelette" or "ομελέτα με 3 αυγά" tell its size, and are no food beside it. */
function eggDishOf(phrases: Phrase[]): Part | undefined {
  const [first, second] = phrases;
  const words = phrases.flatMap((phrase) => phrase.words);
  const { quantities = [] } = phrases.at(-1) ?? {};
  if (!first || words.length !== 2 || quantities.length === 0 || (second && second.join?.role?.is !== 'with'))
    return undefined;

  const named = words.flatMap((word) => foodCalled([word]) ?? []);
  const egg = named.find(({ name }) => name.food.externalId === PLAIN_EGG);
  const dish = named.find((found) => found !== egg && pictureKindFromFood(found.name.food) === 'eggs');
  // Strapatsada weighs more than its eggs.
  if (!egg || !dish || dish.name.food.dataType === 'dish') return undefined;
  const size = foodServingGrams(egg.name.food) / foodServingGrams(dish.name.food);
  return { ...first, quantities: phrases.flatMap((phrase) => phrase.quantities), found: { ...dish, size } };
}

/** The names that these words are made of, the longest first, if no word is left over. */
function namesIn(words: Word[]): Found[] | undefined {
  if (words.length === 0) return [];
  for (let length = words.length; length > 0; length--) {
    const found = foodCalled(words.slice(0, length));
    const rest = found && namesIn(words.slice(length));
    if (rest) return [found, ...rest];
  }
  return undefined;
}

/** A list without commas may also be one dish, so it is a guess. A pair often is: "banana bread", "πιτόγυρο χοιρινό". */
function listIn(phrase: Part): Part[] | undefined {
  if (phrase.found && !phrase.found.isGuess) return undefined;
  const names = namesIn(phrase.words) ?? [];
  const arePlainGreek = names.every(({ name }) => name.words[0]?.isGreek && name.food.dataType !== 'dish');
  const isPair = phrase.words.length === 2 && !(arePlainGreek && !phrase.found);
  if (names.length < 2 || isPair) return undefined;
  return names.map((found, place) => ({
    join: place === 0 ? phrase.join : undefined,
    words: found.name.words,
    quantities: phrase.quantities.filter(({ trails }) => place === (trails ? names.length - 1 : 0)),
    found: { ...found, isGuess: true },
  }));
}

export function partsOf(phrases: Phrase[]): Part[] {
  const [first, second] = phrases;
  if (!first) return [];
  for (let length = Math.min(MOST_PHRASES_IN_NAME, phrases.length); length > 1; length--) {
    const dish = dishOf(phrases.slice(0, length)) ?? eggDishOf(phrases.slice(0, length));
    if (dish) return [dish, ...partsOf(phrases.slice(length))];
  }
  // "Μερίδα γύρος" is another food than "γύρος".
  const withUnit = first.quantities.map(({ unitWord }) => unitWord && foodCalled([...first.words, unitWord]));
  const part = eggDishOf([first]) ?? { ...first, found: withUnit.find(Boolean) ?? findFood(first.words) };
  if (second?.runsOn && second.quantities.length === 0 && first.quantities.at(-1)?.trails) {
    // An amount between two foods may be that of either: "banana 200 ml milk". Other words keep none: "say 200 g rice".
    if (part.found) part.found = { ...part.found, isGuess: true };
    else return [part, ...partsOf([{ ...second, quantities: first.quantities }, ...phrases.slice(2)])];
  }
  return [...(listIn(part) ?? [part]), ...partsOf(phrases.slice(1))];
}
