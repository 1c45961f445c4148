/*
 * Runs the basket comparison on the sample catalog, to show that the made-up range leads to both
 * full and empty answers. Products are picked by their exact Greek names, so a change to the
 * tables or to the lots that stock the chains can alter the outcome.
 */
import { expect, test } from 'vitest';
import { basketChains } from '@/lib/prices/compare/basketChains';
import { shelfOf } from '@/lib/prices/shelf/shelf';
import { sampleCatalog } from './sampleCatalog';

const shelf = shelfOf(sampleCatalog('2025-03-14'));

function compareTwoOfEach(names: string[]) {
  const lines = shelf.catalog.products.filter(({ n }) => names.includes(n)).map(({ id }) => ({ id, qty: 2 }));
  // The filter drops an unknown name silently; without this check a smaller basket would be
  // compared.
  expect(lines).toHaveLength(names.length);
  return basketChains(lines, shelf, null);
}

test('a basket of everyday products gets all three answers', () => {
  const { same, similar, twoShops } = compareTwoOfEach([
    'ΜΥΡΟΠΛΑΓΙΑ Πιπέρι Μαύρο Τριμμένο 50g',
    'ΑΡΜΥΡΟΝΗΣΙ Μπακαλιάρος Φιλέτο Κατεψυγμένος 600g',
    'ΠΥΡΟΦΤΥΑΡΟ Ψωμί Σίκαλης 500g',
    'ΜΥΡΟΠΛΑΓΙΑ Τσάι του Βουνού σε Φακελάκια 10 τεμ.',
  ]).answers;
  expect(same).not.toBeNull();
  expect(similar).not.toBeNull();
  expect(twoShops).not.toBeNull();
});

test('no chain completes a basket of two rare products, even with similar ones, but two shops do', () => {
  const { same, similar, twoShops } = compareTwoOfEach([
    'ΔΡΟΣΟΛΑΚΚΑ Παγωτό Ξυλάκι Σοκολάτα 4x100ml',
    'ΑΣΠΡΟΡΑΧΗ Επιδόρπιο Γιαουρτιού Πρωτεΐνης Βανίλια 200g',
  ]).answers;
  expect(same).toBeNull();
  expect(similar).toBeNull();
  // The saving is null here, where no single chain completes the basket.
  expect(twoShops).toMatchObject({ saving: null });
});
