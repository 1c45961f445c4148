import { expect, test } from 'vitest';
import { unique } from '@/lib/values/lists';
import { RAW_FOODS } from '../../prepare/rawFoods';
import { aFood } from '../../testing/foods';
import { wordsOf } from '../fold';
import { type FoodForms, foldedOf } from '../foodForms';
import { editsTo, swapsOf } from '../fuzzy/editsTo';
import { holdsWord, wordStartHit } from '../spelling/words';
import { hitsOf, matchWords, type TokenHits } from './hits';
import { type PreparedQuery, prepareQuery } from './preparedQuery';

function nearestWord(text: string, query: string): number | null {
  if (swapsOf(query).some((swapped) => wordStartHit(text, swapped))) return 1;
  const distances = wordsOf(text).flatMap((word) => editsTo(word, query) ?? []);
  return distances.length > 0 ? Math.min(...distances) : null;
}

/** What the index must agree with: every word of the query tried against every word of the food. */
function scannedHits({ blob, nameForms }: FoodForms, { tokens, joinedForms }: PreparedQuery): TokenHits | null {
  const joined = joinedForms.some((form) => wordStartHit(blob, form));
  const missed = joined ? [] : tokens.filter((token) => !holdsWord(blob, token));
  const hits = { exactHits: tokens.length - missed.length, fuzzyHits: 0, edits: 0, fuzzyPenalty: 0 };
  for (const { text } of missed) {
    const inNames = nearestWord(nameForms.join(' '), text);
    const edits = inNames ?? nearestWord(blob, text);
    if (edits === null) continue;
    hits.fuzzyHits++;
    hits.edits += edits;
    hits.fuzzyPenalty += 14 + 8 * (edits - 1) + (inNames === null ? 16 : 0);
  }
  return hits.exactHits + hits.fuzzyHits > 0 ? hits : null;
}

function waysToType(word: string, index: number): string[] {
  const at = index % word.length;
  const [before, after] = [word.slice(0, at), word.slice(at)];
  return [
    word,
    word.slice(0, at + 1),
    before + after.slice(1),
    `${before}${word[0]}${after}`.slice(0, 4 + (index % 5)),
    `${after.slice(0, 2)}${word}`,
    `${before} ${after}`,
    before + [...after.slice(0, 2)].reverse().join('') + after.slice(2),
  ];
}

test('the index finds exactly what a plain scan of every food finds', () => {
  const endless = 'ab'.repeat(40);
  const extras = ['Ice cream', 'Iced cream', 'Cold cuts', 'Ξηροί καρποί', endless].map((nameEn) => aFood({ nameEn }));
  const foods = [...RAW_FOODS.filter((_, index) => index % 6 === 0), ...extras].map(foldedOf);
  const words = unique(foods.flatMap(({ blob }) => wordsOf(blob))).filter((_, index) => index % 15 === 0);
  const queries = ['παγωτό', 'αλλαντικά', 'nuts', 'πατάτα λεμόνι fourno', `x${endless}`, ...words.flatMap(waysToType)];

  for (const query of queries.map(prepareQuery)) {
    const scanned = foods.map((food) => scannedHits(food, query));
    const matches = matchWords(query);
    expect(
      foods.map(({ number }) => hitsOf(number, matches)),
      query.fold,
    ).toEqual(scanned);
  }
});
