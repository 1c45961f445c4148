/*
 * Pins how typed label fields are read as numbers, which errors and warnings a form earns, and
 * what is passed on as a table or as text. Cases override a few fields of one sample form, so the
 * expected results also rest on its other values, such as 1.5 g of carbohydrate and 21 g of fat.
 */
import { expect, test } from 'vitest';
import { aLabelForm } from '../testing/labels';
import { checkLabelForm } from './checks';
import { type LabelForm, labelBody, numberOfField, packSizeOfForm, tableOfForm } from './form';

test('a field takes one decimal comma or point, and nothing else that JavaScript would read', () => {
  expect([' 12,5 ', '.5', '5.', '-3'].map(numberOfField)).toEqual([12.5, 0.5, 5, -3]);
  for (const text of ['', '-', '1.2.3', '1,2,5', '1e3', '0x10']) expect(numberOfField(text)).toBeNull();
});

test('a pack’s size may have a mark between its thousands', () => {
  // Three digits after the mark make it a thousands mark, so even "0,750" is 750, while "12.5"
  // stays a decimal.
  const sizes = ['1.500', ' 1,500', '12.5', '0,750', '330', ''].map((quantity) =>
    packSizeOfForm(aLabelForm({ quantity })),
  );
  expect(sizes).toEqual([1500, 1500, 12.5, 750, 330, null]);
});

// Missing or negative fields hide the range errors, so 950 kcal without a name reports only the
// name. Parts may exceed their whole by 1 g: sugars of 2.5 against 1.5 of carbohydrate pass and
// 2.6 fail, just as a sum of 101 passes and 101.1 fails.
test.each<[Partial<LabelForm>, string[]]>([
  [{ fibre: '', salt: ' ', quantity: '' }, []],
  [{ name: ' ', kcal: '950' }, ['name']],
  [{ salt: '1,2,5', kcal: '' }, ['numbers']],
  [{ sugars: '-1', fat: '' }, ['numbers', 'negative']],
  [{ protein: '30.1', carbs: '40.2', fat: '29.7', fibre: '1' }, []],
  [{ protein: '30', carbs: '40', fat: '30', fibre: '1.1' }, ['over100']],
  [{ sugars: '2,5', satFat: '22', kcal: '900', salt: '100', quantity: '20000' }, []],
  [{ sugars: '2,6', satFat: '22.1', kcal: '900.5', salt: '101' }, ['sugars', 'satFat', 'energy', 'salt']],
  [{ quantity: '0' }, ['quantity']],
  [{ quantity: '20001' }, ['quantity']],
])('%j has the errors %j', (fields, errors) => {
  expect(checkLabelForm(aLabelForm(fields)).errors).toEqual(errors);
});

test('energy is doubted when it is a fifth off its nutrients, unless both are tiny', () => {
  // At 4 kcal per gram, 22 g of carbohydrate give 88 against 100, which is near enough, and 17.5 g
  // give 70, which is not. 10 against 16 is far off, but too small to matter.
  const warnings = (kcal: string, carbs: string) =>
    checkLabelForm(aLabelForm({ kcal, carbs, fat: '0', satFat: '', protein: '0' })).warnings;
  expect([warnings('100', '22'), warnings('100', '17,5'), warnings('10', '4')]).toEqual([[], ['energyOff'], []]);
});

test('a barcode in the photo is another one only when more than leading zeros differ', () => {
  const seen = (barcodeSeen: string) => checkLabelForm(aLabelForm(), { code: '0036000291452', barcodeSeen }).warnings;
  expect([seen('036000291452'), seen('5201234567894')]).toEqual([[], ['barcodeDiffers']]);
});

test('a form becomes a table of numbers, and is sent as the text that was typed', () => {
  const form = aLabelForm({ name: ' ', brand: '  ', salt: ' 1,2' });
  // The last number is sodium in milligrams: 1.2 g of salt divided by 2.5 is 480 mg.
  expect(tableOfForm(form)).toEqual([264, 17, 1.5, 21, null, 0, 14, 480]);
  expect(tableOfForm({ ...form, fat: '' })).toBeNull();
  expect(labelBody(form)).toMatchObject({ name: '', brand: null, salt: '1,2', unit: 'g' });
});
