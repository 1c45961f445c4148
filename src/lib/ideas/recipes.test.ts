/*
 * Checks the recipe book itself, the arithmetic of portions, the ranking and the sentences shown
 * with it. The tests run on the real `RECIPES`, so editing a recipe's ingredients, weights or
 * place in its table can change the expected values here. `ranking` narrows the book to one
 * category and prints each recipe with the kind of its reason.
 */
import { expect, test } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { emptyMacros } from '@/lib/catalog/macros';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { familiarIngredients, type RankOptions, rankRecipes } from './rankRecipes';
import type { Recipe, RecipeCategory } from './recipe';
import { RECIPES, recipeById } from './recipeBook';
import { formatMinutes, gramsFor, portionMacros, recipeAsFood } from './recipeMath';
import { leftAfterText, leftTodayText, reasonText } from './words';

const left = (kcal: number, proteinG = 0) => ({ ...emptyMacros(), kcal, proteinG });

function recipeOf(id: string): Recipe {
  const recipe = recipeById(id);
  if (!recipe) throw new Error(`No recipe ${id}`);
  return recipe;
}

function ranking(category: RecipeCategory, options: Partial<RankOptions>): string[] {
  const recipes = RECIPES.filter((recipe) => recipe.category === category);
  // By default nothing earns points or a reason, so each test switches on just what it is about.
  const ranked = rankRecipes(recipes, { familiar: new Set(), losing: false, remaining: null, ...options });
  return ranked.map(({ recipe, reason }) => `${recipe.id}: ${reason?.kind ?? 'none'}`);
}

test('every recipe is found by its id, and has as many short steps in Greek as in English', () => {
  for (const recipe of RECIPES) {
    expect(recipeById(recipe.id)).toBe(recipe);
    expect(recipe.steps.el).toHaveLength(recipe.steps.en.length);
    // Allows 15 to 94 characters before the closing full stop, all on one line.
    for (const step of [...recipe.steps.el, ...recipe.steps.en]) expect(step).toMatch(/^.{15,94}\.$/);
  }
  expect(recipeById('moussaka')).toBeNull();
});

test('a portion is its share of the pot, and is logged by rounded values per 100 g', () => {
  const salad = recipeOf('horiatiki');
  expect(portionMacros(salad).kcal).toBeCloseTo(398);
  expect(recipeAsFood(salad)).toMatchObject({
    externalId: 'recipe:horiatiki',
    kcal100g: 88.4,
    protein100g: 2.7,
    carb100g: 4.4,
    fat100g: 7.1,
    typicalPlatedGrams: 450,
  });
});

// 250 g for four is 62.5 g a portion, weighed in steps of 5 as 65; three portions are 187.5 g, in
// steps of 10, so 190. A quarter of a gram is raised to 1.
test.each([
  [1, 1, 1],
  [50, 1, 13],
  [250, 1, 65],
  [250, 3, 190],
])('%i g in a pot for four, scaled to %i, is weighed as %i g', (potGrams, portions, grams) => {
  expect(gramsFor(recipeOf('revithada'), potGrams, portions)).toBe(grams);
});

test('a time names hours and minutes only where it has them', () => {
  expect([59, 60, 150].map((minutes) => formatMinutes(minutes, 'h'))).toEqual(['59′', '1 h', '2 h 30′']);
});

test('an ingredient is familiar from its second meal on, hidden items aside', () => {
  // With the other labels null, only «Φακές» can match.
  const lentils = anItem({ label: 'Φακές', labelEl: null, labelEn: null });
  const mealOf = (...items: (typeof lentils)[]) => aMeal({ dishNameEl: null, dishNameEn: null, items });
  // Two mentions in one meal are one meal, and the second meal hides the item, so the count stays
  // at 1. Below, a Greek label and an English dish name add up to two.
  expect(familiarIngredients([mealOf(lentils, lentils), mealOf({ ...lentils, visible: false })])).toEqual(new Set());
  expect(familiarIngredients([mealOf(lentils), aMeal({ dishNameEn: 'Lentil soup' })])).toEqual(new Set(['lentils']));
});

// The third id names a banana, but its reason is "none": banana is not among its first two
// ingredients.
test('only the two leading ingredients make a recipe familiar', () => {
  expect(ranking('breakfast', { familiar: new Set(['yogurt', 'banana']), losing: true }).slice(0, 3)).toEqual([
    'yogurt-strawberries-oats: familiar',
    'overnight-oats-apple: familiar',
    'oats-banana-walnuts: none',
  ]);
});

// The chicken salad leads through its protein point while losing, whatever the reason shown. At
// 801 and 149 kcal the day is outside the range for "fits", so the protein shows instead; without
// losing, the point goes too and the order of the book decides.
test.each([
  [500, true, ['chicken-lettuce-salad: fits', 'horiatiki: fits']],
  [801, true, ['chicken-lettuce-salad: protein', 'horiatiki: none']],
  [149, true, ['chicken-lettuce-salad: protein', 'horiatiki: none']],
  [801, false, ['horiatiki: none', 'dakos: none']],
])('with %i kcal left and losing %s, the salads begin %j', (kcal, losing, first) => {
  expect(ranking('salad', { losing, remaining: left(kcal) }).slice(0, 2)).toEqual(first);
});

test('a day counts as over its target only beyond 40 kcal', () => {
  const t = stringsFor('en');
  expect(leftTodayText(t, left(-40, -3))).toBe('Left for today: 0 kcal and 0 g of protein.');
  expect(leftTodayText(t, left(-41))).toBe('41 kcal over today’s target.');
  // The difference is what is judged: 100 − 140 is −40 and still reads as 0, while 100 − 141 is
  // −41 and counts as over.
  expect(leftAfterText(t, left(100, 5), left(140, 9))).toBe('After this, 0 kcal and 0 g protein are left for today.');
  expect(leftAfterText(t, left(100), left(141))).toBe('This would put today 41 kcal over target.');
});

// After «Με» the name must stand in lower case and in the accusative: «σολομό», not «Σολομός».
test('the Greek reason names an ingredient as it reads in a sentence', () => {
  const t = stringsFor('el');
  expect(reasonText(t, 'el', { kind: 'familiar', ingredient: 'salmon' })).toBe('Με σολομό, που τρως συχνά');
  expect(reasonText(t, 'el', { kind: 'familiar', ingredient: 'lentils' })).toBe('Με φακές, που τρως συχνά');
});
