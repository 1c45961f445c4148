import { THOUSANDS_MARK } from '../../outside/offSize';
import { ROLES, type Role } from './tables/words';
import { lookupIn, type Word, wordOf } from './words';

/** A percentage, a figure, a word, or any mark that may mean something. "50g" is a figure and a word. */
const TOKEN =
  /\d+(?:[.,]\d+)?\s*%|(?:\d+ )?\d+\/\d+|\d+(?:[.,]\d+)?|\p{L}(?:[\p{L}\p{M}'’]|8(?=\p{L}))*|[^\s()"'«»“”*•-]/gu;
const FIGURE = /^(?:(\d+) )?(\d+(?:[.,]\d+)?)(?:\/([1-9]\d*))?$/;
/** A thousand in Greek, but one in English. */
const GROUPED_FIGURE = /^[1-9]\d?[.,]\d{3}$/;

/** Short forms, written out. */
const REWRITES: [RegExp, string][] = [
  [/\n/g, ','],
  [THOUSANDS_MARK, ''],
  [/per ?cent|τοις εκατ[οό]|to?is ekato/g, '%'],
  // "One fifty grams" leaves out the hundred, but "two fifty gram bars" are two bars.
  [/\b(one|two|three) (?=\w+ty grams)/g, '$1 hundred '],
  // "Γύρω στα 100" sounds like a gyros.
  [/γ[υύ]ρω(?= στ)|g[yiu]r[wo](?= sta \d\d)/g, ''],
  // It sounds like an article.
  [/(^|\s)ή(?=\s)/g, '$1or'],
  // These change next to nothing.
  [/with (?:everything|ice)(?! cream|\p{L})|(?:με )?απ['’]? ?όλα|με (?:πάγο|παγάκια)/gu, ''],
  [/ ?½/g, ' 1/2'],
  [/ ?¼/g, ' 1/4'],
  [/(^|\P{L})[κk]\.?[σςs]\.?(?!\p{L})/gu, '$1 tbsp '],
  [/(^|\P{L})(?:κ\.?γ|k\.g)\.?(?!\p{L})/gu, '$1 tsp '],
  [/([\d\s](?:gr|γρ|tbsp|tsp))\./g, '$1 '],
];

export interface Token {
  word: Word;
  /** Absent for a word that may belong to a food's name. */
  role?: Role;
}

const listedRole = lookupIn(ROLES);

function tokenOf(written: string): Token {
  const word = wordOf(written);
  const [, whole = 0, figure, divisor = 1] = FIGURE.exec(written) ?? [];
  if (!figure || GROUPED_FIGURE.test(written)) return { word, role: listedRole(word) };
  return { word, role: { is: 'number', value: Number(whole) + Number(figure.replace(',', '.')) / Number(divisor) } };
}

export function tokensOf(text: string): Token[] {
  const written = REWRITES.reduce((rest, [short, full]) => rest.replace(short, full), text.toLowerCase());
  return (written.match(TOKEN) ?? []).map(tokenOf);
}
