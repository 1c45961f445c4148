/*
 * Pins the scoring from end to end: the points of each step, the effect of care, the choice of
 * reasons and the life of the caches. The worked examples cover typical foods, while `neutral`
 * isolates one factor at a time. Scoring reads a module-wide care set by default, so the tests
 * reset it after each run.
 */
import { afterEach, expect, test } from 'vitest';
import type { Food } from '../food';
import { compactMicros } from '../micros';
import { aFood } from '../testing/foods';
import { CARE_KEYS, type CareKey, setScoreCare } from './care';
import { foodQuality, forgetQuality, qualityOf, stepsWithReasons } from './foodQuality';
import { bandOf, type Quality } from './records';
import { CARE_EXAMPLES } from './tables/careExamples';

/**
 * Taken by position, and the score lists further down follow the same order.
 */
const [yogurt, bread, bar, cola] = CARE_EXAMPLES;

/** A food that takes no step until a case gives it a reason to. */
function neutral(fields: Partial<Food>): Food {
  // 100 kcal lies below 400, where energy begins to cost, and protein under 3 g earns nothing.
  return aFood({ kind: 'pack', kcal100g: 100, protein100g: 0, carb100g: 0, fat100g: 0, ...fields });
}

/**
 * Drops the base step and keys the rest. Two factors share the key `processing`, but they need
 * different levels, 1 and 4, so neither overwrites the other.
 */
function pointsOf({ steps }: Quality): Record<string, number> {
  return Object.fromEntries(steps.slice(1).map(({ key, points }) => [key, points]));
}

afterEach(() => setScoreCare([]));

test.each([
  [yogurt, { protein: 20, processing: 10 }, ['highProtein', 'wholeFood']],
  [bread, { sodium: -6.7, fibre: 10, group: 5 }, ['highFibre', 'wholeGrain']],
  [
    bar,
    { protein: 15, processing: -15, sugar: -2.3, sodium: -1.7, satFat: -8.5, fibre: 10 },
    ['highProtein', 'processed', 'highFibre'],
  ],
  [cola, { processing: -15, sugar: -12.4, group: -10 }, ['processed', 'highSugar', 'sugaryDrink']],
])('the example $0.key takes its steps from 50 and names its strongest reasons', ({ food }, points, reasons) => {
  const quality = foodQuality(food);
  expect(quality.steps[0]).toEqual({ key: 'base', points: 50 });
  // Comparing entries checks the order of the steps as well, which `toEqual` on plain objects
  // would ignore.
  expect(Object.entries(pointsOf(quality))).toEqual(Object.entries(points));
  // The bar's saturated fat costs 8.5 and passes its threshold of 7, yet it comes fourth by size
  // and is cut off.
  expect(quality.reasons).toEqual(reasons);
});

test.each<[readonly CareKey[], number[]]>([
  [[], [80, 58, 48, 13]],
  [['protein'], [90, 58, 48, 13]],
  [['fibre'], [80, 63, 53, 13]],
  [CARE_KEYS, [90, 60, 39, 0]],
])('caring about %j scores the examples %j', (care, scores) => {
  // Bread with every key: 50 - 6.7 × 1.5 + 10 × 1.5 + 5 is about 60. The bar stays at 48 under
  // protein care, because protein carries no care key at level 4.
  expect(CARE_EXAMPLES.map(({ food }) => foodQuality(food, new Set(care)).score)).toEqual(scores);
});

test('a weighted score shows which steps were cared for, what was cut off and the plain score', () => {
  const care = new Set(CARE_KEYS);
  // The weighted total is about -1.2, so the clamp step gives 1.2 back to reach 0.
  expect(foodQuality(cola.food, care)).toMatchObject({
    plain: 13,
    steps: [
      { key: 'base' },
      { key: 'processing', points: -22.5, cared: true },
      { key: 'sugar', points: -18.7, cared: true },
      { key: 'group', points: -10, group: 'sugary-drink' },
      { key: 'clamp', points: 1.2 },
    ],
  });
  // `plain` is present only where care changes the rounded score.
  expect(foodQuality(bar.food, new Set(['protein']))).not.toHaveProperty('plain');
});

