import { unique } from '@/lib/values/lists';
import { latinText } from '../spelling/latin';
import { phoneticKey } from '../spelling/phonetic';
import { JOINING_WORDS } from '../tables/joiningWords';
import { editBudget, editDistance, stepwiseDistance } from './editDistance';
import { editsTo, swapsOf } from './editsTo';

/** A folded word that some food's texts hold. There is one record of each, so they are compared by identity. */
export interface Word {
  number: number;
  /** The distinct ones of the ways in which it is looked for: folded, in Latin letters and by its sound. */
  spellings: readonly string[];
  /** Only joins the words that name a food. */
  joins: boolean;
  /** The numbers of the foods that hold it in a name, and of those that hold it elsewhere only. */
  inNames: number[];
  elsewhere: number[];
  /** The words that come right after it in some name. */
  followers: Set<Word>;
}

/** A spelling, with the words that have it. */
export interface WordEntry {
  spelling: string;
  words: Word[];
}

/** Spellings are filed in a tree by their first letters, so that a look-up passes over whole branches. */
interface Branch {
  unit: number;
  branches: Branch[];
  entries: WordEntry[];
}

// Few spellings share more letters than this, so deeper branches would only cost memory.
const TREE_DEPTH = 6;

// The vocabulary serves every list of foods, and only grows.
const root: Branch = { unit: 0, branches: [], entries: [] };
const entriesBySpelling = new Map<string, WordEntry>();
const words: Word[] = [];
const wordsByText = new Map<string, Word>();

function branchFor(spelling: string): Branch {
  let branch = root;
  for (let index = 0; index < Math.min(spelling.length, TREE_DEPTH); index++) {
    const unit = spelling.charCodeAt(index);
    let next = branch.branches.find((candidate) => candidate.unit === unit);
    if (!next) {
      next = { unit, branches: [], entries: [] };
      branch.branches.push(next);
    }
    branch = next;
  }
  return branch;
}

function file(word: Word, spelling: string): void {
  const known = entriesBySpelling.get(spelling);
  if (known) {
    known.words.push(word);
    return;
  }
  const entry = { spelling, words: [word] };
  branchFor(spelling).entries.push(entry);
  entriesBySpelling.set(spelling, entry);
}

/** The record of a folded word. Whoever has stored its spellings can spare it the work. */
export function wordOf(folded: string, spellings?: readonly string[]): Word {
  const known = wordsByText.get(folded);
  if (known) return known;
  const word: Word = {
    number: words.length,
    spellings: spellings ?? unique([folded, latinText(folded), phoneticKey(folded)]),
    joins: JOINING_WORDS.has(folded),
    inNames: [],
    elsewhere: [],
    followers: new Set(),
  };
  words.push(word);
  wordsByText.set(folded, word);
  for (const spelling of word.spellings) file(word, spelling);
  return word;
}

/** Every word so far, by number. */
export function allWords(): readonly Word[] {
  return words;
}

/** Works out a whole number from 0 once for each word whose number it is asked about. */
export function memoizeByWord(compute: (word: Word) => number): (wordNumber: number) => number {
  // One more than the answer, because 0 stands for a word that nobody has asked about.
  const answers = new Uint32Array(words.length);
  return (wordNumber) => {
    const known = answers[wordNumber];
    if (known) return known - 1;
    const word = words[wordNumber];
    const answer = word ? compute(word) : 0;
    answers[wordNumber] = answer + 1;
    return answer;
  };
}

/** The entries along every path whose first `length` units are let through. */
function gather(length: number, letsThrough: (index: number, unit: number) => boolean): WordEntry[] {
  const found: WordEntry[] = [];
  function descend({ entries, branches }: Branch, index: number): void {
    for (const entry of entries) found.push(entry);
    for (const branch of branches) {
      if (index >= length || letsThrough(index, branch.unit)) descend(branch, index + 1);
    }
  }
  descend(root, 0);
  return found;
}

/** The words with this very spelling. */
export function wordsSpelt(spelling: string): readonly Word[] {
  return entriesBySpelling.get(spelling)?.words ?? [];
}

export function entriesStartingWith(prefix: string): WordEntry[] {
  const candidates = gather(prefix.length, (index, unit) => unit === prefix.charCodeAt(index));
  return candidates.filter(({ spelling }) => spelling.startsWith(prefix));
}

/** The spellings that a typed word may be a slip of. */
export function entriesNear(query: string): { entry: WordEntry; edits: number }[] {
  const budget = editBudget(query);
  if (budget === 0) return [];
  const near = swapsOf(query)
    .flatMap(entriesStartingWith)
    .map((entry) => ({ entry, edits: 1 }));
  for (const entry of gather(query.length, stepwiseDistance(query, budget))) {
    const edits = editsTo(entry.spelling, query);
    if (edits !== null) near.push({ entry, edits });
  }
  return near;
}

/** The words that a typed word may begin with, slips aside, when it goes on with another one. */
export function wordsOpening(query: string): Word[] {
  return gather(query.length, stepwiseDistance(query, editBudget(query)))
    .filter(({ spelling }) => opens(spelling, query))
    .flatMap(({ words }) => words);
}

function opens(spelling: string, query: string): boolean {
  const budget = editBudget(spelling);
  if (spelling.length >= query.length) return false;
  return budget > 0 ? editDistance(spelling, query, budget, true) <= budget : query.startsWith(spelling);
}
