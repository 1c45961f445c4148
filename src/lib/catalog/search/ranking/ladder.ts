import { wordsOf } from '../fold';
import type { FoodForms } from '../foodForms';
import { hasStem, stemHit, wholeWordHit, wordStartHit } from '../spelling/words';
import type { PreparedQuery } from './preparedQuery';

/** In order, closest match first: the first step that holds gives its value. */
type Ladder = readonly { value: number; holds: (food: FoodForms, sought: string) => boolean }[];

const INSIDE_A_WORD = 36;
const OTHER_SPELLING_COST = 30;

const PHRASE_LADDER: Ladder = [
  { value: 120, holds: ({ nameForms }, phrase) => nameForms.includes(phrase) },
  { value: 96, holds: ({ aliasForms }, phrase) => aliasForms.includes(phrase) },
  { value: 90, holds: ({ nameForms }, phrase) => nameForms.some((name) => name.startsWith(`${phrase} `)) },
  { value: 70, holds: ({ nameForms }, phrase) => nameForms.some((name) => wholeWordHit(name, phrase)) },
  { value: 64, holds: ({ aliasForms }, phrase) => aliasForms.some((alias) => wholeWordHit(alias, phrase)) },
  { value: 60, holds: ({ nameForms }, phrase) => nameForms.some((name) => name.startsWith(phrase)) },
  { value: 50, holds: ({ nameForms }, phrase) => nameForms.some((name) => wordStartHit(name, phrase)) },
  { value: 44, holds: ({ aliasForms }, phrase) => aliasForms.some((alias) => wordStartHit(alias, phrase)) },
  { value: INSIDE_A_WORD, holds: ({ blob }, phrase) => blob.includes(phrase) },
];

const STEM_LADDER: Ladder = [
  { value: 62, holds: ({ nameForms }, stem) => nameForms.some((name) => hasStem(wordsOf(name)[0] ?? '', stem)) },
  { value: 58, holds: ({ nameForms }, stem) => nameForms.some((name) => stemHit(name, stem)) },
];

function climb(ladder: Ladder, food: FoodForms, sought: string): number {
  // The blob holds every name and alias, and most candidates hold only a word of the query.
  if (!food.blob.includes(sought)) return 0;
  return ladder.find((step) => step.holds(food, sought))?.value ?? 0;
}

function valueInOtherSpelling(food: FoodForms, spellings: readonly string[]): number {
  const value = spellings.reduce((best, spelling) => Math.max(best, climb(PHRASE_LADDER, food, spelling)), 0);
  return value > 0 ? Math.max(INSIDE_A_WORD, value - OTHER_SPELLING_COST) : 0;
}

/** How closely the whole query matches a food: as typed, else by its stem, else spelt otherwise; 0 when it doesn't. */
export function phraseValue(food: FoodForms, { fold, stem, otherSpellings }: PreparedQuery): number {
  return (
    climb(PHRASE_LADDER, food, fold) ||
    (stem ? climb(STEM_LADDER, food, stem) : 0) ||
    valueInOtherSpelling(food, otherSpellings)
  );
}
