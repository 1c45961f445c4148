import { foldMarks } from '@/lib/values/text/foldMarks';

const WORD = /[\p{L}\p{N}]+/gu;

// Room for a plural ending, but not for "ham" to meet "hamburger".
const MIN_STEM_LENGTH = 3;
const MAX_ENDING_LENGTH = 2;

function nameWords(name: string): string[] {
  return foldMarks(name).replaceAll('ς', 'σ').match(WORD) ?? [];
}

function isStemOf(stem: string, word: string): boolean {
  return stem.length >= MIN_STEM_LENGTH && word.length - stem.length <= MAX_ENDING_LENGTH && word.startsWith(stem);
}

function wordsMatch(a: string, b: string): boolean {
  return a === b || isStemOf(a, b) || isStemOf(b, a);
}

export function namesEqual(a: string, b: string): boolean {
  return nameWords(a).join(' ') === nameWords(b).join(' ');
}

/** Whether every word of the shorter name is in the longer, as "bread" is in "village bread". */
export function namesRefer(a: string, b: string): boolean {
  const [wordsOfA, wordsOfB] = [nameWords(a), nameWords(b)];
  const [fewer, more] = wordsOfA.length <= wordsOfB.length ? [wordsOfA, wordsOfB] : [wordsOfB, wordsOfA];
  return fewer.length > 0 && fewer.every((word) => more.some((other) => wordsMatch(word, other)));
}
