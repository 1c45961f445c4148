import { editBudget, stepwiseDistance } from './editDistance';
import { editsTo, swapsOf } from './editsTo';

/** A word, with the numbers of the foods that hold it. */
export interface WordEntry {
  word: string;
  inNames: number[];
  elsewhere: number[];
}

/** Words are filed in a tree by their first letters, so that a look-up passes over whole branches. */
interface Branch {
  unit: number;
  branches: Branch[];
  entries: WordEntry[];
}

// Few words share more letters than this, so deeper branches would only cost memory.
const TREE_DEPTH = 6;

// The vocabulary serves every list of foods, and only grows.
const root: Branch = { unit: 0, branches: [], entries: [] };
const entriesByWord = new Map<string, WordEntry>();

function branchFor(word: string): Branch {
  let branch = root;
  for (let index = 0; index < Math.min(word.length, TREE_DEPTH); index++) {
    const unit = word.charCodeAt(index);
    let next = branch.branches.find((candidate) => candidate.unit === unit);
    if (!next) {
      next = { unit, branches: [], entries: [] };
      branch.branches = appended(branch.branches, next);
    }
    branch = next;
  }
  return branch;
}

/** Most of these lists never get a second item, and a first `push` would reserve room for many. */
function appended<Item>(list: Item[], item: Item): Item[] {
  if (list.length === 0) return [item];
  list.push(item);
  return list;
}

function entryOf(word: string): WordEntry {
  const known = entriesByWord.get(word);
  if (known) return known;
  const entry = { word, inNames: [], elsewhere: [] };
  const branch = branchFor(word);
  branch.entries = appended(branch.entries, entry);
  entriesByWord.set(word, entry);
  return entry;
}

export function addWords(foodNumber: number, nameWords: ReadonlySet<string>, allWords: ReadonlySet<string>): void {
  for (const word of allWords) {
    const entry = entryOf(word);
    const place = nameWords.has(word) ? 'inNames' : 'elsewhere';
    entry[place] = appended(entry[place], foodNumber);
  }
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

/** The word's entry, if it has one. */
export function entriesOf(word: string): WordEntry[] {
  const entry = entriesByWord.get(word);
  return entry ? [entry] : [];
}

export function wordsStartingWith(prefix: string): WordEntry[] {
  const candidates = gather(prefix.length, (index, unit) => unit === prefix.charCodeAt(index));
  return candidates.filter(({ word }) => word.startsWith(prefix));
}

/** The words that a typed word may be a misspelling of. */
export function wordsNear(query: string): { entry: WordEntry; edits: number }[] {
  const budget = editBudget(query);
  if (budget === 0) return [];
  const near = swapsOf(query)
    .flatMap(wordsStartingWith)
    .map((entry) => ({ entry, edits: 1 }));
  for (const entry of gather(query.length, stepwiseDistance(query, budget))) {
    const edits = editsTo(entry.word, query);
    if (edits !== null) near.push({ entry, edits });
  }
  return near;
}
