import { create } from 'zustand';
import type { UiLocale } from './locale';
import { FAMILIES } from './texts/families';

/** Turns `A | B` into `A & B`. */
type AllOf<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Every text of one language: fixed texts, functions that compose one, and maps of texts by code. */
export type StringTable = Readonly<AllOf<(typeof FAMILIES)[number]['en']>>;

/** The key of a fixed text, for a table that names its texts. */
export type TextKey = { [Key in keyof StringTable]: StringTable[Key] extends string ? Key : never }[keyof StringTable];

function tableOf(locale: UiLocale): StringTable {
  return Object.assign({}, ...FAMILIES.map((family) => family[locale]));
}

export const EN = tableOf('en');
export const EL = tableOf('el');

/** Changes when texts have been added, so that what is already on the screen can be drawn again. */
export const useTextsVersion = create(() => 0);

/** For the web app, which starts with only a few of the families. */
export function addTexts(families: typeof FAMILIES): void {
  for (const { en, el } of families) {
    Object.assign(EN, en);
    Object.assign(EL, el);
  }
  useTextsVersion.setState((version) => version + 1);
}

/** For code outside a screen; a screen calls `useT`. */
export function stringsFor(locale: unknown): StringTable {
  return locale === 'el' ? EL : EN;
}
