/*
 * Checks which plates are offered, in what order and at what weights, and which foods count as
 * drinks. `plates` runs the whole builder with 40 g of protein left and prints each plate with its
 * main first.
 */
import { expect, test } from 'vitest';
import type { Food } from '@/lib/catalog/food';
import { emptyMacros } from '@/lib/catalog/macros';
import { aFood } from '@/lib/catalog/testing/foods';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { buildCombos } from './buildCombos';
import { isDrink } from './isDrink';

function food(id: string, kcal100g: number, protein100g: number, typicalPlatedGrams: number | null): Food {
  return aFood({ id, kcal100g, protein100g, typicalPlatedGrams });
}

const CHICKEN = food('chicken', 165, 31, 150);
const YOGURT = food('yogurt', 70, 9, 200);
const RICE = food('rice', 130, 2.7, 180);
const POTATO = food('potato', 90, 2, 250);

function plates(kcal: number, foods: Food[], eaten: Food[] = []): string[] {
  // Each repeat in `eaten` becomes one more item of a single meal, and items are what the builder
  // counts.
  const history = [aMeal({ items: eaten.map(({ id }) => anItem({ foodId: id })) })];
  return buildCombos({ remaining: { ...emptyMacros(), kcal, proteinG: 40 }, foods, history }).map(({ items }) =>
    items.map((item) => `${item.grams} ${item.food.id}`).join(', '),
  );
}

// Only chicken and yogurt are rich enough to be mains, so two plates are the most there can be,
// below the default limit of three.
test('no main is offered twice, even if the list stays short', () => {
  expect(plates(600, [POTATO, YOGURT, RICE, CHICKEN], [CHICKEN, CHICKEN, RICE, RICE, RICE])).toEqual([
    '110 chicken, 90 rice',
    '150 yogurt, 130 potato',
  ]);
});

// The third plate repeats pasta and rice, but no earlier plate has pasta as its main.
test('a plate that shares a food with a better one only fills the list, after those that share none', () => {
  const [bread, pasta] = [food('bread', 250, 8, 100), food('pasta', 160, 6, 200)];
  expect(plates(600, [bread, pasta, RICE])).toEqual(['80 bread, 100 pasta', '140 rice', '150 pasta, 90 rice']);
});

test('a plate may go 8% over the energy left, and no further', () => {
  // A main is 75% of the plated 160 g: 120 g, or 108 kcal. That equals 1.08 × 100 but exceeds 1.08
  // × 99 = 106.92.
  const lean = food('lean', 90, 20, 160);
  expect(plates(100, [lean])).toEqual(['120 lean']);
  expect(plates(99, [lean])).toEqual([]);
  expect(plates(0, [lean])).toEqual([]);
});

// Without a plated weight 180 g is assumed: 75% is 135 g, rounded to 140.
test('without a food rich in protein any food is a main, but never its own side', () => {
  expect(plates(600, [food('bread', 250, 8, null)])).toEqual(['140 bread']);
});

test('packs, drinks and foods of hardly any energy are not offered', () => {
  const unusable = [food('lettuce', 20, 2, 100), aFood({ dataType: 'branded' }), aFood({ nameEn: 'Protein drink' })];
  expect(plates(600, unusable)).toEqual([]);
});

// «Σοκολάτα» and «Μπρόκολα» both contain «κολα», and "Watermelon" begins with "water": none may
// match inside a word.
test.each([
  ['Coca-Cola', null, true],
  ['Fizz', 'Κόκα κόλα', true],
  ['Orange', 'Χυμός πορτοκάλι', true],
  ['Dark chocolate', 'Σοκολάτα υγείας', false],
  ['Broccoli', 'Μπρόκολα', false],
  ['Watermelon', null, false],
])('%s (%s) is a drink: %s', (nameEn, nameEl, drink) => {
  expect(isDrink(aFood({ nameEn, nameEl }))).toBe(drink);
});
