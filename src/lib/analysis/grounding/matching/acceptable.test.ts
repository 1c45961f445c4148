/*
 * Checks which foods may stand for a request, however well their names score. The rows run through
 * the vetoes (percentages, meats, brands, extra words of a product) and then the least share of a
 * name that must be covered.
 */
import { expect, test } from 'vitest';
import type { Food } from '@/lib/catalog/food';
import { aFood } from '@/lib/catalog/testing/foods';
import { aRequest } from '../../testing/answers';
import type { GroundingRequest } from '../request';
import { acceptable } from './acceptable';
import { soughtBy } from './sought';

const branded = { dataType: 'branded' } as const;

// A fact counts against a food only when both sides state one: 2% rejects 0% but accepts a name
// without a percentage. The barcode is tested before any veto, so "Other 0%" passes. "Με
// γαρνιτούρα" holds the letters of "αρνί" without naming lamb, which guards the word boundaries.
// An unbranded food has no least coverage unless it is a drink, which is why orange juice is
// refused for "orange" until drink is set to false.
test.each<[string, string, boolean, Partial<GroundingRequest>?, Partial<Food>?]>([
  ['Fage Total 2%', 'FAGE Total 0%', false],
  ['Fage Total 2%', 'FAGE Total 2,0 %', true],
  ['Fage Total 2%', 'FAGE Total', true],
  ['Fage Total 2%', 'Other 0%', true, { barcode: '5201054016305' }, { externalId: 'off:5201054016305' }],
  ['chicken gyros', 'Pork gyros', false],
  ['chicken gyros', 'Gyros', true],
  ['veal stew', 'Stew', false, {}, { nameEl: 'Αρνί' }],
  ['veal stew', 'Stew', true, {}, { nameEl: 'Με γαρνιτούρα' }],
  ['Milk', 'Milk', false, { brand: 'Delta' }, { nameEl: 'Γάλα' }],
  ['Milk', 'Milk', true, { brand: 'Delta' }, { nameEl: 'Γάλα', aliases: ['delta milk'] }],
  ['Milk', 'Milk', true, { brand: 'Delta' }],
  ['Fage strawberry yogurt 2%', 'FAGE Total 2%', false, {}, branded],
  ['Fage strawberry yogurt', 'FAGE strawberries', true, {}, branded],
  ['Fage', 'Fage', false, { nameEl: 'Φάγε κεράσι' }, { ...branded, nameEl: 'Φάγε φράουλα' }],
  ['Fage cherry', 'Φάγε φράουλα', true, { brand: 'Fage' }, branded],
  ['crackers', 'Wholegrain sesame crackers', false, {}, branded],
  ['crackers', 'Wholegrain sesame crackers', true],
  ['Dodoni', 'Dodoni barrel feta', true, {}, branded],
  ['orange', 'Orange juice', false],
  ['orange', 'Orange juice', true, {}, { drink: false }],
  ['juice', 'Orange juice', true],
])('"%s" may be "%s": %s (%j, %j)', (asked, nameEn, accepted, request = {}, food = {}) => {
  expect(acceptable(aFood({ nameEn, ...food }), soughtBy(aRequest(asked, request)))).toBe(accepted);
});
