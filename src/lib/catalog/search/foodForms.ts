import type { Food } from '../food';
import { foldSearchText, wordsOf } from './fold';
import { searchBlobOf, searchForms } from './forms';
import { numbered } from './fuzzy/vocabulary';

/** A food's texts as the search reads them. */
export interface FoodForms {
  nameForms: string[];
  aliasForms: string[];
  /** Names, aliases and tags in every form, as one text. */
  blob: string;
  /** Vocabulary numbers of the words of the names. */
  nameWords: number[];
  /** Vocabulary numbers of the words of the blob. */
  allWords: number[];
  /** How many words the shorter name has; null without a name. */
  fewestNameWords: number | null;
}

const SHORTEST_JOINED_WORD = 3;
const TEXT_SEPARATOR = '\u0001';
const TAGS_MARK = '\u0002';

const formsByRecord = new WeakMap<Food, FoodForms>();
// The catalog, the repository and the price shelf each hold their own record of the same food.
const formsByContent = new Map<string, FoodForms>();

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

function buildForms({ nameEn, nameEl, aliases, cuisineTags }: Food): FoodForms {
  const names = [nameEn, nameEl ?? ''];
  const nameForms = names.flatMap(searchForms);
  const wordsByName = nameForms.map(wordsOf);
  const blob = searchBlobOf([...names, ...aliases, ...cuisineTags, ...names.map(joinedPairs)]);
  return {
    nameForms,
    aliasForms: aliases.flatMap(searchForms),
    blob,
    nameWords: numbered(wordsByName.flat()),
    allWords: numbered(wordsOf(blob)),
    fewestNameWords: wordsByName.length > 0 ? Math.min(...wordsByName.map((words) => words.length)) : null,
  };
}

function contentKeyOf({ nameEn, nameEl, aliases, cuisineTags }: Food): string {
  return [nameEn, nameEl ?? '', ...aliases, TAGS_MARK, ...cuisineTags].join(TEXT_SEPARATOR);
}

export function foldedOf(food: Food): FoodForms {
  const known = formsByRecord.get(food);
  if (known) return known;
  const key = contentKeyOf(food);
  const forms = formsByContent.get(key) ?? buildForms(food);
  formsByContent.set(key, forms);
  formsByRecord.set(food, forms);
  return forms;
}
