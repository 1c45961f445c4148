/*
 * Pins which foods the search returns, in what order and how many, on the real Greek dishes and on
 * small made-up lists. There the external id tells a food's part, so a failure reads as a ranking.
 * A typed query is matched, ranked and cleared of copies, while an empty one leads to suggestions.
 */
import { expect, test } from 'vitest';
import type { Food } from '../food';
import { GREEK_CATALOG } from '../tables/greek/greekCatalog';
import { aFood } from '../testing/foods';
import { searchLocalFoods } from './searchLocalFoods';

const WHOLESOME: Partial<Food> = { kind: 'legumes', nova: 1 };
const TREAT: Partial<Food> = { kind: 'sweets', nova: 4, kcal100g: 520, carb100g: 60, fat100g: 30 };
const SOAP: Partial<Food> = { nonFood: { section: 'care', shelf: 'Σαπούνια' } };

function named(externalId: string, nameEn: string, fields: Partial<Food> = {}): Food {
  return aFood({ externalId, nameEn, ...fields });
}

/**
 * An entry for the diary map, keyed by the food's id. The day must be a single digit, since the
 * date already has a zero before it.
 */
function loggedOn(food: Food, day: number, count = 1) {
  return [food.id, { count, lastLoggedAt: `2025-03-0${day}T10:00:00.000Z` }] as const;
}

const idsOf = (foods: Food[]) => foods.map((food) => food.externalId);

test.each([
  ['ΜΟΥΣΑΚΑΣ', 'moussaka'],
  ['xoriatikh', 'horiatiki'],
  ['tzatzikki', 'tzatziki'],
  ['spanako pita', 'spanakopita'],
  ['greek salad', 'horiatiki'],
])('"%s" finds %s first among the Greek dishes', (query, slug) => {
  expect(searchLocalFoods(GREEK_CATALOG, query)[0]?.externalId).toBe(slug);
});

// The diary pulls against the expected order: the worst match was logged last, and the best was
// never logged and is given no chains.
test('how well a food matches goes before how often it was logged or is stocked', () => {
  const partial = named('one word', 'Honey', { chains: 9 });
  const misspelt = named('a slip', 'Thyne honey', { chains: 9 });
  const loose = named('both words', 'Honey with thyme', { chains: 9 });
  const exact = named('the name', 'Thyme honey');
  const logged = new Map([loggedOn(partial, 3), loggedOn(misspelt, 2), loggedOn(loose, 1)]);

  const found = searchLocalFoods([partial, misspelt, loose, exact], 'thyme honey', { logged });
  expect(idsOf(found)).toEqual(['the name', 'both words', 'a slip', 'one word']);
});

test('among equal matches: the diary, then the chains, the quality, the score and the name', () => {
  const latest = named('logged last', 'Mix a');
  const often = named('logged often', 'Mix b');
  const once = named('logged once', 'Mix c');
  // A later day beats five entries of the day before, and the count then parts the two foods of
  // one day. Seven chains lift a treat above a wholesome food at three, but six do not. "é" comes
  // before "F", so neither accent nor case decides.
  const inOrder = [
    latest,
    often,
    once,
    named('a treat at most chains', 'Mix d', { ...TREAT, chains: 7 }),
    named('wholesome at some chains', 'Mix e', { ...WHOLESOME, chains: 3 }),
    named('not food at some chains', 'Mix f', { ...SOAP, chains: 4 }),
    named('a treat at six chains', 'Mix g h', { ...TREAT, chains: 6 }),
    named('a treat at five chains', 'Mix i', { ...TREAT, chains: 5 }),
    named('a treat at no chain', 'Mix j', { ...TREAT, chains: 0 }),
    named('short name', 'Mix z', WHOLESOME),
    named('long name, first in the alphabet', 'Mix é k', WHOLESOME),
    named('long name, last in the alphabet', 'Mix F k', WHOLESOME),
  ];
  const logged = new Map([loggedOn(latest, 2), loggedOn(often, 1, 5), loggedOn(once, 1)]);

  expect(idsOf(searchLocalFoods([...inOrder].reverse(), 'mix', { logged }))).toEqual(idsOf(inOrder));
});

// The first food shares its folded English name with the best one, and the third its folded Greek
// name and nutrients. The 170 kcal give the fourth a key of its own, so it stays.
test('a food held twice shows once, as its better copy, and copies take no place within the limit', () => {
  const foods = [
    named('same English name and serving', 'FETA', { kcal100g: 260, source: 'usda' }),
    named('best', 'Feta', { nameEl: 'Φέτα', chains: 9 }),
    named('same Greek name and table', 'Feta cheese', { nameEl: 'φετα' }),
    named('another table', 'Feta light', { nameEl: 'Φέτα', kcal100g: 170 }),
  ];

  expect(idsOf(searchLocalFoods(foods, 'feta', { limit: 2 }))).toEqual(['best', 'another table']);
  expect(searchLocalFoods(foods, 'feta', { keepAlike: true })).toHaveLength(4);
});

test('with nothing typed, logged foods come first and the others by origin', () => {
  const eaten = aFood({ externalId: 'eaten', source: 'usda' });
  const foods = [
    aFood({ externalId: 'table', source: 'ciqual' }),
    aFood({ externalId: 'open', source: 'off' }),
    aFood({ externalId: 'dish b' }),
    aFood({ externalId: 'dish a' }),
    aFood({ externalId: 'loose', cuisineTags: ['supermarket'] }),
    aFood({ externalId: 'branded', dataType: 'branded' }),
    eaten,
  ];

  // This query folds to nothing, so no food is matched and suggestions are returned. The two
  // dishes share an origin and keep their given order, b before a.
  const found = searchLocalFoods(foods, ' ?', { logged: new Map([loggedOn(eaten, 1)]) });
  expect(idsOf(found)).toEqual(['eaten', 'branded', 'loose', 'dish b', 'dish a', 'open', 'table']);
});

// Both lengths are default limits, so they hold only while at least fifty distinct Greek dishes
// answer "greek".
test('twenty foods are suggested and fifty are found', () => {
  expect(searchLocalFoods(GREEK_CATALOG, '')).toHaveLength(20);
  expect(searchLocalFoods(GREEK_CATALOG, 'greek')).toHaveLength(50);
});
