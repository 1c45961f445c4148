/*
 * Fills the weekly needs of a household from the aisles of the sample catalog, to show that its
 * range and prices suit the basket simulation. Each case changes a few fields of the same family
 * of four, and the aisles are built once for all cases.
 */
import { expect, test } from 'vitest';
import { householdNeeds } from '@/lib/household/needs';
import { simulateBasket } from '@/lib/household/simulateBasket';
import { shelfOf } from '@/lib/prices/shelf/shelf';
import { FAMILY_OF_FOUR, type Household } from '@/state/stored/household';
import { sampleCatalog } from './sampleCatalog';

const { aisles } = shelfOf(sampleCatalog('2025-03-14'));

function simulate(changes: Partial<Household>) {
  return simulateBasket(householdNeeds({ ...FAMILY_OF_FOUR, ...changes }), aisles);
}

test("a family's week ranks most chains, at believable totals, and leaves one or two apart", () => {
  const { ranked, partial } = simulate({});
  const totals = ranked.map(({ estimated }) => estimated);
  // These bounds hold for the sample's own prices and stock, so edits to its tables can move them.
  expect(ranked.length).toBeGreaterThanOrEqual(7);
  expect([1, 2]).toContain(partial.length);
  expect(Math.min(...totals)).toBeGreaterThan(80);
  expect(Math.max(...totals)).toBeLessThan(140);
});

test.each<Partial<Household>>([
  { babies: 1, formula: true, water: true, care: true, cats: 1, dogs: 1 },
  { lactoseFree: true, glutenFree: true },
  { brands: true },
])('some chain sells every need of a family with %o', (changes) => {
  // A need counts as unfilled when no chain can meet it, so gaps at single chains don't fail this.
  expect(simulate(changes).unfilled).toEqual([]);
});
