import { expect, test } from 'vitest';
import { groupBy } from '@/lib/values/lists';
import { atwaterKcal, shouldPreferAtwater } from '../atwater';
import type { Food } from '../food';
import { foodMacrosPer100g } from '../macros';
import { runNow } from '../slices';
import { SUPERMARKET_VIOLANTA } from '../tables/supermarket/violanta';
import { catalogFoodsSlices, RAW_FOODS } from './rawFoods';
import { isMultipackName } from './singleServing';

/** In a food of few calories, acids and rounding alone pass any share of them. */
const SLACK_KCAL = 10;

/** Sweetcorn, bran, cocoa and pepper are digested less than the general factors assume, and vinegar's energy is its acid. */
const OWN_FACTORS = ['usda:11168', 'usda:20033', 'usda:19165', 'usda:02030', 'usda:02068', 'usda:02069'];

const CATALOG = runNow(catalogFoodsSlices());

function idsWhere(isWrong: (food: Food) => boolean): string[] {
  return CATALOG.filter(isWrong).map(({ externalId }) => externalId);
}

test.each(['id', 'externalId'] as const)(
  'no two built-in foods share an %s, but for the biscuits that AB lists too',
  (field) => {
    const shared = [...groupBy(RAW_FOODS, (food) => food[field]).values()].filter((foods) => foods.length > 1);
    expect(shared.flatMap((foods) => foods.slice(1))).toEqual(SUPERMARKET_VIOLANTA);
  },
);

test("every food's energy agrees with its macronutrients", () => {
  const disagrees = (food: Food) => {
    const { kcal100g, micros } = food;
    const computedKcal = atwaterKcal(foodMacrosPer100g(food));
    if (food.group === 'alcohol') return kcal100g < computedKcal;

    // Fibre gives 2 kcal a gram; some sources count it among the carbohydrates and others apart from them.
    const slack = SLACK_KCAL + 2 * (micros.fiberG ?? 0);
    return Math.abs(kcal100g - computedKcal) > slack && shouldPreferAtwater(kcal100g, computedKcal);
  };
  expect(idsWhere(disagrees)).toEqual(OWN_FACTORS);
});

test('no food holds more than 100 g of macronutrients in 100 g', () => {
  expect(idsWhere((food) => food.protein100g + food.carb100g + food.fat100g > 100.5)).toEqual([]);
});

test('every prepared food has the name of one unit', () => {
  expect(idsWhere(({ nameEn, nameEl }) => !nameEn || [nameEn, nameEl ?? ''].some(isMultipackName))).toEqual([]);
});
