/*
 * Pins which source wins when several offer a candidate, for packs and for other dishes. The
 * scores sit just either side of the thresholds and windows of the ladders, so a small change to
 * one of those constants shows up here.
 */
import { expect, test } from 'vitest';
import type { FoodDataType } from '@/lib/catalog/food';
import { aFood } from '@/lib/catalog/testing/foods';
import { aRequest, modelValues } from '../../testing/answers';
import { type Bests, generalLadder, MATCH_SOURCES, packagedLadder } from './ladders';

/** From scores in the order of the sources: the catalog, the open food database, CIQUAL, USDA. */
function bestsOf(scores: number[], dataType: FoodDataType = 'dish'): Bests {
  // Every source gets a food, with a score of 0 where none is given, and all of them share the one
  // dataType.
  return Object.fromEntries(
    MATCH_SOURCES.map((source, place) => [source, { food: aFood({ source, dataType }), score: scores[place] ?? 0 }]),
  );
}

// At 0.7 the open database still beats a branded 0.71, as 0.7 + 0.02 reaches it, but not 0.73.
// Once the label was read, 0.6 is too little and nothing else is tried. Without a label the
// fallbacks apply in their own order, so 0.55 wins over scores of 1.
test.each([
  [[0.71, 0.7], 'branded', false, 'off'],
  [[0.73, 0.7], 'branded', true, 'greek_catalog'],
  [[1, 0.6, 1, 1], 'dish', true, undefined],
  [[1, 0.55, 1, 1], 'dish', false, 'off'],
  [[1, 0.54, 0.7, 1], 'dish', false, 'ciqual'],
  [[0.78, 0.54, 0.69, 1], 'dish', false, 'greek_catalog'],
  [[0.77, 0.54, 0.69, 0.9], 'dish', false, 'usda'],
  [[0.61, 0.54, 0.69, 0.89], 'branded', false, undefined],
] as const)(
  'a pack with the scores %j (catalog: %s, label read: %s) takes %s',
  (scores, dataType, labelRead, source) => {
    const request = aRequest('Pack', labelRead ? modelValues(100, 0, 25, 0) : {});
    expect(packagedLadder(bestsOf([...scores], dataType), request)?.food.source).toBe(source);
  },
);

test.each([
  ['greek', [0.7, 0, 0.77], 'greek_catalog'],
  ['greek', [0.7, 0, 0.79], 'ciqual'],
  ['greek', [0.61, 0, 0, 0.62], 'usda'],
  ['other', [0.7, 0, 0.77], 'ciqual'],
  ['other', [0.8, 0, 0.81], 'greek_catalog'],
  ['greek', [0.89, 0.88], 'off'],
  ['greek', [0.91, 0.88], 'greek_catalog'],
  ['greek', [0.61, 0.61, 0.61, 0.61], undefined],
])('a %s dish with the scores %j takes %s', (cuisine, scores, source) => {
  expect(generalLadder(bestsOf(scores), aRequest('Dish', { cuisine }))?.food.source).toBe(source);
});
