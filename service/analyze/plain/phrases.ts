import { foldMarks } from '@/lib/values/text/foldMarks';
import { ANDS, ARTICLES, BREAKS, FILLERS, JOINS, NUMBERS, REFUSALS, UNITS, type Unit } from './tables/words';

/** A percentage, a figure or fraction, a word, or a mark that parts foods. "50g" is a figure and a word. */
const TOKEN = /\d+(?:[.,]\d+)?\s*%|\d+(?:[.,/]\d+)?|\p{L}+|[½,.;:!?+&\n]/gu;
const FIGURE = /^\d[\d.,/]*$/;
/** "50 γρ. φέτα" is one phrase. */
const ABBREVIATION_POINT = /(?<=[\d\s](?:gr|γρ|tbsp|tsp))\./g;

export interface Amount {
  count?: number;
  unit?: Unit;
}

/** The words between two joins or breaks, of which some may name a food. */
export interface Phrase extends Amount {
  words: string[];
  /** The word that joins it to the phrase before. */
  join?: string;
  refused: boolean;
}

function countOf(token: string): number | undefined {
  if (!FIGURE.test(token)) return NUMBERS.get(token);
  const [figure = 0, divisor = 1] = token.replace(',', '.').split('/').map(Number);
  return figure / divisor;
}

/** "Φέτα" is a slice in "μια φέτα ψωμί", and the cheese in "φέτα 50 γρ" and "φέτα Δωδώνη". */
function isUnit(token: string, tokens: string[]): boolean {
  if (token !== 'φετα') return UNITS.has(token);
  const place = tokens.indexOf(token);
  return countOf(tokens[place - 1] ?? '') !== undefined && place < tokens.length - 1;
}

function phraseOf([opener = '', ...rest]: string[]): Phrase {
  const phrase: Phrase = { words: [], join: JOINS.has(opener) ? opener : undefined, refused: REFUSALS.has(opener) };
  const tokens = rest.filter((token) => !FILLERS.has(token) && !ARTICLES.has(token));
  for (const token of tokens) {
    const count = countOf(token);
    if (count !== undefined) phrase.count ??= count;
    else if (!phrase.unit && isUnit(token, tokens)) phrase.unit = UNITS.get(token);
    else phrase.words.push(token);
  }
  if (rest.some((token) => ARTICLES.has(token))) phrase.count ??= 1;
  return phrase;
}

/** Each run of tokens begins with the one that parts it from the run before. */
function runsOf(description: string): string[][] {
  const runs = [['']];
  for (const token of foldMarks(description).replace(ABBREVIATION_POINT, ' ').match(TOKEN) ?? []) {
    if (JOINS.has(token) || REFUSALS.has(token) || BREAKS.has(token)) runs.push([]);
    runs.at(-1)?.push(token);
  }
  return runs;
}

export function phrasesOf(description: string): Phrase[] {
  const phrases: Phrase[] = [];
  for (const phrase of runsOf(description).map(phraseOf)) {
    const before = phrases.at(-1);
    // "Without milk and sugar" refuses both, but "without milk and two eggs" only the milk.
    if (before?.refused && ANDS.has(phrase.join ?? '') && !phrase.count) phrase.refused = true;
    if (phrase.words.length > 0) phrases.push(phrase);
    // "Feta, 50 g"
    else if (before && !before.count && phrase.unit) Object.assign(before, { count: phrase.count, unit: phrase.unit });
  }
  return phrases;
}
