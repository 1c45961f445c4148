/*
 * Checks the order in which matches are ranked, and how well a query fits a category. Matches are
 * built by hand, so that each sorting key can be set apart from the search that normally supplies
 * it. The comparer depends on the whole list it was made from, so the tests pass extra matches to
 * steer whether food goes first and how the chain tiers are cut.
 */
import { expect, test } from 'vitest';
import type { ScoredFood } from '@/lib/catalog/search/ranking/score';
import { aFood, aShelfRow } from '@/lib/catalog/testing/foods';
import { aisleFitOf } from './aisleFit';
import { type Match, rankShelf } from './rankShelf';

type Traits = Partial<Omit<Match, 'hit' | 'row'> & Omit<ScoredFood, 'food'>> & { nameEn?: string };

/**
 * Traits are spread into both the match and its hit, so a test can set a field of either in one
 * flat object. By default one word of two is held, which is the case where being called so counts
 * before the aisle fit.
 */
function aMatch({ nameEn = 'Same', ...traits }: Traits = {}): Match {
  const found = { tokens: 2, hits: 1, exactHits: 1, edits: 0, closeness: 1, ofItself: true, score: 70 };
  const plain = { exact: true, called: false, fit: 0, isFood: true, aisleSize: 0, chains: 7, quality: 50 };
  return { row: aShelfRow(), hit: { food: aFood({ nameEn }), ...found, ...traits }, ...plain, ...traits };
}

/**
 * With ten chains chosen, 6 of them reach the upper tier at 0.6 and 5 don't, while 7 and 8 share a
 * tier and differ only in number.
 */
const TEN_CHAINS = new Set('abcdefghij');

/** Each key with a better and a worse value, the weightiest first. */
const KEYS: [name: string, better: Traits, worse: Traits][] = [
  ['exactness', { exact: true }, { exact: false }],
  ['number of words', { hits: 2 }, { hits: 1 }],
  ['being food', { isFood: true }, { isFood: false }],
  ['being called so', { called: true }, { called: false }],
  ['aisle fit', { fit: 0.5 }, { fit: 0.25 }],
  ['closeness', { closeness: 2 }, { closeness: 1 }],
  ['being what is asked for', { ofItself: true }, { ofItself: false }],
  ['aisle size', { aisleSize: 9 }, { aisleSize: 8 }],
  ['chain tier', { chains: 6 }, { chains: 5 }],
  ['quality band', { quality: 60 }, { quality: 59 }],
  ['number of chains', { chains: 8 }, { chains: 7 }],
  ['quality', { quality: 55 }, { quality: 54 }],
  ['score', { score: 71 }, { score: 70 }],
  ['name', { nameEn: 'A' }, { nameEn: 'B' }],
];

test.each(KEYS)('%s outweighs every key after it', (name, better, worse) => {
  const later = KEYS.slice(KEYS.findIndex(([key]) => key === name) + 1);
  // The winner has the worse value of every later key and the loser the better one, so only the
  // key under test can decide for the winner.
  const winner = aMatch(Object.assign({}, ...later.map((key) => key[2]), better));
  const loser = aMatch(Object.assign({}, ...later.map((key) => key[1]), worse));
  // The three plain matches keep food in the majority. In the case of being food, the winner would
  // otherwise be outvoted by a loser that is no food.
  const compare = rankShelf([aMatch(), aMatch(), aMatch(), winner, loser], TEN_CHAINS);
  expect([Math.sign(compare(winner, loser)), Math.sign(compare(loser, winner))]).toEqual([-1, 1]);
});

test('where all words are held, the aisle that they name outweighs what a product is called', () => {
  // Both hold two words of two, so the early check of the name is skipped and the fit of 0.5
  // decides.
  const [filed, called] = [aMatch({ hits: 2, fit: 0.5 }), aMatch({ hits: 2, called: true })];
  expect(rankShelf([filed, called], null)(filed, called)).toBeLessThan(0);
});

test('food goes first only when most of the exact matches are food', () => {
  const [food, shampoo] = [aMatch(), aMatch({ isFood: false, chains: 8 })];
  const looseFood = aMatch({ exact: false });
  expect(rankShelf([food, shampoo, food], null)(food, shampoo)).toBeLessThan(0);
  // The loose match has no vote beside exact ones. One food in two is no majority, so the shampoo
  // wins with 8 chains against 7.
  expect(rankShelf([food, shampoo, looseFood], null)(food, shampoo)).toBeGreaterThan(0);

  // Dog food isn't what is asked for in itself, so it has no vote either, even at two to one.
  const dogFood = aMatch({ isFood: false, ofItself: false });
  expect(rankShelf([food, dogFood, dogFood], null)(food, dogFood)).toBeLessThan(0);
});

test('without a choice of chains, the tiers are shares of the most widely sold match', () => {
  // Without a choice, 2 of 3 chains is 0.67 and shares the top tier with 3 of 3, so quality
  // decides. Out of ten, 0.2 falls below the tier that 0.3 reaches.
  const [good, wide] = [aMatch({ chains: 2, quality: 90 }), aMatch({ chains: 3 })];
  expect(rankShelf([good, wide], null)(good, wide)).toBeLessThan(0);
  expect(rankShelf([good, wide], TEN_CHAINS)(good, wide)).toBeGreaterThan(0);
});

// "yogurt" names one word of two, and the last one, for 0.5. "greek" misses the last word and is
// halved to 0.25. "milk chocolate" names both words but ends on the wrong one, hence 0.5.
test.each([
  ['yogurt', { ce: 'Greek Yogurt' }, 0.5],
  ['greek', { ce: 'Greek Yogurt' }, 0.25],
  ['φρέσκο γάλα πλήρες', { c: 'Γάλα Φρέσκο' }, 1],
  ['πατάτα', { c: 'Πατάτες' }, 1],
  ['πατάτα', { c: 'Πατατάκια' }, 0],
  ['gala', { c: 'Γάλα Φρέσκο', ce: 'Fresh milk' }, 0.5],
  ['%', { c: 'Γάλα' }, 0],
  ['γάλα', {}, 0],
  ['egg', { ce: 'Eggs' }, 1],
  ['milk chocolate', { ce: 'Chocolate milk' }, 0.5],
  ['τυρί σε φέτες', { c: 'Φέτα' }, 0],
  ['a can of beer', { ce: 'Beer' }, 1],
])('"%s" fits %j by %d', (query, category, fit) => {
  expect(aisleFitOf(query)(aShelfRow(category))).toBe(fit);
});
