/*
 * Pins how a food's names, nutrients and given fields settle the kind, group and processing level
 * under which it is scored. Made-up products test single rules, often in pairs that differ by one
 * word or one nutrient. Built-in supermarket foods then check that the rules hold on real entries,
 * and the avoided groups are checked on top of the resulting profile.
 */
import { expect, test } from 'vitest';
import type { Food } from '../food';
import type { PictureKind } from '../kinds/pictureKind';
import { compactMicros } from '../micros';
import { requireFood } from '../tables/seed';
import { SUPERMARKET_FOODS } from '../tables/supermarket/supermarketFoods';
import { aFood } from '../testing/foods';
import { foodAvoided, profileOf } from './profile';
import type { QualityGroup } from './records';

const sugar = (sugarsG: number) => ({ micros: compactMicros({ sugarsG }) });

/**
 * The default nutrients are low, so a case has to raise energy, sugar or fat to see them tip the
 * decision.
 */
function product(nameEn: string, fields: Partial<Food> = {}): Food {
  return aFood({ nameEn, dataType: 'branded', kcal100g: 60, protein100g: 1, fat100g: 1, ...fields });
}

// Nutrients can overrule a name: laces with 55 g of sugar are no fruit, and milk with 10 g is no
// plain milk, though evaporated milk may have as much. A given kind holds for the laces, but
// tomato juice given as `juice` still turns into `sauce`.
test.each<[string, Partial<Food>, PictureKind]>([
  ['Strawberries', sugar(5), 'fruit'],
  ['Strawberry flavour drops', {}, 'pack'],
  ['Strawberry laces', sugar(55), 'pack'],
  ['Strawberry laces', { kind: 'fruit', ...sugar(55) }, 'fruit'],
  ['Raisins', { kcal100g: 300, ...sugar(59) }, 'fruit'],
  ['Nectarine', {}, 'fruit'],
  ['Νεκταρίνι', {}, 'fruit'],
  ['Mango Nektar', {}, 'juice'],
  ['Tomato juice', { kind: 'juice' }, 'sauce'],
  ['Onion rings', { kcal100g: 400 }, 'pack'],
  ['Sugared almonds', { fat100g: 30, ...sugar(50) }, 'pack'],
  ['Milk', sugar(10), 'pack'],
  ['Evaporated milk', sugar(10), 'milk'],
  ['Lemon water', { kcal100g: 18 }, 'soda'],
])('%s with %j is scored as %s', (name, fields, kind) => {
  expect(profileOf(product(name, fields)).kind).toBe(kind);
});

// An undefined level is an expected result, not a gap in the table. Given fields don't always win:
// an unknown group and a level of 9 give way to `dish` and 3, and a yogurt given as 3 returns to 1
// unless it has 12 g of sugar. One added word can matter as much, as honey takes yogurt from 1 to
// 4.
test.each<[string, Partial<Food>, QualityGroup, number | undefined]>([
  ['Mythos lager', {}, 'alcohol', undefined],
  ['Mythos lager 0,0%', {}, 'other', undefined],
  ['Olio extra vergine d’oliva', { fat100g: 92, micros: compactMicros({ satFatG: 14 }) }, 'olive-oil', undefined],
  ['Ηλιέλαιο', {}, 'seed-oil', 2],
  ['Espresso', { kcal100g: 2 }, 'coffee-tea', 1],
  ['Latte', {}, 'other', 1],
  ['Ice tea', { kcal100g: 2 }, 'sweetened-drink', 1],
  ['Cola', { kcal100g: 1 }, 'sweetened-drink', 4],
  ['Orange juice', {}, 'sugary-drink', 4],
  ['Freshly squeezed orange juice', { group: 'fruit' }, 'other', 1],
  ['Πατάτες', {}, 'potato', 1],
  ['Sweet potato', {}, 'vegetables', 1],
  ['Tomato paste', {}, 'vegetables', 3],
  ['Tomato paste with basil', {}, 'other', 4],
  ['Dried figs', {}, 'dried-fruit', 1],
  ['Ταχίνι', {}, 'nuts', 4],
  ['Τόνος σε έξτρα παρθένο ελαιόλαδο', {}, 'fish', 3],
  ['Chicken sausages', {}, 'processed-meat', 1],
  ['Hamburg steak', {}, 'red-meat', 1],
  ['Oat flakes', sugar(1), 'whole-grain', 1],
  ['Oat flakes', sugar(20), 'whole-grain', undefined],
  ['Soup', { group: 'unheard-of', nova: 9 }, 'dish', 3],
  ['Γιαούρτι 2%', {}, 'other', 1],
  ['Γιαούρτι 2% με μέλι', {}, 'other', 4],
  ['Yogurt', { nova: 3 }, 'other', 1],
  ['Yogurt', { nova: 3, ...sugar(12) }, 'other', 3],
])('%s with %j is of the group %s, at processing level %s', (name, fields, group, nova) => {
  expect(profileOf(product(name, fields))).toMatchObject({ group, nova });
});

test.each([
  ['Papadopoulos Gemista biscuits', 'biscuits', 'other'],
  ['Ivi Soda with Lemon 6x330ml', 'soda', 'sugary-drink'],
])('the built-in %s is not taken for the food that it is named after', (name, kind, group) => {
  const food = SUPERMARKET_FOODS.find(({ nameEn }) => nameEn === name);
  // If the name is no longer in the table, `food` is undefined and the match fails, so a renamed
  // entry can't slip through.
  expect(food && profileOf(food)).toMatchObject({ kind, group, nova: 4 });
});

test('a food is avoided by the kind and group under which it is scored', () => {
  // The result follows the usual order of the groups, not the order in which they were asked for.
  expect(foodAvoided(product('Mythos lager'), ['alcohol', 'meat', 'gluten'])).toEqual(['gluten', 'alcohol']);
  // Milk is dairy as well, but only the groups asked for are reported.
  expect(foodAvoided(product('Milk'), ['lactose'])).toEqual(['lactose']);
  expect(foodAvoided(product('Milk'), [])).toEqual([]);
});

test.each([
  ['sm:lurpak-butter', 2, ['dairy']],
  ['sm:attiki-honey', 2, []],
  ['sm:dodoni-yogurt-cow-2', 1, ['dairy']],
])('the plain product %s is at level %i and falls under %j', (slug, nova, avoided) => {
  const food = requireFood(SUPERMARKET_FOODS, slug);
  // Only dairy is asked about, so the empty list for honey speaks for that group alone.
  expect([profileOf(food).nova, foodAvoided(food, ['dairy'])]).toEqual([nova, avoided]);
});
