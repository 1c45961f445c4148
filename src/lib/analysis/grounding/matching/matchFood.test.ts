import { expect, test } from 'vitest';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { aFood } from '@/lib/catalog/testing/foods';
import { aRequest, modelValues } from '../../testing/answers';
import { plainMatcher } from '../../testing/plainMatcher';
import type { GroundingRequest } from '../request';
import { matchFood } from './matchFood';

const packaged = { servingContext: 'packaged' } as const;
const label = modelValues(120, 8, 10, 5);

test.each<[string, Partial<GroundingRequest>, string, number]>([
  ['Pho', { ...packaged, ...label }, 'model_direct', 0.84],
  ['Pho', label, 'model_direct', 0.3],
  ['Pho', { ...packaged, modelKcal100g: 120 }, 'model_direct', 0],
  ['Stew', {}, 'greek_catalog', 1],
  ['Stew', { modelKcal100g: 81 }, 'greek_catalog', 1],
  ['Stew', { modelKcal100g: 80 }, 'model_direct', 0.3],
  ['Stew', { modelKcal100g: 170 }, 'greek_catalog', 1],
  ['Stew', modelValues(60, 8, 10, 5), 'model_direct', 0.5],
  ['Stew', modelValues(120, 0, 30, 0), 'model_direct', 0.5],
  ['Chicken stew', {}, 'model_direct', 0],
])('%s with %j, against a meatless stew of 120 kcal, is %s at %f', (name, fields, source, score) => {
  const stew = aFood({ nameEn: 'Stew', cuisineTags: ['ladera'] });
  expect(matchFood(aRequest(name, fields), [stew])).toMatchObject({ source, score });
});

test("a barcode holds against the model's names and values", () => {
  const food = aFood({ source: 'off', externalId: 'off:5201054016305', nameEn: 'Total', nameEl: 'Τοτάλ' });
  const request = aRequest('Cheese', { barcode: '5201054016305', brand: 'Delta', ...modelValues(400, 25, 0, 33) });
  expect(matchFood(request, [food])).toEqual({ food, source: 'off', score: 1 });
});

test("of equal scores the longer name wins, then the earlier; the user's own foods never do", () => {
  const foods = ['Pie', 'Long pie', 'Good pie'].map((nameEn) => aFood({ nameEn, nameEl: 'Πίτα' }));
  const own = aFood({ nameEn: 'My very own pie', nameEl: 'Πίτα', source: 'user' });
  expect(matchFood(aRequest('Pita', { nameEl: 'Πίτα' }), [own, ...foods]).food?.nameEn).toBe('Long pie');
});

test('of two products that score nearly alike the plainer wins, in either order', () => {
  const plain = aFood({ nameEn: 'Total Fage 2%', dataType: 'branded' });
  const special = aFood({ nameEn: 'FAGE Total 2% lactose free', aliases: ['fage total 2%'], dataType: 'branded' });
  const request = aRequest('Fage Total 2%');
  expect(matchFood(request, [plain, special])).toMatchObject({ food: plain, score: 0.99 });
  expect(matchFood(request, [special, plain]).food).toBe(plain);
});

test('the index finds what scoring the whole catalog finds', () => {
  const foods = runNow(catalogFoodsSlices());
  const requests = foods
    .filter((_, place) => place % 40 === 0)
    .flatMap(({ nameEn, nameEl }) => {
      const lastWord = nameEn.split(' ').at(-1) ?? '';
      return [aRequest(`fresh ${nameEn}`, { nameEl }), aRequest(nameEn, packaged), aRequest(lastWord, packaged)];
    });
  const matches = requests.map((request) => matchFood(request, foods));

  expect(matches).toEqual(requests.map(plainMatcher(foods)));
  expect(matches.filter(({ food }) => food).length).toBeGreaterThan(requests.length / 2);
});
