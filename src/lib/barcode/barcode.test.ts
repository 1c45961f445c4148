/*
 * Checks which raw scans are accepted as barcodes, and where UPC-E codes get their zeros back.
 */
import { expect, test } from 'vitest';
import { expandUpcE, normalizeBarcode } from './barcode';

// 01234565 passes the EAN-8 check, so only the scanner's type makes it UPC-E. 04252614 fails it,
// and so is expanded even without a type.
test.each([
  ['5201234567894', null, '5201234567894'],
  [' 520-1234 567894 ', null, '5201234567894'],
  ['5201234567895', null, null],
  ['036000291452', 'upc_a', '0036000291452'],
  ['05201234567894', null, '5201234567894'],
  ['15201234567891', null, null],
  ['96385074', null, '96385074'],
  ['96385074', 'upc_e', null],
  ['04252614', null, '0042100005264'],
  ['04252614', 'upc_e', '0042100005264'],
  ['04252614', 'ean8', null],
  ['01234565', null, '01234565'],
  ['01234565', 'upc_e', '0012345000065'],
  ['123456784', null, null],
  ['', null, null],
  [undefined, null, null],
])('%s of type %s is held as %s', (raw, type, code) => {
  expect(normalizeBarcode(raw, type)).toBe(code);
});

// The seventh digit decides where the zeros go; a leading 2 is not accepted.
test.each([
  ['01234529', '012200003459'],
  ['01234539', '012300000459'],
  ['11234549', '112340000059'],
  ['01234579', '012345000079'],
  ['21234579', null],
])('UPC-E %s is short for %s', (short, long) => {
  expect(expandUpcE(short)).toBe(long);
});
