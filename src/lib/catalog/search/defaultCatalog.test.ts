/*
 * Runs searches against the built-in catalog plus one shelf product, to pin down which food comes
 * first and which ones stay out. The catalog is built once, when the module loads, and the tests
 * share it.
 */
import { expect, test } from 'vitest';
import { buildCatalog } from '../load/buildCatalog';
import { aShelfRow } from '../testing/foods';
import { searchLocalFoods } from './searchLocalFoods';

const products = [aShelfRow({ id: 'rice', n: 'Ρύζι', e: 'Rice', t: [350, 7, 77, 1] })];
const { foods } = await buildCatalog({ version: '2025-03-14', products, sample: true });

/**
 * Gives external ids in the order of the results, with no logged foods to influence it.
 */
const found = (query: string) => searchLocalFoods(foods, query).map((food) => food.externalId);

// The queries cover typing slips, missing accents, Greek typed in Latin letters, words run
// together and inflected forms. Some pairs are close: "τσίπουρο" and "τσιπούρα" fold to words that
// differ only in the last letter, yet must lead to different foods.
test.each([
  ['mousaka', 'moussaka'],
  ['πιτόγυρο', 'gyros-pita'],
  ['stuffed eggplant', 'papoutsakia'],
  ['χωριάτικη σαλάτα', 'horiatiki'],
  ['τοστ με γαλοπούλα', 'cafe-toast-turkey'],
  ['lidl fresh mik', 'sm:lidl-milk-35'],
  ['banana', 'usda:173944'],
  ['kasseri', 'sm:kasseri'],
  ['strawberry', 'staple:strawberries-raw'],
  ['φράο', 'staple:strawberries-raw'],
  ['ntomates', 'ciqual:20061'],
  ['mlik', 'milk'],
  ['γάλα πλήρες', 'milk'],
  ['ground beef', 'staple:minced-beef-cooked'],
  ['βοδινό', 'usda:13398'],
  ['giaourti', 'usda:01116'],
  ['τσίπουρο', 'usda:14037-tsipouro'],
  ['τσιπούρα', 'grilled-seabream'],
  ['a cup of tea', 'cafe-tea'],
  ['100 γρ ρύζι', 'usda:168878'],
  ['attiki honey', 'sm:attiki-honey'],
  ['xwriatikh', 'horiatiki'],
  ['3idi', 'usda:02068'],
  ['μπυρίτσα', 'usda:14003'],
  ['boiledegg', 'sm:egg-supermarket'],
  ['black chocolate', 'usda:19904'],
  ['γλυκιά πατάτα', 'staple:sweet-potato-baked'],
  ['ελιά', 'olives'],
  ['τσαγιού', 'cafe-tea'],
  ['λουκουμάς', 'loukoumades'],
  ['λεμονάδες', 'usda:14144'],
  ['minced meat', 'staple:minced-beef-cooked'],
])('"%s" finds %s first', (query, externalId) => {
  // Only the first result is fixed; the order of those after it may change.
  expect(found(query)[0]).toBe(externalId);
});

test('a joining word brings in no food of its own', () => {
  // Both sides are sorted because only the set of foods has to agree, not their ranking.
  expect(found('κοτόπουλο με ρύζι').sort()).toEqual(found('κοτόπουλο ρύζι').sort());
});

test('a made-up product follows every real food that matches as many words, and goes before the rest', () => {
  // The shelf row "rice" appears in the results as "pk:rice".
  expect(found('rice').at(-1)).toBe('pk:rice');
  expect(found('supermarket rice').indexOf('pk:rice')).toBeLessThan(found('supermarket rice').indexOf('usda:168878'));
});

test('a topping that is alike another food does not show, even when it was logged', () => {
  const toppings = foods.filter(({ externalId }) => externalId === 'crepe-banana');
  // The log is keyed by the food's `id`, not its external id. Nine entries give the topping a
  // history, and it must still stay hidden.
  const logged = new Map(toppings.map(({ id }) => [id, { count: 9, lastLoggedAt: '2025-03-14T10:00:00.000Z' }]));
  expect(searchLocalFoods(foods, 'banana', { logged })).not.toContain(toppings[0]);
});

test.each(['graviera', 'manouri', 'anthotyro'])('%s shows once', (slug) => {
  // The ending is compared so that ids with different source prefixes count as the same cheese;
  // two of them would fail the test.
  expect(found(slug).filter((externalId) => externalId.endsWith(slug))).toHaveLength(1);
});
