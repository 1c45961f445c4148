/*
 * Follows an amount through the editor: how it is written, what a typed text asks for, and where
 * the slider lands. The stored amount is in grams throughout, and a draft's newGrams stays null
 * until the text asks for a different, usable amount.
 */
import { describe, expect, test } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { formatAmount } from './format';
import { type AmountMeasure, GRAMS } from './measure';
import { nextStop, valueAt } from './slider';
import { openDraft, switchUnit, typeInDraft } from './typing';

const EGGS: AmountMeasure = { unit: 'piece', gramsPerUnit: 55 };
const OIL: AmountMeasure = { unit: 'ml', gramsPerUnit: 0.92 };

// 80 g is 1.45 eggs, near enough to 1.5; 40 g is 0.73, near no half, so it is written in grams.
test.each([
  [110, EGGS, '2 pcs · 110 g'],
  [55, EGGS, '1 pc · 55 g'],
  [80, EGGS, '1.5 pcs · 80 g'],
  [40, EGGS, '40 g'],
  [12, OIL, '13 ml'],
  [149.6, GRAMS, '150 g'],
  [0.5, GRAMS, '0.5 g'],
])('%d g are written in their measure', (grams, measure, text) => {
  expect(formatAmount(grams, measure, stringsFor('en'))).toBe(text);
});

describe('a typed amount', () => {
  // "1,45" asks for nothing because 80 g already reads as 1.45 eggs.
  test.each([
    ['1,5', 82.5],
    ['3', 165],
    ['1,45', null],
    ['1.333', 73.3],
    ['0', null],
    ['two', null],
    ['', null],
  ])('"%s" in place of 80 g of eggs asks for %s', (text, newGrams) => {
    expect(typeInDraft(openDraft(80, EGGS), text, 80).newGrams).toBe(newGrams);
  });

  // In grams, a mark followed by three digits groups thousands, so "1.500" is 1500, whereas
  // "1.333" eggs above is a decimal. 0.04 g would round to 0 at a tenth of a gram.
  test.each([
    [2.5, '3', 3],
    [250, '1.500', 1500],
    [100, '0,250', 250],
    [12.5, '13', 13],
    [250, '0.04', null],
  ])('in place of %d g, "%s" asks for %s', (grams, text, newGrams) => {
    expect(typeInDraft(openDraft(grams, GRAMS), text, grams).newGrams).toBe(newGrams);
  });

  test('asks for nothing until it is edited, however often its unit is switched', () => {
    const opened = openDraft(80, EGGS);
    const inGrams = switchUnit(opened, 80, EGGS);
    expect(opened).toMatchObject({ text: '1.45', newGrams: null });
    expect(inGrams).toEqual({ field: GRAMS, text: '80', newGrams: null });
    expect(switchUnit(inGrams, 80, EGGS)).toEqual(opened);
  });

  // Converting the shown count back would give 1.45 × 55 = 79.75 g, so the typed 80 has to be
  // carried along.
  test('keeps the typed grams when they are shown as a rounded count', () => {
    const typed = typeInDraft(openDraft(40, EGGS), '80', 40);
    expect(switchUnit(typed, 40, EGGS)).toMatchObject({ text: '1.45', newGrams: 80 });
  });
});

describe('the slider', () => {
  const stops = [1, 0.75, 0.5, 0.3333, 0.25, 0.1];
  // The inverse of valueAt: 0.05 lies at 24 px and the maximum 300 px further, which leaves 24 px
  // at the far end of the 348.
  const touchAt = (value: number, max: number) => 24 + ((value - 0.05) / (max - 0.05)) * 300;

  // Closeness to a stop depends on the scale: 0.95 is about 16 px from 1 when the maximum is 1,
  // but about 8 px when it is 2, and there it snaps.
  test.each([
    [0.52, 1, 0.5],
    [0.461, 1, 0.46],
    [0.36, 1, 0.3333],
    [-1, 1, 0.05],
    [3, 1, 1],
    [0.95, 1, 0.95],
    [0.95, 2, 1],
  ])('takes %d of at most %d as %d', (value, max, taken) => {
    expect(valueAt(touchAt(value, max), { width: 348, max, stops })).toBe(taken);
  });

  // 0.33 counts as standing on the stop 0.3333, so a step up goes to 0.5 and not to 0.3333.
  test.each([
    [0.5, 1, 0.75],
    [0.33, -1, 0.25],
    [0.33, 1, 0.5],
    [1, 1, undefined],
    [0.1, -1, undefined],
  ] as const)('steps from %d by %d to %s', (value, direction, stop) => {
    expect(nextStop(value, stops, direction)).toBe(stop);
  });
});
