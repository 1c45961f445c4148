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
  places(): Places;
}

/** Where the texts hold a word. */
interface Places {
  /** The numbers of the foods that hold it in a name, and of those that hold it elsewhere only. */
  inNames: number[];
  elsewhere: number[];
  /** The numbers of the words that come right after it in some name. */
  followers: Set<number>;
}

/** A spelling, with the words that have it. */
export interface WordEntry {
  spelling: string;
  words: Word[];
}

/**
 * Spellings are filed in a tree by their first letters, so that a look-up passes over whole branches. The first look-up
 * that comes by a branch divides it.
 */
interface Branch {
  branches: Map<number, Branch> | null;
  entries: WordEntry[];
}

// Few spellings share more letters than this, so deeper branches would only cost memory.
const TREE_DEPTH = 6;

// The vocabulary serves every list of foods, and only grows.
const root: Branch = { branches: null, entries: [] };
const entriesBySpelling = new Map<string, WordEntry>();
const words: Word[] = [];
const wordsByText = new Map<string, Word>();

function branchOf(branches: Map<number, Branch>, unit: number): Branch {
  const known = branches.get(unit);
  if (known) return known;
  const branch = { branches: null, entries: [] };
  branches.set(unit, branch);
  return branch;
}

/** Puts an entry into the branch, which stands `depth` letters from the root, or into one of its own. */
function fileIn(branch: Branch, depth: number, entry: WordEntry): void {
  if (!branch.branches || depth === Math.min(entry.spelling.length, TREE_DEPTH)) branch.entries.push(entry);
  else fileIn(branchOf(branch.branches, entry.spelling.charCodeAt(depth)), depth + 1, entry);
}

function branchesOf(branch: Branch, depth: number): ReadonlyMap<number, Branch> {
  if (branch.branches) return branch.branches;
  const { entries } = branch;
  branch.entries = [];
  branch.branches = new Map();
  for (const entry of entries) fileIn(branch, depth, entry);
  return branch.branches;
}

function file(word: Word, spelling: string): void {
  const known = entriesBySpelling.get(spelling);
  if (known) {
    known.words.push(word);
    return;
  }
  const entry = { spelling, words: [word] };
  fileIn(root, 0, entry);
  entriesBySpelling.set(spelling, entry);
}

function nowhere(): Places {
  return { inNames: [], elsewhere: [], followers: new Set() };
}

/** The places are read when they are first asked for, which those of most stored words never are. */
function addWord(spellings: readonly string[], readPlaces = nowhere): Word {
  const [folded = ''] = spellings;
  let places: Places | undefined;
  const word: Word = {
    number: words.length,
    spellings,
    joins: JOINING_WORDS.has(folded),
    places: () => (places ??= readPlaces()),
  };
  words.push(word);
  wordsByText.set(folded, word);
  for (const spelling of spellings) file(word, spelling);
  return word;
}

/** The record of a folded word. */
export function wordOf(folded: string): Word {
  return wordsByText.get(folded) ?? addWord(unique([folded, latinText(folded), phoneticKey(folded)]));
}

/** Adds the next words of a stored index, with their places as three lists in a row, each after its length. */
export function restoreWords(spellings: readonly (readonly string[])[], lists: ArrayLike<number>): void {
  function readPlaces(start: number): Places {
    let at = start;
    function nextList(): number[] {
      const list = new Array<number>(lists[at++] ?? 0);
      for (let index = 0; index < list.length; index++) list[index] = lists[at++] ?? 0;
      return list;
    }
    return { inNames: nextList(), elsewhere: nextList(), followers: new Set(nextList()) };
  }

  let next = 0;
  for (const spelt of spellings) {
    const start = next;
    addWord(spelt, () => readPlaces(start));
    for (let list = 0; list < 3; list++) next += 1 + (lists[next] ?? 0);
  }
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

/** Adds the entries of the branch and of all that grows from it. */
function gather(branch: Branch, found: WordEntry[]): void {
  for (const entry of branch.entries) found.push(entry);
  for (const next of branch.branches?.values() ?? []) gather(next, found);
}

/** The words with this very spelling. */
export function wordsSpelt(spelling: string): readonly Word[] {
  return entriesBySpelling.get(spelling)?.words ?? [];
}

export function entriesStartingWith(prefix: string): WordEntry[] {
  let branch: Branch | undefined = root;
  for (let depth = 0; branch && depth < Math.min(prefix.length, TREE_DEPTH); depth++) {
    branch = branchesOf(branch, depth).get(prefix.charCodeAt(depth));
  }
  const candidates: WordEntry[] = [];
  if (branch) gather(branch, candidates);
  return candidates.filter(({ spelling }) => spelling.startsWith(prefix));
}

/** The spellings of which some beginning may be near a typed word. */
export function entriesAround(query: string): WordEntry[] {
  const isNear = stepwiseDistance(query, editBudget(query));
  const found: WordEntry[] = [];
  function descend(branch: Branch, depth: number): void {
    if (depth === query.length) {
      gather(branch, found);
      return;
    }
    const branches = branchesOf(branch, depth);
    for (const entry of branch.entries) found.push(entry);
    for (const [unit, next] of branches) if (isNear(depth, unit)) descend(next, depth + 1);
  }
  descend(root, 0);
  return found;
}

/** The spellings that a typed word may be a slip of, with those around it at hand. */
export function entriesNear(query: string, around: readonly WordEntry[]): { entry: WordEntry; edits: number }[] {
  if (editBudget(query) === 0) return [];
  const near = swapsOf(query)
    .flatMap(entriesStartingWith)
    .map((entry) => ({ entry, edits: 1 }));
  for (const entry of around) {
    const edits = editsTo(entry.spelling, query);
    if (edits !== null) near.push({ entry, edits });
  }
  return near;
}

/** The words that a typed word may begin with, slips aside, when it goes on with another one. */
export function wordsOpening(query: string, around: readonly WordEntry[]): Word[] {
  return around.filter(({ spelling }) => opens(spelling, query)).flatMap(({ words }) => words);
}

function opens(spelling: string, query: string): boolean {
  const budget = editBudget(spelling);
  if (spelling.length >= query.length) return false;
  return budget > 0 ? editDistance(spelling, query, budget, true) <= budget : query.startsWith(spelling);
}
