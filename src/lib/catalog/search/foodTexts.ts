import type { Food } from '../food';
import { foldedWords } from './fold';
import { allWords, type Word, wordOf } from './fuzzy/vocabulary';

export const NAME = 0;
export const ALIAS = 1;
export const TAG = 2;

/**
 * The texts of every food that was ever looked at, one after the other: what a text is and how many words it has, as
 * one number, and then the numbers of its words. A search passes through thousands of foods, and this keeps each close
 * together in memory.
 */
let units = new Int32Array(1 << 19);
/** Where each food's texts start, by the food's number, and where the next one's will. */
const starts = [0];

const numbers = new WeakMap<Food, number>();
const numbersByList = new WeakMap<readonly Food[], { foods: Food[]; numbers: number[] }>();

function textUnits(kind: number, words: readonly Word[]): number[] {
  return [words.length * 4 + kind, ...words.map(({ number }) => number)];
}

function saysSame(a: readonly Word[], b: readonly Word[]): boolean {
  return a.length === b.length && a.every((word, index) => word === b[index]);
}

function unitsOf({ nameEn, nameEl, aliases, cuisineTags }: Food): number[] {
  const read = (texts: readonly (string | null)[]) =>
    texts.map((text) => foldedWords(text ?? '').map((word) => wordOf(word))).filter((words) => words.length > 0);
  const names = read([nameEn, nameEl]);
  // Most aliases are a name in lower case.
  const others = read(aliases).filter((alias) => !names.some((name) => saysSame(name, alias)));
  return [
    ...names.flatMap((name) => textUnits(NAME, name)),
    ...others.flatMap((alias) => textUnits(ALIAS, alias)),
    ...read(cuisineTags).flatMap((tag) => textUnits(TAG, tag)),
  ];
}

/** Adds the texts of some foods, which follow each other. */
function append(texts: ArrayLike<number>, lengths: ArrayLike<number>): void {
  let end = starts.at(-1) ?? 0;
  if (end + texts.length > units.length) {
    const larger = new Int32Array(2 * (end + texts.length));
    larger.set(units);
    units = larger;
  }
  units.set(texts, end);
  for (let index = 0; index < lengths.length; index++) {
    end += lengths[index] ?? 0;
    starts.push(end);
  }
}

/** Foods are numbered upwards, so one that the word already knows is its last. */
function note(foodNumbers: number[], number: number): void {
  if (foodNumbers.at(-1) !== number) foodNumbers.push(number);
}

/** Tells the words of a food's texts where they are held. Names come first. */
function noteWords(foodNumber: number): void {
  const words = allWords();
  const end = firstText(foodNumber + 1);
  for (let text = firstText(foodNumber); text < end; text = endOfText(text)) {
    const isName = kindOfText(text) === NAME;
    for (let at = text + 1; at < endOfText(text); at++) {
      const places = words[wordAt(at)]?.places();
      if (!places) continue;
      if (isName) {
        note(places.inNames, foodNumber);
        if (at + 1 < endOfText(text)) places.followers.add(wordAt(at + 1));
      } else if (places.inNames.at(-1) !== foodNumber) note(places.elsewhere, foodNumber);
    }
  }
}

/** The number under which a food's texts are indexed. They are when it is first asked for. */
export function numberOf(food: Food): number {
  const known = numbers.get(food);
  if (known !== undefined) return known;
  const number = countFoods();
  const texts = unitsOf(food);
  append(texts, [texts.length]);
  noteWords(number);
  numbers.set(food, number);
  return number;
}

/** A food's texts as `restoreTexts` takes them, with its words numbered anew. */
export function textsOf(food: Food, numberOfWord: (own: number) => number): number[] {
  const number = numberOf(food);
  const end = firstText(number + 1);
  const texts: number[] = [];
  for (let text = firstText(number); text < end; text = endOfText(text)) {
    texts.push(units[text] ?? 0);
    for (let at = text + 1; at < endOfText(text); at++) texts.push(numberOfWord(wordAt(at)));
  }
  return texts;
}

/** Makes these the first foods of an empty index. Its words know them already. */
export function restoreTexts(
  foods: readonly Food[],
  pieces: readonly { texts: ArrayLike<number>; lengths: ArrayLike<number> }[],
): void {
  for (const { texts, lengths } of pieces) append(texts, lengths);
  for (const [number, food] of foods.entries()) numbers.set(food, number);
}

/** How many foods are indexed. Every food's number is below this. */
export function countFoods(): number {
  return starts.length - 1;
}

function holdsSame(a: readonly Food[], b: readonly Food[]): boolean {
  for (let index = 0; index < a.length; index++) if (a[index] !== b[index]) return false;
  return a.length === b.length;
}

/**
 * The number of each food of a list. Looking up thousands of records costs more than the rest of a search, so the answer
 * is kept for as long as the list holds the same records.
 */
export function numbersOf(foods: readonly Food[]): readonly number[] {
  const known = numbersByList.get(foods);
  if (known && holdsSame(known.foods, foods)) return known.numbers;
  const found = foods.map(numberOf);
  numbersByList.set(foods, { foods: [...foods], numbers: found });
  return found;
}

/** Where a food's first text stands. The next food's first text is where its last one ends. */
export function firstText(foodNumber: number): number {
  return starts[foodNumber] ?? units.length;
}

export function kindOfText(text: number): number {
  return (units[text] ?? 0) & 3;
}

/** Where the text's words end and the next text stands. */
export function endOfText(text: number): number {
  return text + 1 + ((units[text] ?? 0) >> 2);
}

/** The number of the word that stands there. A text's first word comes right after the text's own place. */
export function wordAt(place: number): number {
  return units[place] ?? 0;
}
