import type { Food } from '../food';
import { foldSearchText } from './fold';
import { scoreFoods } from './ranking/scoreFoods';

const SHORTEST_LOOKUP = 3;

/** The foods that hold every word of the query without the help of typo tolerance. */
export function withEveryWord(foods: readonly Food[], query: string): ReadonlySet<Food> {
  const scored = scoreFoods(foods, query);
  return new Set(scored.filter(({ exactHits, tokens }) => exactHits === tokens).map(({ food }) => food));
}

/** Whether the open food database is worth asking, given what the local search found. */
export function shouldLookupOff(query: string, local: readonly Food[]): boolean {
  const letters = foldSearchText(query).replaceAll(' ', '');
  const real = local.filter((food) => !food.sample);
  return letters.length >= SHORTEST_LOOKUP && withEveryWord(real, query).size === 0;
}

/** The open food database's foods go below the real local foods that hold every word, and above the rest. */
export function withOffHits(local: readonly Food[], remote: readonly Food[], query: string): Food[] {
  const localIds = new Set(local.map((food) => food.id));
  const complete = withEveryWord(local, query);
  const leads = (food: Food) => !food.sample && complete.has(food);
  return [
    ...local.filter(leads),
    ...remote.filter((food) => !localIds.has(food.id)),
    ...local.filter((food) => !leads(food)),
  ];
}
