import type { Food } from '../food';
import { foldSearchText } from './fold';
import { foldedOf } from './foodForms';
import { searchForms } from './spelling/forms';
import { foldQuery, holdsWord, namingWords, queryWordOf, wordStartHit } from './spelling/words';

const SHORTEST_LOOKUP = 3;

export function hasEveryWord(food: Food, query: string): boolean {
  const words = namingWords(foldQuery(query));
  return words.length > 0 && words.every((word) => holdsWord(foldedOf(food).blob, queryWordOf(word)));
}

/** Whether some food answers the query without the help of typo tolerance. */
export function hasExactHit(foods: readonly Food[], query: string): boolean {
  const forms = searchForms(query);
  return foods.some(
    (food) => forms.some((form) => wordStartHit(foldedOf(food).blob, form)) || hasEveryWord(food, query),
  );
}

/** Whether the open food database is worth asking, given what the local search found. */
export function shouldLookupOff(query: string, local: readonly Food[]): boolean {
  const letters = foldSearchText(query).replaceAll(' ', '');
  return (
    letters.length >= SHORTEST_LOOKUP &&
    !hasExactHit(
      local.filter((food) => !food.sample),
      query,
    )
  );
}

/** The open food database's foods go below the real local foods that hold every word, and above the rest. */
export function withOffHits(local: readonly Food[], remote: readonly Food[], query: string): Food[] {
  const localIds = new Set(local.map((food) => food.id));
  const leads = (food: Food) => !food.sample && hasEveryWord(food, query);
  return [
    ...local.filter(leads),
    ...remote.filter((food) => !localIds.has(food.id)),
    ...local.filter((food) => !leads(food)),
  ];
}
