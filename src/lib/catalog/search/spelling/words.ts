import { foldSearchText, hasGreekLetter, wordsOf } from '../fold';
import { JOINING_WORDS } from '../tables/joiningWords';
import { LOOK_RULES } from '../tables/letters';
import { LEADING_MEASURE } from '../tables/measures';
import { SYNONYM_PAIRS } from '../tables/synonyms';
import { searchForms } from './forms';
import { otherNumberOf, soundedStem } from './inflection';
import { phoneticKey } from './phonetic';

/** The longest ending that leaves a stem: «ελιά» is "ελι", as «ελιές» is. */
const STEM_AND_ENDING = /^(.{3,}?)(?:εδ(?:εσ|ων)|γ?ιου|ιων|ουσ|[αεοη]σ|οι|ια|ου|ων|[αοηιευω])$/;
/** What may follow a stem. */
const ANY_ENDING = /^(?:[αεηιουωaeiou][αεηιουωσνaeiousn]?)?$/;
const SHORTEST_BY_LOOK = 5;

/** One word of a query, with everything that counts as that word. */
export interface QueryWord {
  text: string;
  /** Its search forms, then its synonyms. A synonym may be a phrase. */
  forms: string[];
  stem: string | null;
  /** Its singular or plural, which counts only as a whole word: "peas" is not the start of "peach". */
  otherNumber: string[];
}

/** A folded Greek word without its ending, so that "πατατα" can meet "πατατεσ". */
export function greekStem(word: string): string | null {
  const stem = hasGreekLetter(word) ? STEM_AND_ENDING.exec(word)?.[1] : undefined;
  // "γιαου" is the start of a yogurt, and no form of "για".
  return stem && !JOINING_WORDS.has(stem) ? stem : null;
}

// A Greek word is filed by its sound and by its stem, so that it finds its synonym in any spelling and form.
const SYNONYMS = new Map(
  SYNONYM_PAIRS.flatMap(([greek, english]): [string, string[]][] => {
    const [el, en] = [foldSearchText(greek), foldSearchText(english)];
    return [
      [greekStem(el) ?? el, [en]],
      [phoneticKey(el), [en]],
      [en, [el]],
    ];
  }),
);

function synonymsOf(word: string): readonly string[] {
  return SYNONYMS.get(word) ?? SYNONYMS.get(phoneticKey(word)) ?? SYNONYMS.get(greekStem(word) ?? '') ?? [];
}

/** Whether the word is the stem with some ending. */
export function hasStem(word: string, stem: string): boolean {
  return word.startsWith(stem) && ANY_ENDING.test(word.slice(stem.length));
}

export function wordStartHit(text: string, phrase: string): boolean {
  let at = text.indexOf(phrase);
  while (at > 0 && text[at - 1] !== ' ') at = text.indexOf(phrase, at + 1);
  return at >= 0;
}

export function wholeWordHit(text: string, phrase: string): boolean {
  return wordStartHit(text, phrase) && ` ${text} `.includes(` ${phrase} `);
}

/** Some write Greek in Latin letters by their look, with "b", "h", "8" and "3" for β, η, θ and ξ: "bromh" is "vromi". */
function byLookOf(word: string): string[] {
  const bySound = LOOK_RULES.reduce((text, [look, sound]) => text.replace(look, sound), word);
  return bySound !== word && bySound.length >= SHORTEST_BY_LOOK ? [phoneticKey(bySound)] : [];
}

export function queryWordOf(word: string): QueryWord {
  const synonyms = synonymsOf(word);
  return {
    text: word,
    forms: [...searchForms(word), ...byLookOf(word), ...synonyms],
    stem: hasGreekLetter(word) ? greekStem(word) : soundedStem(phoneticKey(word)),
    otherNumber: [word, ...synonyms].flatMap(otherNumberOf),
  };
}

/** Whether a folded word is the query's, in any spelling, form or language. */
export function isFormOf(word: string, { forms, stem, otherNumber }: QueryWord): boolean {
  const isForm = (spelling: string) => forms.includes(spelling) || (stem !== null && hasStem(spelling, stem));
  return searchForms(word).some(isForm) || otherNumber.includes(word);
}

/** A query folded, and without the measure that it opens with: no food is called after that. */
export function foldQuery(query: string): string {
  return foldSearchText(query).replace(LEADING_MEASURE, '');
}

/** The words of a folded text that name something. A joining word on its own is the start of a word being typed. */
export function namingWords(folded: string): string[] {
  const words = wordsOf(folded);
  const naming = words.filter((word) => !JOINING_WORDS.has(word));
  return naming.length > 0 ? naming : words;
}

/** The words that say what a folded text is about: «τυρί σε φέτες» is about cheese, and slices are what it comes in. */
export function subjectWords(folded: string): string[] {
  const words = wordsOf(folded);
  const start = words.findIndex((word) => !JOINING_WORDS.has(word));
  const end = words.findIndex((word, index) => index > start && JOINING_WORDS.has(word));
  return words.slice(start, end < 0 ? undefined : end);
}
