/*
 * Runs the suggester on a small shelf and compares the ids, their order and whether the size
 * matches.
 */
import { expect, test } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import type { PackFront } from './packFront';
import { packSuggester } from './suggestions';

/**
 * The row "three" counts pieces, so its 600 g can only come from the 3x200g in its name. The row
 * "soap" shares brand and a word with the milk but must not be suggested.
 */
const suggest = packSuggester({
  version: '2025-03-14',
  products: [
    aShelfRow({ id: 'small', b: 'ΠΙΝΔΟΣ', n: 'ΠΙΝΔΟΣ Γιαούρτι Στραγγιστό 2% 200g', q: 0.2, u: 'kg' }),
    aShelfRow({ id: 'three', b: 'ΠΙΝΔΟΣ', n: 'ΠΙΝΔΟΣ Γιαούρτι Στραγγιστό 2% 3x200g', q: 3, u: 'pcs' }),
    aShelfRow({ id: 'full', b: 'ΠΙΝΔΟΣ', n: 'ΠΙΝΔΟΣ Γιαούρτι Στραγγιστό 10% 600g', q: 0.6, u: 'kg' }),
    aShelfRow({ id: 'milk', b: 'ΠΙΝΔΟΣ', n: 'ΠΙΝΔΟΣ Γάλα 1L', e: 'Pindos Milk 1L', q: 1, u: 'L' }),
    aShelfRow({ id: 'rival', b: 'ΟΣΣΑ', n: 'ΟΣΣΑ Γιαούρτι Στραγγιστό 2% 600g', q: 0.6, u: 'kg' }),
    aShelfRow({ id: 'soap', b: 'ΠΙΝΔΟΣ', n: 'ΠΙΝΔΟΣ Σαπούνι Γάλα', nf: 1 }),
  ],
});

const NOTHING: PackFront = { brand: null, name: null, nameEn: null, quantity: null, unit: null, barcodeSeen: null };
const YOGURT = 'Στραγγιστό γιαούρτι 2%';

// The share of matching words goes before size: "small" beats "full" although only "full" has 600
// g. Without a brand the bar is higher and "full" drops out. An unknown brand gives nothing, not
// another brand's yogurt.
test.each([
  [{ brand: 'Πίνδος', name: YOGURT, quantity: 600 }, ['three', 'small (other size)', 'full']],
  [{ brand: 'Pindos', nameEn: 'Milk', quantity: 1000 }, ['milk']],
  [{ name: YOGURT, quantity: 200 }, ['small', 'three (other size)', 'rival (other size)']],
  [{ brand: 'ΟΣΣΑ' }, ['rival (other size)']],
  [{ brand: 'Ταΰγετος', name: YOGURT }, []],
  [{}, []],
])('%j could be %j', (front, expected) => {
  const suggestions = suggest({ ...NOTHING, ...front });
  expect(suggestions.map(({ id, sameSize }) => (sameSize ? id : `${id} (other size)`))).toEqual(expected);
});
