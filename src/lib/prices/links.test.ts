/*
 * Checks how brands are read from product names and how products are linked at the chains' shops.
 * The brand tests cover names with a separately given brand and names that must supply their own.
 * The link tests compare only the path, so they don't depend on the host.
 */
import { expect, test } from 'vitest';
import { brandAndName, brandOf, shownBrand } from './brand';
import { chainProductPath, chainSearchUrl } from './chainLinks';

const MILK = { name: 'ΑΛΦΑ Γάλα Φρέσκο 3,5% 1L', category: 'Γάλα/Φρέσκα' };

// Leading words in capitals count as the brand, up to five of them, and a word with a digit ends
// it. A name wholly in capitals shows no such border, so "ΑΛΦΑ ΓΑΛΑ" yields a brand only when one
// is given, matched regardless of case and accents.
test.each([
  ['ΑΛΦΑ  ΒΗΤΑ Γάλα', 'Άλλη', 'ΑΛΦΑ ΒΗΤΑ', 'Γάλα'],
  ['ΑΛΦΑ 1L ΓΑΛΑ', null, 'ΑΛΦΑ', '1L ΓΑΛΑ'],
  ['AA BB CC DD EE FF', null, 'AA BB CC DD EE', 'FF'],
  ['ΑΛΦΑ ΓΑΛΑ', 'Άλφα', 'ΑΛΦΑ', 'ΓΑΛΑ'],
  ['ΑΛΦΑ ΓΑΛΑ', null, '', 'ΑΛΦΑ ΓΑΛΑ'],
  ['Γάλα φρέσκο', ' Άλφα  Βήτα', 'Άλφα Βήτα', 'Γάλα φρέσκο'],
])('"%s" by %s has the brand "%s"', (name, given, brand, rest) => {
  expect(brandOf(name, given)).toEqual({ brand, rest: rest.split(' ') });
});

// Sizes and percentages stay out of the search, so "6 x 330ml" leaves nothing to search for and
// gives no address.
test.each([
  ['sklavenitis', MILK, '/apotelesmata-anazitisis/?Query=ΑΛΦΑ Γάλα Φρέσκο'],
  ['bazaar', MILK, '/index.php?route=product/search&search=ΑΛΦΑ Φρέσκο'],
  ['galaxias', { ...MILK, category: 'Ψυγείο' }, '/search?query=ΑΛΦΑ Γάλα'],
  ['ab_vasilopoulos', { name: 'B&B Γάλα' }, '/search?q=B%26B'],
  ['ab_vasilopoulos', { name: 'Γάλα 2% φρέσκο ελαφρύ' }, '/search?q=Γάλα φρέσκο'],
  ['kritikos', { name: 'Γάλα 2% φρέσκο ελαφρύ χωρικό' }, '/search/?product=Γάλα φρέσκο ελαφρύ'],
  ['kritikos', { name: '6 x 330ml' }, undefined],
  ['synka', MILK, undefined],
])('%s is searched for %j at %s', (chain, product, path) => {
  const address = chainSearchUrl(chain, product)?.replace(/^https:\/\/[^/]+/, '');
  // decodeURI makes the Greek readable but leaves %26 as it is, so the "B&B" row still proves that
  // the ampersand was escaped.
  expect(address && decodeURI(address)).toBe(path);
});

test('only a chain with known product pages is linked through the service', () => {
  expect(chainProductPath('mymarket', 'a&1')).toBe('/api/prices/link?id=a%261&chain=mymarket');
  expect([chainProductPath('mymarket', ''), chainProductPath('bazaar', 'a1')]).toEqual([null, null]);
});

test('the brand line is spelt as the name spells it', () => {
  expect(['Άλφα', 'Βήτα', ' '].map((brand) => shownBrand('ΑΛΦΑ Γάλα', brand))).toEqual(['ΑΛΦΑ', 'Βήτα', null]);
});

// The brand is split off only at the front of the title, and not where the next word starts in
// lower case, is all capitals or holds a number. If the title names the brand elsewhere, the line
// is null, to avoid saying it twice. "Αλφαβήτα" merely contains the brand, so the line stays.
test.each([
  ['ΑΛΦΑ Γάλα 1L', 'Άλφα', 'Γάλα 1L'],
  ['Γάλα Αλφαβήτα', 'Άλφα', 'Γάλα Αλφαβήτα'],
  ['Γάλα Αλφα 1L', null, 'Γάλα Αλφα 1L'],
  ['Άλφα με Κακάο', null, 'Άλφα με Κακάο'],
  ['Άλφα ΠΛΑΣ Γάλα', null, 'Άλφα ΠΛΑΣ Γάλα'],
  ['Άλφα 0% Γάλα', null, 'Άλφα 0% Γάλα'],
  ['Άλφα Νο 5', null, 'Άλφα Νο 5'],
  ['Άλφα', null, 'Άλφα'],
])('the title "%s" gets the brand line %s', (title, brand, name) => {
  expect(brandAndName(title, 'Άλφα')).toEqual({ brand, name });
});
