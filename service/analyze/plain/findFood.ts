import type { Food } from '@/lib/catalog/food';
import { isCrepeTopping } from '@/lib/catalog/foodMarks';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { foldSearchText, hasGreekLetter, wordsOf } from '@/lib/catalog/search/fold';
import { searchLocalFoods } from '@/lib/catalog/search/searchLocalFoods';
import { searchForms } from '@/lib/catalog/search/spelling/forms';
import { greekStem } from '@/lib/catalog/search/spelling/words';
import { runNow } from '@/lib/catalog/slices';
import { wordTest } from '@/lib/catalog/wordTest';
import { CLASS_WORDS, EVERYDAY_FOODS, QUALIFIERS } from './tables/words';

// The search is made for someone who is still typing and will choose from a list: to it, "beer" is nearly beetroot.
// Nobody chooses here, so of its answers only those count whose name the words really say.

/** The rest of a name tells what comes with the food: "Tuna in water" is no water. */
const ACCOMPANIMENT = wordTest(' (with|in|με|σε) .*');

let builtInFoods: Food[] | undefined;

function catalog(): Food[] {
  builtInFoods ??= runNow(catalogFoodsSlices());
  return builtInFoods;
}

function singular(word: string): string {
  return word.replace(/(?<=o)es$|(?<=\w{3})s$/, '');
}

function sameWord(typed: string, listed: string): boolean {
  const stem = greekStem(typed);
  if (stem && stem === greekStem(listed)) return true;
  if (!hasGreekLetter(listed)) return singular(typed) === singular(listed);
  // Greek may be misspelt, or written in Latin letters.
  return searchForms(typed).some((form) => searchForms(listed).includes(form));
}

function holdsAll(name: string, words: string[]): boolean {
  const listed = wordsOf(foldSearchText(name));
  return words.every((word) => listed.some((other) => sameWord(word, other)));
}

function isCalled(name: string, words: string[]): boolean {
  return wordsOf(foldSearchText(name)).length === words.length && holdsAll(name, words);
}

/** A brand or a crêpe's filling is meant only when no plain food fits. */
function plainFirst(a: Food, b: Food): number {
  const isSpecial = (food: Food) => food.dataType === 'branded' || isCrepeTopping(food);
  return Number(isSpecial(a)) - Number(isSpecial(b));
}

function search(words: string[]): Food[] {
  return searchLocalFoods(catalog(), words.map(singular).join(' ')).sort(plainFirst);
}

/** The food that has these very words for a name. */
export function foodCalled(typed: string[]): Food | undefined {
  const everyday = EVERYDAY_FOODS.get(typed.join(' '));
  if (everyday) return catalog().find(({ externalId }) => externalId === everyday);
  const words = wordsOf(foldSearchText(typed.join(' ')));
  return search(words).find(({ nameEn, nameEl, aliases }) =>
    [nameEn, nameEl ?? '', ...aliases].some((name) => isCalled(name, words)),
  );
}

function foodHolding(typed: string[]): Food | undefined {
  const words = wordsOf(foldSearchText(typed.join(' ')));
  // A product's name is long, and one word of it is rarely meant for that product.
  return search(words)
    .filter(({ dataType }) => dataType !== 'branded' || words.length > 1)
    .find(({ nameEn, nameEl }) =>
      [nameEn, nameEl ?? ''].some((name) => holdsAll(name.replace(ACCOMPANIMENT, ''), words)),
    );
}

/** The food's own word comes last in English and first in Greek: "scrambled eggs" are eggs, "apple juice" no apple. */
function foodAtHead(words: string[]): Food | undefined {
  const head = hasGreekLetter(words.join('')) ? words.slice(0, -1) : words.slice(1);
  return head.length > 0 ? (foodCalled(head) ?? foodAtHead(head)) : undefined;
}

export function findFood(words: string[]): Food | undefined {
  if (words.every((word) => QUALIFIERS.has(word))) return undefined;
  const particular = words.filter((word) => !CLASS_WORDS.has(word));
  return foodCalled(words) ?? foodHolding(words) ?? foodCalled(particular) ?? foodAtHead(words);
}
