/*
 * Repairs foods whose listed energy is implausible. A diet drink with a sugared drink's table is
 * corrected first; otherwise a positive energy is left alone. An energy of 0 is computed from the
 * macronutrients, and failing that taken from a reference food, unless the food looks
 * calorie-free.
 */
import { atwaterKcal } from '../atwater';
import type { Food } from '../food';
import { bothNames, namesAndTags } from '../foodNames';
import { foodMacrosPer100g, type Macros } from '../macros';
import { wordTest } from '../wordTest';

/** Shops list diet soft drinks with the table of the sugared ones. */
const SUGARED_SOFT_DRINK: Macros = { kcal: 42, proteinG: 0, carbG: 10.6, fatG: 0 };
/**
 * Absolute, in kcal or grams: 42.05 kcal is about the furthest that still counts as 42.
 */
const TABLE_TOLERANCE = 0.05;
const DIET = wordTest('<zero>|<light>|<max>|<diet>|χωρ[ίι]ς ζ[άα]χαρη|sugar ?free');

const GENUINELY_ZERO = wordTest(
  '<water>|νερ[όο]|nero|μεταλλικ[όο]|σ[όο]δα|soda water|vinegar|ξ[ύυ]δι|zero|light|διαίτης|sweetener|γλυκαντ|αλ[άα]τι|<salt>',
);

/** Flavourings that are often listed without any table. */
const REFERENCE_FOODS: readonly (Macros & { test: RegExp })[] = [
  { test: wordTest('garlic|σκ[όο]ρδ'), kcal: 149, proteinG: 6.4, carbG: 33.1, fatG: 0.5 },
  { test: wordTest('onion|κρεμμ[ύυ]δ'), kcal: 40, proteinG: 1.1, carbG: 9.3, fatG: 0.1 },
  { test: wordTest('parsley|μα[ΐϊι]νταν|dill|[άα]νηθ'), kcal: 36, proteinG: 3, carbG: 6.3, fatG: 0.8 },
  { test: wordTest('tomato paste|ντοματοπολτ'), kcal: 82, proteinG: 4.3, carbG: 18.9, fatG: 0.5 },
  { test: wordTest('lemon juice|λεμον'), kcal: 22, proteinG: 0.4, carbG: 6.9, fatG: 0.2 },
];

function isMislabelledDietDrink(food: Food): boolean {
  const near = (value: number, expected: number) => Math.abs(value - expected) <= TABLE_TOLERANCE;
  return (
    near(food.kcal100g, SUGARED_SOFT_DRINK.kcal) &&
    near(food.protein100g, SUGARED_SOFT_DRINK.proteinG) &&
    near(food.carb100g, SUGARED_SOFT_DRINK.carbG) &&
    near(food.fat100g, SUGARED_SOFT_DRINK.fatG) &&
    DIET.test(bothNames(food))
  );
}

function looksCalorieFree(food: Food): boolean {
  return GENUINELY_ZERO.test(namesAndTags(food));
}

function referenceFor(food: Food): Macros | undefined {
  const names = bothNames(food);
  // The first match holds, so 'Garlic and onion paste' gets garlic's 149 kcal.
  return REFERENCE_FOODS.find(({ test }) => test.test(names));
}

export function withPlausibleEnergy(food: Food): Food {
  // Must come before the check for a positive energy, which the wrong 42 kcal would pass. The
  // sugars go too, as they belong to the sugared table.
  if (isMislabelledDietDrink(food)) {
    return { ...food, kcal100g: 1, carb100g: 0.1, micros: { ...food.micros, sugarsG: null } };
  }
  if (food.kcal100g > 0) return food;

  // With 10 g protein, 20 g carbohydrate and 5.05 g fat this is 40 + 80 + 45.45, stored as 165
  // kcal.
  const computedKcal = atwaterKcal(foodMacrosPer100g(food));
  if (computedKcal > 0) return { ...food, kcal100g: Math.round(computedKcal) };

  // Without this check, sparkling water with lemon juice would get the energy of lemon juice.
  const reference = looksCalorieFree(food) ? undefined : referenceFor(food);
  if (!reference) return food;
  return {
    ...food,
    kcal100g: reference.kcal,
    protein100g: food.protein100g || reference.proteinG,
    carb100g: food.carb100g || reference.carbG,
    fat100g: food.fat100g || reference.fatG,
  };
}