test('care reorders the reasons but never makes one of a weak step', () => {
  // Sugar's 12.4 points weigh about 18.7 with care and so overtake the 15 for processing.
  expect(foodQuality(cola.food, new Set(['sugar'])).reasons).toEqual(['highSugar', 'processed', 'sugaryDrink']);
  // Care lifts 6.7 points to about 10, but the threshold of 10 is held against the unweighted
  // points.
  expect(foodQuality(bread.food, new Set(['sodium'])).reasons).not.toContain('highSodium');
});

const sugar = (sugarsG: number) => compactMicros({ sugarsG });

// Each case states the full set of steps after the base, so an unexpected step fails it too. For
// example, 22.5 g of sugar costs 10 points, halved to 5 for fruit, and 5.8 g costs about 0.46,
// which is under the half point that a step needs.
test.each<[string, Partial<Food>, Record<string, number>]>([
  [
    'a dish earns its share of vegetables',
    { kind: 'moussaka', kcal100g: 168, protein100g: 8.4 },
    { protein: 8.3, group: 11.3 },
  ],
  ['a share of 0 is a real share', { kind: 'moussaka', vegShare: 0 }, {}],
  ['soy protein counts for more than other plants’', { nameEn: 'Tofu', protein100g: 5 }, { protein: 8.3 }],
  [
    'oil is judged by its sort of fat, not its energy',
    { kind: 'olive-oil', group: 'olive-oil', kcal100g: 884, fat100g: 100, micros: compactMicros({ satFatG: 14 }) },
    { group: 30 },
  ],
  [
    'butter is judged by both amounts',
    { kind: 'butter', kcal100g: 717, fat100g: 81, micros: compactMicros({ satFatG: 51 }) },
    { satFat: -10, energy: -5 },
  ],
  ['a spirit loses most, and has no processing level', { group: 'alcohol', nova: 4, kcal100g: 231 }, { alcohol: -40 }],
  ['ultra-processing forfeits a bonus', { group: 'vegetables', nova: 4 }, { processing: -15 }],
  ['ultra-processing keeps a penalty', { group: 'processed-meat', nova: 4 }, { processing: -15, group: -10 }],
  ['frying is told from the name', { nameEl: 'Τηγανητά κολοκυθάκια' }, { fried: -10 }],
  ['the sugar of fruit costs half', { group: 'fruit', micros: sugar(22.5) }, { sugar: -5, group: 20 }],
  ['the sugar of plain milk is free', { kind: 'milk', micros: sugar(4.8) }, { processing: 10 }],
  ['a sugar-free name outweighs the label', { nameEn: 'Gum, sugar-free', micros: sugar(60) }, {}],
  [
    'a drink pays for every gram and gains nothing by fibre',
    { drink: true, micros: compactMicros({ sugarsG: 4, fiberG: 6 }) },
    { sugar: -5 },
  ],
  ['a rich drink is judged as food', { drink: true, kcal100g: 120, micros: sugar(4) }, {}],
  ['salt costs no more than 15', { micros: compactMicros({ sodiumMg: 5000 }) }, { sodium: -15 }],
  ['a step below half a point is dropped', { micros: sugar(5.8) }, {}],
])('%s', (_, fields, points) => {
  expect(pointsOf(foodQuality(neutral(fields)))).toEqual(points);
});

test('each band begins at its threshold', () => {
  expect([39, 40, 59, 60, 74, 75].map(bandOf)).toEqual(['treat', 'ok', 'ok', 'good', 'good', 'great']);
});

test('each reason goes to the step that gave it', () => {
  const explained = stepsWithReasons(foodQuality(bar.food)).filter(({ reasons }) => reasons.length > 0);
  expect(explained).toMatchObject([
    { key: 'protein', reasons: ['highProtein'] },
    { key: 'processing', reasons: ['processed'] },
    { key: 'fibre', reasons: ['highFibre'] },
  ]);
});

test('a cached score holds until the care changes or the food is forgotten', () => {
  const food = aFood(yogurt.food);
  expect(qualityOf(food)).toBe(qualityOf(food));

  setScoreCare(['protein']);
  expect(qualityOf(food).score).toBe(90);

  food.protein100g = 0;
  // The food was changed in place, so its identity still leads to the old score.
  expect(qualityOf(food).score).toBe(90);
  forgetQuality(food);
  // Without protein only the base of 50 and the 10 for whole food remain.
  expect(qualityOf(food).score).toBe(60);
});
