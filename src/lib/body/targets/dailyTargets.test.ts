/*
 * Checks the daily energy and macro targets by changing a few inputs of one reference person at a
 * time.
 */
import { expect, test } from 'vitest';
import { dailyTargets, type TargetInputs } from './dailyTargets';

/**
 * The basis of the table: 800 + 1125 - 150 + 5 = 1780 kcal basal, times 1.55 is 2759. Protein
 * takes 576 kcal and fat 504, which leaves 1679 / 4 = 419.75 g of carbohydrate.
 */
const MAN: TargetInputs = {
  weightKg: 80,
  heightCm: 180,
  age: 30,
  sex: 'male',
  activity: 'moderate',
  goalWeightKg: null,
  goalBodyFatPct: null,
  currentBodyFatPct: null,
  maintenanceKcal: null,
  deficitKcal: null,
  surplusKcal: null,
};

// A goal of 79.5 counts as near, since 79.5 * 1.015 is about 80.7, so the deficit is 250 and not
// 400. At 35 kg the least protein of 80 g gives way to the cap of 2.2 * 35 = 77. At 200 kg protein
// and fat need 2700 of 1600 kcal, so the carbohydrate stops at 0.
test.each<[string, Partial<TargetInputs>, object]>([
  ['no goal', {}, { bmr: 1780, tdee: 2759, kcal: 2759, proteinG: 144, fatG: 56, carbG: 419.75 }],
  ['an own maintenance', { maintenanceKcal: 2400 }, { tdee: 2400, kcal: 2400, estimatedMaintenance: 2759 }],
  ['an own maintenance of 0', { maintenanceKcal: 0 }, { tdee: 2759 }],
  ['a surplus', { deficitKcal: 0, surplusKcal: 200 }, { kcal: 2959 }],
  ['a goal weight and no deficit', { goalWeightKg: 70 }, { kcal: 2359 }],
  ['a goal weight and a deficit of 0', { goalWeightKg: 70, deficitKcal: 0 }, { kcal: 2759 }],
  ['only fat to lose', { goalWeightKg: 79.5, currentBodyFatPct: 20, goalBodyFatPct: 15 }, { kcal: 2509 }],
  ['a deficit below the floor', { sex: 'female', deficitKcal: 1500 }, { bmr: 1614, kcal: 1200 }],
  ['no sex given', { sex: 'unspecified', deficitKcal: 2000 }, { bmr: 1697, kcal: 1300 }],
  ['a light body', { weightKg: 35 }, { proteinG: 77, fatG: 40 }],
  ['protein and fat above the energy', { weightKg: 200, maintenanceKcal: 1600 }, { carbG: 0 }],
])('the targets with %s', (_case, inputs, expected) => {
  expect(dailyTargets({ ...MAN, ...inputs })).toMatchObject(expected);
});
