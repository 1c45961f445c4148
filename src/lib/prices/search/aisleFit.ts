import { foldSearchText, wordsOf } from '@/lib/catalog/search/fold';
import { otherNumberOf } from '@/lib/catalog/search/spelling/inflection';
import { foldSearchLatin, latinText } from '@/lib/catalog/search/spelling/latin';
import { foldQuery, greekStem, hasStem, subjectWords } from '@/lib/catalog/search/spelling/words';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { memoize } from '@/lib/values/memoize';

type WordTest = (word: string) => boolean;

/** An English category is named after its last word: "Greek Yogurt" is yogurt, and only happens to be Greek. */
const WITHOUT_HEAD_NOUN = 0.5;

function wordTestOf(token: string): WordTest {
  const stem = greekStem(token);
  const forms = [token, ...otherNumberOf(token)];
  return (word) => forms.includes(word) || (stem !== null && hasStem(word, stem));
}

function shareNamed(words: readonly string[], tokens: readonly WordTest[]): number {
  const hits = tokens.filter((names) => words.some(names)).length;
  return hits && hits / Math.max(hits, words.length);
}

/** How well the query names a row's category, from 0 to 1. Each category is worked out once. */
export function aisleFitOf(query: string): (row: ShelfRow) => number {
  const subject = subjectWords(foldQuery(query));
  const tokens = subject.map(wordTestOf);
  const latinTokens = subject.map(latinText).map(wordTestOf);

  const greekFit = memoize((category) =>
    Math.max(
      shareNamed(wordsOf(foldSearchText(category)), tokens),
      shareNamed(wordsOf(foldSearchLatin(category)), latinTokens),
    ),
  );
  const englishFit = memoize((category) => {
    const words = wordsOf(foldSearchText(category));
    const namesHeadNoun = shareNamed(words.slice(-1), tokens.slice(-1)) > 0;
    return shareNamed(words, tokens) * (namesHeadNoun ? 1 : WITHOUT_HEAD_NOUN);
  });

  return ({ c = '', ce = '' }) => Math.max(greekFit(c), englishFit(ce));
}
