/*
 * Scores foods against a typed query by brute force. readFoods turns the texts of each food into
 * words in several spellings; scanFoods then tries the readings of the query in turn, and findIn
 * builds one finder per query word and runs it over the foods. The finds, one row per food in the
 * order of the query's words, go to scoreFound, which adds up the points and drops foods with no
 * hit or a negative score.
 */
import { unique } from '@/lib/values/lists';
import { memoize, memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../../food';
import { foldedWords } from '../fold';
import { editBudget, editDistance } from '../fuzzy/editDistance';
import { editsTo, swapsOf } from '../fuzzy/editsTo';
import { type PreparedQuery, prepareQuery } from '../ranking/preparedQuery';
import type { ScoredFood } from '../ranking/score';
import { searchForms } from '../spelling/forms';
import { stemOfDiminutive } from '../spelling/inflection';
import { latinText } from '../spelling/latin';
import { phoneticKey } from '../spelling/phonetic';
import { hasStem, type QueryWord } from '../spelling/words';
import { JOINING_WORDS } from '../tables/joiningWords';

// The ranking rules once more, without an index: every word of every food is tried against the query. The search has to
// agree with this, and the benchmark measures itself against it.

/** A word in all its spellings, the folded one first. */
type Spelt = readonly string[];
type Text = readonly Spelt[];

interface ReadFood {
  food: Food;
  names: Text[];
  aliases: Text[];
  tags: Text[];
}

/**
 * While the memo holds a word, equal words share one array. The memos in finderOf go by identity,
 * so a fresh array for each food would make them work out the same word again and again.
 */
const spell = memoize((word): Spelt => unique([word, latinText(word), phoneticKey(word)]));

function read(text: string | null): Text[] {
  const words = foldedWords(text ?? '').map(spell);
  return words.length > 0 ? [words] : [];
}

export function readFoods(foods: readonly Food[]): ReadFood[] {
  return foods.map((food) => {
    const names = [food.nameEn, food.nameEl].flatMap(read);
    const isName = (text: Text) => names.some((name) => name.join() === text.join());
    const aliases = food.aliases.flatMap(read).filter((alias) => !isName(alias));
    return { food, names, aliases, tags: food.cuisineTags.flatMap(read) };
  });
}

const starts = (word: Spelt, part: string) => word.some((spelling) => spelling.startsWith(part));
const ends = (word: Spelt, part: string) => word.some((spelling) => spelling.endsWith(part));
const holds = (word: Spelt, part: string) => word.some((spelling) => spelling.includes(part));

/** 0 nowhere, 1 inside a word, 2 from a word's start, 3 from the text's, 4 as whole words, 5 as its first ones, 6 as all. */
function placeOf(phrase: string, text: Text): number {
  // The phrase is laid against each run of as many words, and the best place wins. "feta cheese"
  // gives 6 in "feta cheese", 5 in "feta cheese light" and 4 in "greek feta cheese"; "feta chee"
  // gives 3 in the first, as its last word may break off.
  const parts = phrase.split(' ');
  const places = text.map((_, start) => {
    const words = text.slice(start, start + parts.length);
    if (words.length < parts.length) return 0;
    const [first = [], last = []] = [words[0], words.at(-1)];
    const [opening = '', ending = ''] = [parts[0], parts.at(-1)];
    if (words.every((word, index) => word.includes(parts[index] ?? ''))) {
      return start > 0 ? 4 : text.length > parts.length ? 5 : 6;
    }
    if (!words.slice(1, -1).every((word, index) => word.includes(parts[index + 1] ?? ''))) return 0;
    const isOne = parts.length === 1;
    if (isOne ? starts(first, opening) : first.includes(opening) && starts(last, ending)) return start > 0 ? 2 : 3;
    return (isOne ? holds(first, opening) : ends(first, opening) && starts(last, ending)) ? 1 : 0;
  });
  return Math.max(0, ...places);
}

function editsToSlip(word: Spelt, typed: string): number | null {
  if (swapsOf(typed).some((swapped) => starts(word, swapped))) return 1;
  const edits = word.flatMap((spelling) => editsTo(spelling, typed) ?? []);
  return edits.length > 0 ? Math.min(...edits) : null;
}

/**
 * The edits to two neighbouring words of a name written together, when the typed word goes on after the first. A known
 * word is allowed none.
 */
function editsToJoined({ names }: ReadFood, { text: typed, forms }: QueryWord, isKnown: boolean): number | null {
  const isJoinable = ([folded = '']: Spelt) => folded.length >= 3 && !/\d/.test(folded);
  const opens = (spelling: string) => {
    const budget = isKnown ? 0 : editBudget(spelling);
    if (spelling.length >= typed.length) return false;
    return budget > 0 ? editDistance(spelling, typed, budget, true) <= budget : typed.startsWith(spelling);
  };
  if (typed.length < 6) return null;
  const pairs = names.flatMap((name) => name.slice(1).map((second, index) => [name[index] ?? [], second] as const));
  const edits = pairs
    .filter(([first, second]) => isJoinable(first) && isJoinable(second) && first.some(opens))
    .flatMap(([first, second]) => first.flatMap((start) => second.map((end) => start + end)))
    .flatMap((joined) => {
      if (forms.some((form) => joined.startsWith(form))) return 0;
      return isKnown ? [] : (editsTo(joined, typed) ?? []);
    });
  return edits.length > 0 ? Math.min(...edits) : null;
}

/** How one word of the query is found in a food. */
interface Found {
  /**
   * A number is a slip: its edits, plus 2 when it isn't found in a single word of a name, so one
   * edit in a tag costs 3. Null means not found, and the two strings count as exact hits.
   */
  cost: 'exact' | 'joined' | number | null;
  /** Whether it stands for a word, be it only for its start. */
  means(word: Spelt): boolean;
  /** Whether it stands in full for a word. */
  says(word: Spelt): boolean;
}

function finderOf(word: QueryWord, joinedForms: readonly string[], knownWords: readonly Spelt[]) {
  const { text: typed, forms, stem, otherNumber } = word;
  const hasForm = (stemmed: string | null) => (held: Spelt) =>
    stemmed !== null && held.some((spelling) => hasStem(spelling, stemmed));
  const holdsExactly = (held: Spelt) =>
    [...forms, ...joinedForms].some((form) => starts(held, form)) ||
    hasForm(stem)(held) ||
    otherNumber.some((other) => held.includes(other));
  // A word that some food holds exactly is not read as a diminutive, since hasForm(null) fits
  // nothing, and two joined name words must then match it without an edit.
  const isKnown = knownWords.some(holdsExactly);
  const isDiminutive = hasForm(isKnown ? null : stemOfDiminutive(phoneticKey(typed)));

  const isExact = memoizeByIdentity((held: Spelt) => holdsExactly(held) || isDiminutive(held));
  const slipsTo = memoizeByIdentity((held: Spelt) => editsToSlip(held, typed) ?? Number.POSITIVE_INFINITY);
  const says = memoizeByIdentity(
    (held: Spelt) =>
      [...forms, ...swapsOf(typed)].some((form) => held.includes(form)) ||
      hasForm(stem)(held) ||
      isDiminutive(held) ||
      otherNumber.some((other) => held.includes(other)) ||
      held.some((spelling) => {
        // The edits must cover the whole word, not just its start. If a swapped form "feta" begins
        // "fetaki", the two letters left over exceed the one edit, so the typed word doesn't say
        // that one.
        const isSwapped = swapsOf(typed).some((swapped) => spelling.startsWith(swapped));
        const edits = isSwapped ? 1 : editsTo(spelling, typed);
        return edits !== null && editDistance(typed, spelling, edits) <= edits;
      }),
  );
  const means = (held: Spelt) => isExact(held) || Number.isFinite(slipsTo(held));
  const phrases = forms.filter((form) => form.includes(' '));

  return (food: ReadFood): Found => {
    const texts = [...food.names, ...food.aliases, ...food.tags];
    const holds = (text: Text) => text.some(isExact) || phrases.some((phrase) => placeOf(phrase, text) >= 2);
    if (texts.some(holds)) return { cost: 'exact', means, says };
    const joined = editsToJoined(food, word, isKnown);
    if (joined === 0) return { cost: 'joined', means, says };
    // Names are in both lists, and for them the first, without the 2, wins. Slips count only here,
    // once an exact or joined find has been ruled out in all texts.
    const cost = Math.min(
      ...food.names.flat().map(slipsTo),
      ...texts.flat().map((held) => slipsTo(held) + 2),
      joined === null ? Number.POSITIVE_INFINITY : joined + 2,
    );
    return { cost: Number.isFinite(cost) ? cost : null, means, says };
  };
}

function phraseValue({ names, aliases, tags }: ReadFood, phrase: string): number {
  // The seven values are indexed by placeOf's 0 to 6. A query that is all of an alias (96) beats
  // the same query as the first words of a longer name (90), but not a name that it fills (120).
  const value = (texts: readonly Text[], values: readonly number[]) =>
    Math.max(0, ...texts.map((text) => values[placeOf(phrase, text)] ?? 0));
  return Math.max(
    value(names, [0, 36, 50, 60, 70, 90, 120]),
    value(aliases, [0, 36, 44, 44, 64, 64, 96]),
    value(tags, [0, 36, 36, 36, 36, 36, 36]),
  );
}

function stemValue({ names }: ReadFood, stem: string | null): number {
  const isStemmed = (word: Spelt) => stem !== null && word.some((spelling) => hasStem(spelling, stem));
  if (names.some(([first]) => first && isStemmed(first))) return 62;
  return names.some((name) => name.some(isStemmed)) ? 58 : 0;
}

function namingValue({ names, aliases }: ReadFood, found: readonly Found[], hits: number): number {
  // Joining words needn't be said. The count is of query words that say something in the text, so
  // it reaches found.length only if none is left over: "cold milk" against the name "Milk" gives 1
  // of 2 and ends at 64, while "milk" alone gets 100.
  const said = (text: Text) => {
    const naming = text.filter(([folded = '']) => !JOINING_WORDS.has(folded));
    const isSaid = naming.every((word) => found.some(({ says }) => says(word)));
    return isSaid ? found.filter(({ says }) => text.some(says)).length : 0;
  };
  const [ofName, ofAlias] = [names, aliases].map((texts) => Math.max(0, ...texts.map(said)));
  if (ofName === found.length) return 100;
  if (ofAlias === found.length) return 84;
  const isCalledElse = hits < found.length && Math.min(...names.map((name) => name.length)) > hits + 1;
  return (ofName || ofAlias) && !isCalledElse ? 64 : 0;
}

function isOfItself({ names, aliases, tags }: ReadFood, found: readonly Found[]): boolean {
  const joins = ([folded = '']: Spelt) => JOINING_WORDS.has(folded);
  // "Cake with milk" is opened by "Cake" alone, so "milk" is not of itself there. The undefined
  // end keeps a name without a joining word whole; an alias or tag with one is left out entirely.
  const openings = names.map((name) => name.slice(0, name.some(joins) ? name.findIndex(joins) : undefined));
  const words = [...openings, ...[...aliases, ...tags].filter((text) => !text.some(joins))].flat();
  return found.every(({ means }) => words.some(means));
}

/**
 * Kept per array, so the list must not change after its first scan: words added later would stay
 * unknown.
 */
const wordsOfAll = memoizeByIdentity((foods: readonly ReadFood[]) =>
  unique(foods.flatMap(({ names, aliases, tags }) => [...names, ...aliases, ...tags].flat())),
);

const isExact = ({ cost }: Found) => cost === 'exact' || cost === 'joined';

function scoreFound(foods: readonly ReadFood[], query: PreparedQuery, foundIn: readonly Found[][]): ScoredFood[] {
  const forms = query.tokens.flatMap((token) => token.forms);

  return foods.flatMap((read, index) => {
    const found = foundIn[index] ?? [];
    const exactHits = found.filter(isExact).length;
    const slips = found.flatMap(({ cost }) => (typeof cost === 'number' ? cost : []));
    const hits = exactHits + slips.length;
    if (hits === 0) return [];

    const { food, names } = read;
    const spelt = Math.max(0, ...query.otherSpellings.map((spelling) => phraseValue(read, spelling)));
    const joined = found.length === 1 && found[0]?.cost === 'joined' ? 36 : 0;
    // The first value that isn't 0 is taken, in this order. Another spelling gives 30 less than
    // the typed one would, but at least 36: 120 becomes 90, and 50 becomes 36. All of this counts
    // only where the query as typed has no place in the food.
    const loose = stemValue(read, query.stem) || (spelt && Math.max(36, spelt - 30)) || joined;
    const phrase = phraseValue(read, query.fold) || loose;
    const base = Math.max(phrase || 22 * hits, namingValue(read, found, hits));

    // Each missing word costs 18, and a query of several words found in full gains 24. Two of
    // three words, without a phrase or a name said, give 44 - 18 = 26.
    let score = base + (hits < found.length ? -18 * (found.length - hits) : found.length > 1 ? 24 : 0);
    if (food.dataType === 'branded') score += 4;
    if (food.cuisineTags.includes('supermarket')) score += 2;
    if (food.source === 'greek_catalog') score += 4;
    if (food.source === 'off') score += 3;
    score -= Math.min(8, Math.max(0, Math.min(...names.map((name) => name.length)) - found.length));
    for (const cost of slips) score -= [0, 14, 22, 30, 38][cost] ?? 0;
    if (phrase > 0 && names.some((name) => placeOf(query.fold, name) >= 2)) score += 10;
    if (names.some((name) => forms.some((form) => placeOf(form, name) >= 1))) score += 12;
    if (score < 0) return [];

    // A single word of up to three characters gets a closeness above 0 only from a base of 84 on.
    // Otherwise there is one step for each limit reached, so a base of 90 gives 2.
    const isShort = found.length === 1 && query.fold.length <= 3 && base < 84;
    const closeness = isShort ? 0 : [64, 84, 96, 120].filter((least) => base >= least).length;
    const edits = slips.reduce((sum, cost) => sum + (cost > 2 ? cost - 2 : cost), 0);
    const ofItself = isOfItself(read, found.slice(0, query.subjectTokens));
    return { food, tokens: found.length, hits, exactHits, edits, closeness, ofItself, score };
  });
}

/** The query as typed, and then a single word as two: each known word with the beginning of another that it may join. */
function* readingsOf(foods: readonly ReadFood[], text: string): Iterable<PreparedQuery> {
  const typed = prepareQuery(text);
  yield typed;
  const isKnown = (part: string, fits: (word: Spelt, form: string) => boolean) =>
    searchForms(part).some((form) => wordsOfAll(foods).some((word) => fits(word, form)));
  // Both parts keep at least three characters, so eight letters are parted after the third, fourth
  // and fifth. The readings are made on demand: none of this runs if the typed one already holds.
  for (let at = 3; at <= typed.fold.length - 3 && !typed.fold.includes(' '); at++) {
    const [first, second] = [typed.fold.slice(0, at), typed.fold.slice(at)];
    const isParted = isKnown(first, (word, form) => word.includes(form)) && isKnown(second, starts);
    if (isParted) yield prepareQuery(`${first} ${second}`);
  }
}

function findIn(foods: readonly ReadFood[], query: PreparedQuery): Found[][] {
  const knownWords = wordsOfAll(foods);
  const finders = query.tokens.map((token) => finderOf(token, query.joinedForms, knownWords));
  return foods.map((read) => finders.map((find) => find(read)));
}

/** The foods that answer the query, in their given order. It is read in the first way in which some food holds all of it. */
export function scanFoods(foods: readonly ReadFood[], text: string): ScoredFood[] {
  // Without tokens every() holds at once, and scoreFound then drops each food for lack of hits. If
  // no reading fits exactly, only the words as typed are scored, slips included.
  for (const query of readingsOf(foods, text)) {
    const foundIn = findIn(foods, query);
    if (foundIn.some((found) => found.every(isExact))) return scoreFound(foods, query, foundIn);
  }
  const typed = prepareQuery(text);
  return scoreFound(foods, typed, findIn(foods, typed));
}
