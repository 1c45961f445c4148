/*
 * Pins down the score a food gets for a request, from folded words through candidate lookup to the
 * adjustment for branded products. The scoring tests all go through `scoreOf`, so one changed
 * weight or word table can move several expected numbers.
 */
import { expect, test } from 'vitest';
import type { Food } from '@/lib/catalog/food';
import { aFood } from '@/lib/catalog/testing/foods';
import { aRequest } from '../../testing/answers';
import type { GroundingRequest } from '../request';
import { candidatesFor } from './matchIndex';
import { soughtBy } from './sought';
import { identityTokens, prepare } from './text';

/**
 * The food is found by identity, so it must be the very object in the list; one that is no
 * candidate counts as 0.
 */
function scoreOf(request: GroundingRequest, food: Food, foods = [food]): number {
  return candidatesFor(soughtBy(request), foods).find((candidate) => candidate.food === food)?.score ?? 0;
}

test('tokens leave out short fillers and short figures', () => {
  // `10` and `2g` go because they are two characters that start with a digit. `100` is long enough
  // to be a token, but its digits keep it out of the identity.
  const name = 'Τοστ με ΤΥΡΊ & ox, 2% 10 2g 100 gr';
  expect(prepare(name)).toEqual({ text: 'τοστ με τυρι ox 2 10 2g 100 gr', tokens: ['τοστ', 'τυρι', 'ox', '100'] });
  expect(identityTokens(name)).toEqual(['τοστ', 'τυρι', 'ox']);
});

// One word of three gives 0.55 + 0.45 / 3 = 0.7, times 0.85 for a one-word entry: 0.595. `salad`
// gets only 0.725 * 0.7 = 0.5075 by its words, so the 0.56 for standing inside the name wins.
test.each([
  ['the same text', 'greek  SALAD!', 'Greek salad', 1],
  ['the same words, capped', 'salad greek', 'Greek salad', 0.99],
  ['a name that is half the query', 'greek salad with feta', 'Greek salad', 0.94],
  ['a one-word name that is half the query', 'feta cheese', 'Feta', 0.94],
  ['a name that is less of it', 'large greek salad with feta', 'Greek salad', 0.92],
  ['one word of a long query', 'chicken souvlaki pita', 'Souvlaki', 0.595],
  ['one word inside a name', 'salad', 'Greek salad', 0.56],
  ['most of a name', 'galaktoboureko', 'Galaktoboureko pie', 0.9],
  ['a lone word that is no run of the name', 'a salad', 'Greek salad', 0.5075],
  ['some words of each', 'pork gyros', 'Gyros pita wrap', 0.55 / 3 + 0.45 / 2],
  ['letters inside a word', 'ham', 'Hamburger', 0],
])('%s: "%s" against "%s" scores %f', (_, query, nameEn, score) => {
  expect(scoreOf(aRequest(query), aFood({ nameEn }))).toBeCloseTo(score, 10);
});

// `to` leaves no tokens, so its 0.9 comes from containment alone.
test.each([
  ['snack', 4, 1],
  ['snack', 5, 0.99],
  ['fage', 1, 0.99],
  ['fage total', 1, 1],
  ['to', 5, 0.9],
])('the alias "%s" of %i foods scores %f', (alias, holders, score) => {
  // The upper-case repeat must not count as another holder, or four foods would already weaken the
  // alias.
  const food = aFood({ aliases: [alias, alias.toUpperCase()] });
  const others = Array.from({ length: holders - 1 }, (_, n) => aFood({ externalId: `other-${n}`, aliases: [alias] }));
  expect(scoreOf(aRequest(alias), food, [food, ...others])).toBe(score);
});

// In a pack, `oat` gets 0.56 + 0.1; 0.425 is below 0.5 and earns no bonus.
test.each<[string, Partial<GroundingRequest>, number]>([
  ['oat biscuits', {}, 0.55],
  ['oat biscuits', { offQueries: ['papadopoulos'] }, 1],
  ['oat biscuits', { servingContext: 'packaged' }, 1],
  ['oat', { servingContext: 'packaged' }, 0.66],
  ['oat milk drink', { servingContext: 'packaged' }, 0.425],
])('a product scores for "%s" with %j: %f', (query, fields, score) => {
  const product = aFood({ nameEn: 'Oat biscuits', dataType: 'branded' });
  expect(scoreOf(aRequest(query, fields), product)).toBeCloseTo(score, 10);
});

test("a pot of yogurt is never its topping, though a bowl's may be", () => {
  const banana = aFood({ nameEn: 'Banana', source: 'usda' });
  expect(scoreOf(aRequest('banana yogurt', { servingContext: 'packaged' }), banana)).toBe(0);
  expect(scoreOf(aRequest('banana yogurt'), banana)).toBe(0.94);
});
