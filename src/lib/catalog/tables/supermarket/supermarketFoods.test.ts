/*
 * Checks how supermarket rows become foods, and what holds across the assembled lists: the order
 * of aliases, the two listings of a shared id, which plain foods a shelf catalog retires, and that
 * pack photos point at foods that exist.
 */
import { expect, test } from 'vitest';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { emptyMicros } from '../../micros';
import { RAW_FOODS } from '../../prepare/rawFoods';
import { isTypicalTable } from '../../shelf/typicalTable';
import { requireFood } from '../seed';
import { SUPERMARKET_AISLE } from './aisle';
import { SUPERMARKET_CORE } from './core';
import { SUPERMARKET_MORE } from './more';
import { PHOTO_PACKS } from './photoPacks';
import { supermarketFood } from './row';
import { SUPERMARKET_FOODS } from './supermarketFoods';

test('a row becomes a branded food with prefixed ids, and none of the micronutrients of the dish of its slug', () => {
  // The row's sugars of 0 are expected to read the same as an empty value, so sodium alone stands
  // out.
  expect(supermarketFood({ slug: 'graviera', nameEn: 'AB Graviera', nameEl: 'ΑΒ Γραβιέρα', kcal: 400, p: 27, c: 0, f: 32, grams: 30, sugars: 0, sodium: 700 })).toEqual({
    id: idFromSlug('sm-graviera'),
    source: 'greek_catalog',
    externalId: 'sm:graviera',
    nameEn: 'AB Graviera',
    nameEl: 'ΑΒ Γραβιέρα',
    aliases: ['ab graviera', 'αβ γραβιέρα'],
    cuisineTags: ['greek', 'supermarket'],
    kcal100g: 400,
    protein100g: 27,
    carb100g: 0,
    fat100g: 32,
    typicalPlatedGrams: 30,
    dataType: 'branded',
    micros: { ...emptyMicros(), sodiumMg: 700 },
  });
});

test('a Sklavenitis product answers to its brand and then to the chain', () => {
  const { aliases } = requireFood(SUPERMARKET_FOODS, 'sm:skl-226682');
  // The first two aliases are the product's names in lower case, so the slice leaves what the row
  // and the chain add.
  expect(aliases.slice(2)).toEqual(['κόκα κόλα λάιτ', 'sklavenitis', 'σκλαβενίτης', 'σκλαβενιτης', 'sklaveniti']);
});

test('a Violanta biscuit is listed by the pack for AB, and afterwards by the serving under its brand', () => {
  // A filter, because requireFood would stop at the first of the two.
  const twins = SUPERMARKET_FOODS.filter((food) => food.externalId === 'sm:abp-7235268');
  // The brand's listing alone carries the form without an accent, which tells the two apart.
  expect(twins.map((food) => [food.typicalPlatedGrams, food.aliases.includes('βιολαντα')])).toEqual([
    [150, false],
    [25, true],
  ]);
});

test('outside the chains’ ranges, a shelf catalog retires only the plainest foods', () => {
  const retired = [...SUPERMARKET_CORE, ...SUPERMARKET_MORE, ...SUPERMARKET_AISLE].filter(isTypicalTable);
  expect(retired.map((food) => food.externalId)).toEqual(['sm:butter', 'sm:egg-supermarket', 'sm:cottage-cheese', 'sm:dodoni-butter', 'sm:delta-butter', 'sm:attiki-honey']);
});

test('every pack photo belongs to a built-in food', () => {
  const builtIn = new Set(RAW_FOODS.map((food) => food.externalId));
  // Comparing the strays with an empty list makes a failure name them.
  expect(Object.keys(PHOTO_PACKS).filter((externalId) => !builtIn.has(externalId))).toEqual([]);
});
