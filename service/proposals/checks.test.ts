/*
 * Exercises checksOf with pairs of evidence, one where a check must appear and one where it must
 * not. Both are laid over the same usual evidence, so the difference within a pair decides the
 * result. The negative examples sit close to the limits, to catch a rule that fires too easily.
 */
import { expect, test } from 'vitest';
import { aLabelForm } from '@/lib/barcode/testing/labels';
import { indexProducts } from '../shelf/products';
import { type Check, checksOf, type Evidence } from './checks';

/**
 * The first two share the seven digits 5201234 that fitsBrand compares, while the third starts
 * with 4009999.
 */
const [KNOWN, OF_BRAND, FOREIGN] = ['5201234000001', '5201234999996', '4009999000003'];
/**
 * At 70 kcal the aisle margin is 35, so 95 passes and 400 does not.
 */
const row = { id: 'yogurt', n: 'Γιαούρτι 2% λιπαρά', b: 'Πίνδος', c: 'Γιαούρτια', t: [70], p: [] };
const products = indexProducts({ version: '', products: [row] }, { barcodes: { [KNOWN]: row.id }, pages: {} });
const product = products.byId.get(row.id);

const table = (fields: object) => aLabelForm({ kcal: '70', fat: '2', sugars: '4', protein: '9', ...fields });
const read = (name: string, barcodeSeen = OF_BRAND) => ({
  front: { name, nameEn: null, brand: row.b, quantity: null, unit: null, barcodeSeen },
});

test.each<[Check, Partial<Evidence>, Partial<Evidence>]>([
  ['prefixMatches', { barcode: OF_BRAND }, { barcode: FOREIGN }],
  ['aisleOff', { form: table({ kcal: '400' }) }, { form: table({ kcal: '95' }) }],
  ['variantDiffers', { reading: read('Γιαούρτι 10%') }, { reading: read('Γιαούρτι 2,0 %') }],
  ['claimDiffers', { form: table({ fat: '10' }) }, { form: table({}) }],
  [
    'claimDiffers',
    { product: undefined, form: table({ name: 'Cola Zero', sugars: '10' }) },
    { product: undefined, form: table({ name: 'Protein Zero' }) },
  ],
  ['photosAgree', { reading: read(row.n) }, { reading: read(row.n), offUnreachable: true }],
])('%s is set only where it holds', (check, holds, doesNot) => {
  const usual = { products, product, barcode: OF_BRAND, photoCount: 1, reading: null, replacesApproved: false };
  expect(checksOf({ ...usual, ...holds })).toContain(check);
  expect(checksOf({ ...usual, ...doesNot })).not.toContain(check);
});
