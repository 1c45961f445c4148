import { unique } from '@/lib/values/lists';
import type { Food } from '../food';
import { foldSearchText, wordsOf } from './fold';
import { addWords } from './fuzzy/vocabulary';
import { searchBlobOf, searchForms } from './spelling/forms';

/** A food's texts as the search reads them. */
export interface FoodForms {
  /** By which the vocabulary refers to the food. */
  number: number;
  nameForms: string[];
  aliasForms: string[];
  /** Names, aliases and tags in every form, as one text. */
  blob: string;
  /** How many words the shorter name has; null without a name. */
  fewestNameWords: number | null;
}

const SHORTEST_JOINED_WORD = 3;
const TEXT_SEPARATOR = '\u0001';
const TAGS_MARK = '\u0002';

const formsByRecord = new WeakMap<Food, FoodForms>();
// The catalog, the repository and the price shelf each hold their own record of the same food.
const formsByContent = new Map<string, FoodForms>();
const formsByNumber: FoodForms[] = [];
const numbersByList = new WeakMap<readonly Food[], { foods: Food[]; numbers: number[] }>();

function isJoinable(word: string): boolean {
  return word.length >= SHORTEST_JOINED_WORD && !/\d/.test(word);
}

/** Neighbouring words written together, so that a query typed without its space finds the name. */
function joinedPairs(name: string): string {
  const words = wordsOf(foldSearchText(name));
  const pairs = words.flatMap((word, index) => {
    const next = words[index + 1] ?? '';
    return isJoinable(word) && isJoinable(next) ? [word + next] : [];
  });
  return pairs.join(' ');
}

function indexFood({ nameEn, nameEl, aliases, cuisineTags }: Food): FoodForms {
  const names = [nameEn, nameEl ?? ''];
  const nameForms = unique(names.flatMap(searchForms));
  const wordsByName = nameForms.map(wordsOf);
  const forms = {
    number: formsByNumber.length,
    nameForms,
    aliasForms: unique(aliases.flatMap(searchForms)),
    blob: searchBlobOf([...names, ...aliases, ...cuisineTags, ...names.map(joinedPairs)]),
    fewestNameWords: wordsByName.length > 0 ? Math.min(...wordsByName.map((words) => words.length)) : null,
  };
  formsByNumber.push(forms);
  addWords(forms.number, new Set(wordsByName.flat()), new Set(wordsOf(forms.blob)));
  return forms;
}

function contentKeyOf({ nameEn, nameEl, aliases, cuisineTags }: Food): string {
  return [nameEn, nameEl ?? '', ...aliases, TAGS_MARK, ...cuisineTags].join(TEXT_SEPARATOR);
}

export function foldedOf(food: Food): FoodForms {
  const known = formsByRecord.get(food);
  if (known) return known;
  const key = contentKeyOf(food);
  const forms = formsByContent.get(key) ?? indexFood(food);
  formsByContent.set(key, forms);
  formsByRecord.set(food, forms);
  return forms;
}

/** The forms of every food that `foldedOf` has met, whatever list it was in, by number. */
export function indexedForms(): readonly FoodForms[] {
  return formsByNumber;
}

/**
 * The number of each food's forms. Looking up thousands of records costs more than the rest of a search, so the answer
 * is kept for as long as the list holds the same records.
 */
export function formsNumbersOf(foods: readonly Food[]): readonly number[] {
  const known = numbersByList.get(foods);
  if (known?.foods.length === foods.length && known.foods.every((food, index) => food === foods[index])) {
    return known.numbers;
  }
  const numbers = foods.map((food) => foldedOf(food).number);
  numbersByList.set(foods, { foods: [...foods], numbers });
  return numbers;
}
