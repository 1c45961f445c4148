/*
 * Gives the parser a sound answer, one full of odd values and a list with nameless entries, and
 * compares what is left of each.
 */
import { expect, test } from 'vitest';
import { parseVisionAnswer } from './parseReply';
import { anAnswer, aVisionItem, modelValues } from './testing/answers';

test('a sound answer comes through whole', () => {
  const pot = aVisionItem('Yogurt', {
    ...modelValues(70, 10, 3, 0),
    nameEl: 'Γιαούρτι',
    estimatedGrams: 200,
    offQueries: ['fage total'],
    barcode: '05201054016305',
    amountSeen: 'whole_pack',
    kind: 'yogurt',
  });
  const answer = anAnswer([pot], { droppedNames: ['Bread'], readings: { left: 0, resetsAt: 'soon', busy: true } });
  expect(parseVisionAnswer(answer)).toEqual(answer);
});

test('a field that makes no sense counts as not given, and the rest stands', () => {
  // A confidence of 85 lies outside 0 to 1, "1.200 g" could be 1.2 or 1200, a pack must weigh more
  // than 0, and a blank brand trims to nothing.
  const answer = parseVisionAnswer({
    dishNameEn: 'Lunch',
    mealSlotGuess: 'brunch',
    servingContext: 'buffet',
    overallConfidence: 85,
    hiddenCalorieWarnings: ['Oil', 7],
    readings: { left: 'many' },
    items: [
      {
        nameEn: 'Feta',
        estimatedGrams: '1.200 g',
        modelKcal100g: 'plenty',
        packGrams: 0,
        brand: ' ',
        kind: 'dairy',
        amountSeen: 'guessed',
      },
    ],
  });
  // Fields with a default fall back to it, the others are left out, and the list of warnings loses
  // just its 7.
  expect(answer).toEqual({
    dishNameEn: 'Lunch',
    dishNameEl: null,
    cuisine: 'other',
    mealSlotGuess: 'unknown',
    overallConfidence: null,
    hiddenCalorieWarnings: ['Oil'],
    items: [aVisionItem('Feta')],
  });
});

test('a barcode may be a number, and a food needs one name', () => {
  const { items } = parseVisionAnswer({
    items: [{ nameEl: 'Φέτα', barcode: 5201054016305 }, { estimatedGrams: 5 }, null],
  });
  // The Greek name fills both languages, and the entry without a name and the null drop out.
  expect(items).toEqual([{ nameEn: 'Φέτα', nameEl: 'Φέτα', barcode: '5201054016305' }]);
});
