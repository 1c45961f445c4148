/*
 * Checks how catalog foods are merged into stored ones, and which foods are worth writing to disk.
 * The remembered catalog is shared state, so the disk test looks at the result before and after
 * setting it.
 */
import { expect, test } from 'vitest';
import { aFood } from '../testing/foods';
import { foodsForDisk, mergeFoodSeeds, rememberCatalogIds } from './seeds';

const own = aFood({ externalId: 'feta', source: 'user' });
const scanned = aFood({ externalId: 'off:1', source: 'off' });
const extract = aFood({ externalId: 'off:2', source: 'off' });
const dish = aFood({ externalId: 'fava' });

test("seeds replace stored foods in place, but never the user's own", () => {
  const renewed = { ...extract, kcal100g: 99 };

  expect(mergeFoodSeeds([extract, own, scanned], [dish, aFood({ externalId: 'feta' }), renewed])).toEqual([
    renewed,
    own,
    scanned,
    dish,
  ]);
});

test('only what the catalog would not bring back is worth storing', () => {
  const foods = [own, scanned, extract, dish];
  expect(foodsForDisk(foods)).toEqual([own, scanned, extract]);

  // Feta is in the catalog too, but stays because its source is the user.
  rememberCatalogIds([extract, dish, aFood({ externalId: 'feta' })]);
  expect(foodsForDisk(foods)).toEqual([own, scanned]);
});
