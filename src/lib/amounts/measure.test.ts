/*
 * Pins how a food's words decide its measure: pieces, millilitres or grams, and whether it is a
 * drink. The names are chosen to collide, in English and Greek, since a word inside another word
 * or beside a second food must not decide. The later tests cover rounding and the parsing of typed
 * amounts. A new word rule should keep all these cases passing.
 */
import { expect, test } from 'vitest';
import { formatMeasured, toDisplayAmount, toGrams } from './convert';
import { parsePositiveAmount } from './entry';
import { type AmountMeasure, amountField, amountMetaFor, isDrink, measureOf } from './measure';
import { piecesOf } from './pieces';

const grams: AmountMeasure = { unit: 'g', gramsPerUnit: 1 };
const oil: AmountMeasure = { unit: 'ml', gramsPerUnit: 0.92 };
const eggs: AmountMeasure = { unit: 'piece', gramsPerUnit: 55 };

// The typical weight can confirm or refuse a piece: ham slices of 20 g count as pieces, but 60 g
// is no single slice. A size in the name has to agree with it too, so "Croissant 70g" typically
// eaten as 100 g has no piece. Bread named after a dish is not the dish: toast with ham weighs its
// typical 180 g, the bread for it 28 g a slice.
test.each<[string, string[], number | null, number | null]>([
  ['Boiled egg', [], null, 55],
  ['Eggplant', [], 100, null],
  ['Egg', ['crepe-filling'], 50, 55],
  ['Biscuit', ['crepe-filling'], 20, null],
  ['Σπανακόπιτα', [], 120, null],
  ['Τυροπιτάκια', [], 120, 35],
  ['Ham slices', [], 20, 20],
  ['Ham slices', [], 60, null],
  ['Cheese and ham slices', [], 20, null],
  ['Souvlaki pitta', [], 320, 320],
  ['Pitta bread for gyros', [], 320, null],
  ['Τοστ με ζαμπόν', [], 180, 180],
  ['Ψωμί του τοστ', [], 180, 28],
  ['Croissant 70g', [], 70, 70],
  ['Croissant 70g', [], 100, null],
  ['Croissant', [], null, null],
])('a piece of "%s" %j, typically %s g, weighs %s g', (nameEn, tags, typicalGrams, pieceGrams) => {
  const measure = amountMetaFor({ nameEn, tags, typicalGrams });
  expect(measure.unit === 'piece' ? measure.gramsPerUnit : null).toBe(pieceGrams);
});

// Measure and drink are decided apart: kefir sold by weight is in grams yet a drink, and hot
// chocolate is in millilitres yet none. The "weighed" tag beats both "liquid" and a litre size in
// the name. Watermelon, platter, nectarine and μεγάλα hold water, latte, nectar and γάλα inside a
// longer word.
test.each<[string, string[], AmountMeasure['unit'], number, boolean]>([
  ['Olive oil', [], 'ml', 0.92, false],
  ['Extra virgin olive oil', [], 'ml', 0.92, false],
  ['Orange juice', [], 'ml', 1, true],
  ['Ξινόγαλα', [], 'ml', 1, true],
  ['Caffe latte', [], 'ml', 1, true],
  ['Κόκκινο κρασί', [], 'ml', 1, true],
  ['Σμούθι', [], 'ml', 1, true],
  ['Chocolate milk powder', [], 'g', 1, false],
  ['Milk chocolate', [], 'g', 1, false],
  ['Hot chocolate', [], 'ml', 1, false],
  ['Τόνος σε λάδι', [], 'g', 1, false],
  ['Kefir 500g', [], 'g', 1, true],
  ['Μούστος 1,5 λίτρο', [], 'ml', 1, true],
  ['Ice cream 750ml', [], 'ml', 0.6, false],
  ['Kombucha', ['liquid'], 'ml', 1, true],
  ['Yogurt 1lt', ['weighed', 'liquid'], 'g', 1, false],
  ['Watermelon', [], 'g', 1, false],
  ['Meze platter', [], 'g', 1, false],
  ['Nectarine', [], 'g', 1, false],
  ['Φασόλια μεγάλα', [], 'g', 1, false],
  ['Γαλακτομπούρεκο', [], 'g', 1, false],
])('"%s" %j is measured in %s of %d g; a drink: %s', (nameEn, tags, unit, gramsPerUnit, drink) => {
  expect(measureOf({ nameEn, tags })).toMatchObject({ unit, gramsPerUnit });
  expect(isDrink({ nameEn, tags })).toBe(drink);
});

// 80 g is 2.5 g short of one and a half eggs, while 70 g is over 12 g from any half count. The
// fallback to grams concerns pieces alone; oil keeps its millilitres.
test('grams are typed as pieces only when they come close to a whole or half count', () => {
  expect([110, 80, 70, 5, 0].map((amount) => piecesOf(amount, 55))).toEqual([2, 1.5, null, null, null]);
  expect([amountField(80, eggs), amountField(70, eggs), amountField(70, oil)]).toEqual([eggs, grams, oil]);
});

// Below 10 units one decimal is kept, from 10 on none. The way back is not exact: 10 g of oil
// shows as 11 ml, which is 10.1 g.
test('amounts are rounded as their unit is read', () => {
  expect([formatMeasured(7.46, grams), formatMeasured(12.46, grams), formatMeasured(230, oil)]).toEqual([
    '7.5 g',
    '12 g',
    '250 ml',
  ]);
  expect([toDisplayAmount(80, eggs), toDisplayAmount(10, oil), toGrams(11, oil)]).toEqual([1.5, 11, 10.1]);
});

test('a typed amount is a positive decimal of a believable size', () => {
  expect(parsePositiveAmount(' 1,5 ')).toEqual({ ok: true, value: 1.5 });
  expect(parsePositiveAmount('0.125')).toEqual({ ok: true, value: 0.125 });
  expect(parsePositiveAmount('  ')).toEqual({ ok: false, reason: 'empty' });
  // Number() would read "0x10" as 16, so the pattern has to refuse it; "." passes the pattern but
  // is not a number. In "1,5,0" just the first comma becomes a point.
  for (const text of ['0', '-2', 'two', '.', '1,5,0', '0x10', '20000.1']) {
    expect(parsePositiveAmount(text)).toEqual({ ok: false, reason: 'invalid' });
  }
});

// Αχλάδι holds λάδι, boiled holds oil and Rucola holds cola. A liquid that a food is packed or
// dressed in does not count either, even if just the Greek name mentions it.
test.each([
  ['Pear', 'Αχλάδι', 'g', 1, false],
  ['Pear juice', 'Χυμός αχλάδι', 'ml', 1, true],
  ['Boiled milk', null, 'ml', 1, true],
  ['Rucola', null, 'g', 1, false],
  ['Tuna in water', null, 'g', 1, false],
  ['Tuna', 'Τόνος σε νερό', 'g', 1, false],
  ['Horta with oil and lemon', null, 'g', 1, false],
  ['Horta', 'Χόρτα με λάδι', 'g', 1, false],
])('%s (%s) is not taken for the liquid in its name', (nameEn, nameEl, unit, gramsPerUnit, drunk) => {
  expect([measureOf({ nameEn, nameEl }), isDrink({ nameEn, nameEl })]).toEqual([{ unit, gramsPerUnit }, drunk]);
});
