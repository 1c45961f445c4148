/*
 * Checks that an index packed in one launch and restored in the next finds the same foods, and
 * that words of foods outside the pack stay out of it.
 */
import { expect, test, vi } from 'vitest';
import { aFood } from '../testing/foods';

/** The search as a launch of its own has it. */
async function launch() {
  // The index lives in module state, so the modules are loaded afresh by imports that run after
  // this reset.
  vi.resetModules();
  return {
    ...(await import('./storedIndex')),
    ...(await import('./searchLocalFoods')),
    ...(await import('./foodTexts')),
  };
}

const feta = aFood({ externalId: 'feta', nameEn: 'Feta cheese', nameEl: 'Φέτα' });
const cheesecake = aFood({ externalId: 'cheesecake', nameEn: 'Cheese cake', aliases: ['dessert'] });
const biscuit = aFood({ externalId: 'biscuit', nameEn: 'Scanned biscuit' });

test.each([
  ['a new launch', []],
  ['a launch that has indexed another food', [biscuit]],
])('%s finds stored foods by their words, and by no others', async (_, indexed) => {
  const earlier = await launch();
  // Indexed first, the biscuit takes a number ahead of the packed foods, so packing has to number
  // them anew.
  earlier.numberOf(biscuit);
  const stored = await earlier.packIndex([cheesecake, feta]);
  expect(stored.flatMap(({ spellings }) => spellings).flat()).not.toContain('biscuit');

  const { restoreIndex, searchLocalFoods, numberOf } = await launch();
  // With a food already indexed, the restore does nothing, and the search itself must index the
  // stored foods.
  indexed.forEach(numberOf);
  restoreIndex([cheesecake, feta], stored);
  const found = (query: string) =>
    searchLocalFoods([cheesecake, feta, biscuit], query).map(({ externalId }) => externalId);
  expect(found('fetta')).toEqual(['feta']);
  expect(found('cheesecake')).toEqual(['cheesecake']);
  expect(found('desert')).toEqual(['cheesecake']);
  expect(found('biscuit')).toEqual(['biscuit']);
});
