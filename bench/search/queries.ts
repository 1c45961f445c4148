import type { Food } from '@/lib/catalog/food';
import { foldSearchText, hasGreekLetter, wordsOf } from '@/lib/catalog/search/fold';
import type { Random } from '../support/random';

export interface Query {
  text: string;
  intended: Food;
}

/** Types a query from the words of a name; null when the name doesn't lend itself to this kind of query. */
export type Typist = (words: string[], random: Random) => string | null;

const SHORTEST_MISTYPED_WORD = 4;
const ALPHABETS = { greek: 'αβγδεζηθικλμνξοπρστυφχψω', latin: 'abcdefghijklmnopqrstuvwxyz' };

// How people spell Greek in Latin letters, kept apart from the search's own tables. Where habits differ, one is drawn.
const GREEKLISH = new Map(
  [
    'ου:ou αυ:av,af,au ευ:ev,ef,eu αι:ai,e ει:ei,i οι:oi,i μπ:mp,b ντ:nt,d γκ:gk,g γγ:gg,ng',
    'α:a β:v,b γ:g δ:d ε:e ζ:z η:i,h θ:th ι:i κ:k λ:l μ:m ν:n ξ:x,ks ο:o π:p ρ:r σ:s τ:t υ:y,i,u φ:f χ:ch,h,x ψ:ps ω:o,w',
  ]
    .flatMap((line) => line.split(' '))
    .map((entry) => {
      const [greek = '', spellings = ''] = entry.split(':');
      return [greek, spellings.split(',')];
    }),
);
const GREEK_SPELLING = new RegExp([...GREEKLISH.keys()].join('|'), 'g');

/** A letter wrong, missing, too many, or swapped with the next. */
function mistype(word: string, random: Random): string {
  const at = random.below(word.length - 1);
  const [before, letter, next, after] = [word.slice(0, at), word.charAt(at), word.charAt(at + 1), word.slice(at + 2)];
  const stray = random.pick(hasGreekLetter(word) ? ALPHABETS.greek : ALPHABETS.latin);
  const slips = [stray + next, next, letter + stray + next, next + letter].filter((slip) => slip !== letter + next);
  return before + random.pick(slips) + after;
}

export const TYPISTS = {
  prefix: (words, random) => random.pick(words).slice(0, 2 + random.below(5)),
  twoWords: (words, random) => {
    const at = random.below(words.length - 1);
    return words.length < 2 ? null : words.slice(at, at + 2).join(' ');
  },
  typo: (words, random) => {
    const mistyped = random.pick(words);
    if (mistyped.length < SHORTEST_MISTYPED_WORD) return null;
    return words.map((word) => (word === mistyped ? mistype(word, random) : word)).join(' ');
  },
  greeklish: (words, random) => {
    const name = words.join(' ');
    if (!hasGreekLetter(name)) return null;
    return name.replace(GREEK_SPELLING, (greek) => random.pick(GREEKLISH.get(greek) ?? []));
  },
} satisfies Record<string, Typist>;

/** Queries for foods drawn from each list in turn, by either of their names, without figures such as the pack size. */
export function generateQueries(typist: Typist, count: number, lists: Food[][], random: Random): Query[] {
  const queries: Query[] = [];
  while (queries.length < count) {
    const intended = random.pick(lists[queries.length % lists.length] ?? []);
    const name = random.pick([intended.nameEn, intended.nameEl ?? intended.nameEn]);
    const words = wordsOf(foldSearchText(name)).filter((word) => !/\d/.test(word));
    const text = typist(words, random);
    if (text) queries.push({ text, intended });
  }
  return queries;
}
