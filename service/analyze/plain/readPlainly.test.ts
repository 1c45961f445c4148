import { expect, test } from 'vitest';
import { groundVision } from '@/lib/analysis/grounding/groundVision';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { readPlainly } from './readPlainly';
import { EVERYDAY_FOODS } from './tables/words';

const foods = runNow(catalogFoodsSlices());

/** The catalog foods that the app makes of the answer. */
function logged(description: string): string[] {
  const answer = readPlainly(description);
  const items = answer ? groundVision(answer, foods).items : [];
  return items.map(
    ({ foodId, estimatedGrams }) => `${foods.find(({ id }) => id === foodId)?.nameEn} ${estimatedGrams}`,
  );
}

test.each([
  ['2 eggs and 50 g feta', ['Egg, boiled 110', 'Feta 50']],
  ['μουσακάς και χωριάτικη', ['Moussaka 350', 'Horiatiki (village salad) 450']],
  ['mousakas kai xoriatiki', ['Moussaka 350', 'Horiatiki (village salad) 450']],
  ['Coffee with milk and sugar', ['Filter coffee 170', 'Whole milk 30', 'Sugar 5']],
  ['Έφαγα δύο σουβλάκια με τζατζίκι', ['Pork souvlaki 200', 'Tzatziki 80']],
  ['For breakfast I had 2 scrambled eggs', ['Scrambled eggs 110']],
  ['μακαρόνια με κιμά', ['Spaghetti with meat sauce 400']],
  ['2 τοστ με ζαμπόν και τυρί', ['Toast bread 112', 'Cooked ham 60', 'Sliced cheese 80']],
  ['chicken, grilled', ['Chicken breast, grilled 150']],
  ['haggis and feta cheese', ['Feta 70']],
  ['καφές χωρίς γάλα και ζάχαρη', ['Filter coffee 200']],
  ['tea without sugar and an apple', ['Tea 200', 'Apple 150']],
])('"%s" names the right foods', (description, items) => {
  expect(logged(description)).toEqual(items);
});

test.each([
  ['50γρ. φέτα', 50],
  ['φέτα 50 γρ', 50],
  ['feta, 50 g', 50],
  ['μια φέτα ψωμί', 30],
  ['0,2 kg rice', 200],
  ['rice 120', 120],
  ['1,5 μερίδα παστίτσιο', 525],
  ['half a banana', 60],
  ['1/2 avocado', 50],
  ['10 ελιές', 40],
  ['a glass of milk', 250],
  ['2 glasses of wine', 300],
  ['1/0 feta', 70],
  ['900 kg feta', 70],
])('"%s" is %d g', (description, grams) => {
  expect(readPlainly(description)?.items).toMatchObject([{ estimatedGrams: grams }]);
});

test.each(['hello world', 'a bear and waiter', 'κρέμασμα', 'lemon tart', 'went to work in my car', '2 50 g', '???'])(
  '"%s" is not taken for a food that is spelt or named alike',
  (description) => {
    expect(readPlainly(description)).toBeNull();
  },
);

test('every everyday word stands for a food of the catalog', () => {
  const known = new Set(foods.map(({ externalId }) => externalId));
  expect([...EVERYDAY_FOODS.values()].filter((externalId) => !known.has(externalId))).toEqual([]);
});
