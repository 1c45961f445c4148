/*
 * Checks how micronutrient records are read, merged, fitted, scaled and written. The thread
 * through the cases is that null stands for unknown, and that a 0 is treated the same way.
 */
import { expect, test } from 'vitest';
import { formatMicroChip, formatMicroValue } from './microFormat';
import {
  compactMicros,
  emptyMicros,
  fitMicrosToMacros,
  hasAnyMicros,
  knownMicroEntries,
  MICRO_FIELDS,
  mergeMicros,
  microsOf,
  missingMicroLabels,
  parseMicros,
  scaleMicros,
} from './micros';

test('only a finite number above 0 is known, also when it is written as text', () => {
  // The text '3.2' becomes a number and 'n/a' becomes NaN, which is refused like 0, -1 and
  // Infinity. `zinc` is not a field, so it is ignored.
  const micros = parseMicros({ fiberG: '3.2', sugarsG: 'n/a', sodiumMg: 0, ironMg: -1, calciumMg: Infinity, zinc: 4 });

  expect(micros).toEqual({ ...emptyMicros(), fiberG: 3.2 });
  expect(knownMicroEntries(micros)).toMatchObject([{ key: 'fiberG', unit: 'g', value: 3.2 }]);
  // Fibre is the first field, so all the labels after it are missing.
  expect(missingMicroLabels(micros)).toEqual(MICRO_FIELDS.slice(1).map(({ label }) => label));
  expect(hasAnyMicros(micros)).toBe(true);
  expect(hasAnyMicros({ ...emptyMicros(), sodiumMg: 0 })).toBe(false);
});

test('the stored form has every field in order, and reads back the same', () => {
  const micros = compactMicros({ vitaminCMg: 12, fiberG: 2 });

  expect(Object.keys(micros)).toEqual(MICRO_FIELDS.map(({ key }) => key));
  expect(parseMicros(JSON.stringify(micros))).toEqual(micros);
});

test.each([null, '', '{"fiberG":', '[1]', 7])('a stored %j is all unknown', (stored) => {
  expect(parseMicros(stored)).toEqual(emptyMicros());
});

test('a merge takes each field from the first record that knows it', () => {
  const preferred = { ...emptyMicros(), fiberG: 1, sugarsG: 0 };

  // The preferred 0 g of sugars counts as unknown, so the fallback's 3 g wins, while the known 1 g
  // of fibre holds.
  expect(mergeMicros(preferred, compactMicros({ fiberG: 2, sugarsG: 3 }))).toEqual(
    compactMicros({ fiberG: 1, sugarsG: 3 }),
  );
});

test('a part is dropped when it passes its macronutrient by more than half a gram', () => {
  const micros = compactMicros({ sugarsG: 12, fiberG: 12, satFatG: 3, sodiumMg: 400 });

  // Exactly at the limit: 11.5 + 0.5 = 12 and 2.5 + 0.5 = 3, and only a part above it is dropped.
  expect(fitMicrosToMacros(micros, { carbG: 11.5, fatG: 2.5 })).toEqual(micros);
  // Now the limits are 11.9 and 2.9, so all three parts go. Sodium has no macronutrient to be held
  // against.
  expect(fitMicrosToMacros(micros, { carbG: 11.4, fatG: 2.4 })).toEqual(compactMicros({ sodiumMg: 400 }));
});

test('amounts scale with the grams, and no grams give no amounts', () => {
  const micros = compactMicros({ sodiumMg: 300 });

  expect(scaleMicros(micros, 50)).toEqual(compactMicros({ sodiumMg: 150 }));
  expect(scaleMicros(micros, 0)).toEqual(emptyMicros());
});

test("an item's own fibre field fills in only for an unknown fibre", () => {
  expect(microsOf({ micros: emptyMicros(), fiberGPer100g: 4 }).fiberG).toBe(4);
  expect(microsOf({ micros: compactMicros({ fiberG: 2 }), fiberGPer100g: 4 }).fiberG).toBe(2);
});

test('small amounts keep one decimal, except in micrograms', () => {
  // 9.96 is below 10 and so gets one decimal, but rounds to 10 and is written without a trailing
  // zero.
  expect(formatMicroValue(9.96, 'g')).toBe('10 g');
  expect(formatMicroValue(12.6, 'mg')).toBe('13 mg');
  expect(formatMicroValue(0.44, 'µg')).toBe('0 µg');
  expect(formatMicroChip(MICRO_FIELDS[0], 2.54)).toBe('Fiber 2.5 g');
});
