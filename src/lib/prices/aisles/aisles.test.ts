/*
 * Checks how products are sorted into aisles and shelves, and how an aisle is then counted,
 * filtered and ordered. One small list of foods serves the index tests, and the same array is
 * passed each time because the index is cached by the list itself.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import type { Food } from '@/lib/catalog/food';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { aFood } from '@/lib/catalog/testing/foods';
import { placeOf } from './placeOf';
import { sectionFoods, sectionIndexSliced } from './sectionIndex';
import { SECTIONS } from './tables/sections';

/**
 * The Greek name doubles as the external id, so the products need different names.
 */
function aProduct(nameEl: string, fields: Partial<Food>): Food {
  return aFood({ externalId: nameEl, nameEl, dataType: 'branded', ...fields });
}

const FOODS = [
  aProduct('Φέτα 10', { kind: 'feta' }),
  aProduct('φετα 9', { kind: 'feta' }),
  aProduct('Ψυγείου γάλα', { kind: 'milk', nova: 1, fat100g: 1 }),
  aProduct('Δικό μου', { kind: 'eggs', source: 'user' }),
  aProduct('Σαπούνι', { nonFood: { section: 'care', shelf: 'Σαπούνια', shelfEn: 'Soap' } }),
  aProduct('Αφρός', { nonFood: { section: 'care', shelf: 'Ξύρισμα' } }),
  aProduct('Υγρό', { nonFood: { section: 'care', shelf: 'Σαπούνια', shelfEn: 'Hand wash' } }),
];

// Both sides are sorted, so a kind that is missing or sits on two shelves fails. The section names
// are compared unsorted and must also follow the order of the aisles.
test('every kind has one shelf, and every aisle and shelf a name', () => {
  const kinds = [...FOOD_PICTURE_KINDS].sort();
  expect(SECTIONS.flatMap((section) => [...section.kinds]).sort()).toEqual(kinds);
  expect(Object.keys(EN.shelfLabel).sort()).toEqual(kinds);
  expect(Object.keys(EN.sectionLabel)).toEqual(SECTIONS.map(({ id }) => id));
});

// The same kind lands in different places by data type: a packed moussaka is frozen food, while a
// cooked fish leaves the protein aisle for the plate shelf.
test.each([
  ['branded', 'moussaka', 'pantry', 'frozen'],
  ['ingredient', 'moussaka', 'dishes', 'moussaka'],
  ['dish', 'moussaka', 'dishes', 'moussaka'],
  ['dish', 'pastry', 'bakery', 'pastry'],
  ['dish', 'fish', 'dishes', 'plate'],
  ['branded', 'fish', 'protein', 'fish'],
] as const)('a %s food of the kind %s is in %s, on %s', (dataType, foodKind, section, kind) => {
  expect(placeOf(aFood({ dataType, kind: foodKind }))).toEqual({ section, kind });
});

test('the index counts the shelves that hold something, without the user’s own foods', async () => {
  const index = await sectionIndexSliced(FOODS);
  // The eggs are the user's own, so dairy gets no shelf for them. The care shelves come in the
  // order in which their first products appear.
  expect(Object.fromEntries(index.shelves)).toMatchObject({
    dairy: [
      { kind: 'milk', count: 1 },
      { kind: 'feta', count: 2 },
    ],
    care: [
      { kind: 'cat:Σαπούνια', count: 2 },
      { kind: 'cat:Ξύρισμα', count: 1 },
    ],
    pets: [],
  });
  // Two products share this shelf with different English names, and the first one's stays.
  expect(index.shelfNames.get('cat:Σαπούνια')).toEqual({ el: 'Σαπούνια', en: 'Soap' });
  expect(await sectionIndexSliced(FOODS)).toBe(index);
});

// The milk scores highest, and the two fetas tie and fall back to their names, where 9 goes before
// 10 and accents and case do not count.
test.each([
  [{}, ['Ψυγείου γάλα', 'φετα 9', 'Φέτα 10']],
  [{ sort: 'name' }, ['φετα 9', 'Φέτα 10', 'Ψυγείου γάλα']],
  [{ kinds: ['milk', 'eggs'] }, ['Ψυγείου γάλα']],
])('an aisle with %j lists %j', async (options, names) => {
  const foods = sectionFoods(await sectionIndexSliced(FOODS), 'dairy', options);
  expect(foods.map((food) => food.nameEl)).toEqual(names);
});
