/*
 * Checks which drink names are split into a plain drink and its extras, and which are left whole.
 */
import { expect, test } from 'vitest';
import { drinkWithExtras } from './drinkExtras';

// Either language may name an extra: the frappe's sugar comes from the Greek alone. Its milk and
// sugar also weigh more than a coffee's.
test.each([
  ['Coffee with milk and sugar', null, 'coffee', null, { milk: 30, sugar: 5 }],
  ['Coffee, with milk', null, 'coffee', null, { milk: 30 }],
  ['Tea & honey', 'Τσάι με μέλι', 'tea', 'τσαι', { honey: 12 }],
  ['Greek coffee medium sweet', 'Ελληνικός μέτριος', 'greek coffee', 'ελληνικος', { sugar: 5 }],
  ['Frappé with milk and honey', 'Φραπές γλυκός', 'Plain frappe', 'Φραπέ σκέτος', { milk: 50, sugar: 10, honey: 12 }],
])('%s / %s is taken apart', (english, greek, nameEn, nameEl, grams) => {
  const { extras = [], ...base } = drinkWithExtras(english, greek) ?? {};
  expect(base).toEqual({ nameEn, nameEl });
  expect(extras.map((extra) => [extra.id, extra.grams])).toEqual(Object.entries(grams));
});

// A word between the joining word and the extra blocks the match, and so does a longer word that
// merely starts with the Greek for milk.
test.each([
  'Latte',
  'Coffee with oat milk',
  'Coffee without milk',
  'Coffee with no milk',
  'Καφές και χωρίς ζάχαρη',
  'Καφές με γαλακτομπούρεκο',
  'Steak with honey',
])('%s has no extras', (name) => {
  expect(drinkWithExtras(name)).toBeNull();
});
