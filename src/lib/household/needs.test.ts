/*
 * Checks the reckoning of needs against the real table of rows, so a changed row can change the
 * counts and amounts expected here. Each household is the family of four with a few fields
 * replaced. The later tests cover diet variants, the parts of one reckoning, the spelling of the
 * search words and the naming of presets.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { FAMILY_OF_FOUR, type Household } from '@/state/stored/household';
import { householdGoesWithout, householdNeeds, needReckoning } from './needs';
import { householdName, householdSummary } from './presets';
import { NEED_ROWS } from './tables/needRows';

const family = (changes: Partial<Household>) => ({ ...FAMILY_OF_FOUR, ...changes });

// Eggs trace the diet factors: 12 × 1.5 = 18 without meat, and 12 × 0.8 = 9.6, rounded to 10, with
// lots of it.
test.each<[Partial<Household>, number, Record<string, number | undefined>]>([
  [{}, 34, { milk: 6, eggs: 12, 'olive-oil': 0.5, tuna: 0.32, laundry: 5, water: undefined }],
  [{ adults: 1, children: 0 }, 34, { 'toilet-paper': 3, coffee: 0.08 }],
  [{ adults: 1, children: 0, days: 30 }, 34, { milk: 6.43, eggs: 13 }],
  [{ diet: 'none' }, 29, { eggs: 18, pulses: 0.75, tuna: undefined }],
  [{ diet: 'lots' }, 34, { eggs: 10, 'chicken-legs': 2.4, pulses: 0.4 }],
  [{ children: 0, babies: 1, formula: true }, 37, { nappies: 42, formula: 0.4, eggs: 7, laundry: 5 }],
  [{ formula: true, cats: 1 }, 36, { formula: undefined, 'cat-wet': 0.5 }],
])('a family with %o has %i needs', (changes, count, amounts) => {
  const needs = householdNeeds(family(changes));
  expect(needs).toHaveLength(count);
  // An expected `undefined` passes when the list lacks the need, as with formula where there is no
  // baby.
  for (const [id, amount] of Object.entries(amounts)) expect(needs.find((need) => need.id === id)?.amount).toBe(amount);
});

test('gluten-free swaps the needs that have a variant, drops those that have a null one and keeps the rest', () => {
  const household = family({ glutenFree: true });
  const names = householdNeeds(household).map(({ en }) => en);
  expect(names).toEqual(expect.arrayContaining(['Gluten-free sliced bread', 'Fresh milk']));
  expect(names).not.toContain('Biscuits');
  expect(householdGoesWithout(household).map(({ id }) => id)).toEqual(['cereal', 'biscuits']);
  // Null because the missing variant is looked at before any amount is reckoned.
  expect(needReckoning(household, 'cereal')).toBeNull();
});

test('a reckoning lists only the members who are there and use the need', () => {
  // For one week at factor 1: 2 × 0.12 + 0.1 = 0.34.
  expect(needReckoning(family({ children: 0, babies: 1 }), 'olive-oil')).toMatchObject({
    shares: [{ who: 'adult', count: 2, perWeek: 0.12 }],
    home: 0.1,
    amount: 0.34,
  });
});

test('the words of every need are folded, or they could match no name', () => {
  const sought = NEED_ROWS.flatMap((row) => [row, row.lactoseFree, row.glutenFree]);
  // `all` nests its words one level deeper than `none`, hence the two levels to flatten.
  const words = sought.flatMap((rules) => [rules?.all ?? [], rules?.none ?? []].flat(2));
  expect(words.map(foldSearchText)).toEqual(words);
});

test('a preset keeps its name whatever its period and options, but not with another diet', () => {
  const tuned = family({ days: 30, glutenFree: true, cats: 1 });
  expect(householdName(tuned, EN, 'en')).toBe('Family of four');
  expect(householdSummary(tuned, 34, EN, 'en')).toBe(
    '2 adults, 2 children · 1 cat · one month · gluten-free · 34 items',
  );
  // Diet is among the fields that a preset is matched by; period, gluten and cats are not.
  expect(householdName(family({ diet: 'lots' }), EN, 'en')).toBe('Your household');
});
