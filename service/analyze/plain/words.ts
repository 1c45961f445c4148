import { foldSearchText, hasGreekLetter } from '@/lib/catalog/search/fold';
import { englishStem } from '@/lib/catalog/search/spelling/inflection';
import { phoneticKey } from '@/lib/catalog/search/spelling/phonetic';
import { unique } from '@/lib/values/lists';

/** Letters that stand for another sound than they mostly do: "soublaki", "exi", "mhlo", "lefko", "mandarini", "τομάτα". */
const OTHER_READINGS: [spelling: RegExp, letters: string][] = [
  [/b/g, 'v'],
  [/x/g, 'ks'],
  [/(^|[^ctpk])h/g, '$1i'],
  [/([tpk])h/g, '$1i'],
  [/nd/g, 'nt'],
  [/([ae])f/g, '$1v'],
  [/([^oae])u/g, '$1ou'],
  [/8/g, 'th'],
  [/^t(?=omat)/g, 'nt'],
  [/^τ(?=οματ)/g, 'ντ'],
];
const SOUNDED_ENDINGS = ['a', 'e', 'i', 'o', 'u', 'as', 'es', 'os', 'us', 'ia'];
/** "Κεφτές", "κεφτέ" and "κεφτέδες" share it, and "λεμονάδες" and "λεμόνι" do not. */
const STEM_BEFORE_DES = /^(.+?[ae])(?:s|des)?$/;
const SHORTEST_STEM = 3;
const ACCENT = '\u0301';

/** "Γιαουρτάκι", "καφεδάκι", "μπυρίτσα" */
const DIMINUTIVE = /(ed|ul)?(aki|akia|itsa|itses)$/;

export interface Word {
  /** As the search folds it. A mark stays itself. */
  text: string;
  isGreek: boolean;
  /** How it may sound, if it is Greek in either alphabet. */
  sounds: string[];
  stems: string[];
  /** Where the accent stands, or -1 if none is written. */
  accent: number;
}

function soundsOf(text: string): string[] {
  const readings = [text];
  for (const [spelling, letters] of OTHER_READINGS) {
    readings.push(...readings.flatMap((each) => (each.match(spelling) ? each.replace(spelling, letters) : [])));
  }
  return unique(readings.map(phoneticKey));
}

function stemsOf(sound: string): string[] {
  return SOUNDED_ENDINGS.filter((ending) => sound.endsWith(ending))
    .map((ending) => sound.slice(0, -ending.length))
    .concat(STEM_BEFORE_DES.exec(sound)?.[1] ?? [])
    .filter((stem) => stem.length >= SHORTEST_STEM);
}

export function wordOf(written: string): Word {
  const text = foldSearchText(written) || written;
  const sounds = soundsOf(text);
  const accent = written.normalize('NFD').indexOf(ACCENT);
  return { text, isGreek: hasGreekLetter(text), sounds, stems: sounds.flatMap(stemsOf), accent };
}

/** Whether it is the listed word in any spelling. Only Greek goes by its sound: "bear" is no beer. */
export function isSpelling(typed: Word, listed: Word): boolean {
  return listed.isGreek ? typed.sounds.some((sound) => listed.sounds.includes(sound)) : typed.text === listed.text;
}

/** Whether it is the listed word in any spelling, number or case. */
export function isFormOf(typed: Word, listed: Word): boolean {
  if (!listed.isGreek) return englishStem(typed.text) === englishStem(listed.text);
  return isSpelling(typed, listed) || typed.stems.some((stem) => listed.stems.includes(stem));
}

/** Whether it is such a form with the accent in the same place: "τσίπουρα" are no "τσιπούρα". */
export function isAccentedFormOf(typed: Word, listed: Word): boolean {
  const isAccented = typed.accent >= 0 && listed.accent >= 0;
  return isFormOf(typed, listed) && (!isAccented || typed.accent === listed.accent);
}

/** "Αυγά" of "αυγό", and "μπύρες" of "μπύρα". An accusative is none: "κιμά". */
export function isPluralOf(typed: Word, listed: Word): boolean {
  if (!isFormOf(typed, listed) || isSpelling(typed, listed)) return false;
  if (!listed.isGreek) return typed.text.endsWith('s');
  const isMany = listed.sounds[0]?.endsWith('s') ? /des$/ : /(es|a)$/;
  return typed.sounds.some((sound) => isMany.test(sound));
}

/** Stands for the word that it is a diminutive of, in any form. */
export function undiminished(word: Word): Word {
  const stems = word.sounds.filter((sound) => DIMINUTIVE.test(sound)).map((sound) => sound.replace(DIMINUTIVE, ''));
  return { ...word, sounds: stems, stems };
}

/** Finds a word's row in a table, by its letters or else by its sound. */
export function lookupIn<Value>(rows: readonly (readonly [Value, string])[]): (word: Word) => Value | undefined {
  const entries = rows.flatMap(([value, words]) => words.split(' ').map((word) => ({ value, listed: wordOf(word) })));
  const byText = new Map(entries.map(({ value, listed }) => [listed.text, value]));
  const bySound = new Map(entries.flatMap(({ value, listed }) => (listed.isGreek ? [[listed.sounds[0], value]] : [])));
  return ({ text, sounds }) => byText.get(text) ?? bySound.get(sounds.find((sound) => bySound.has(sound)));
}
