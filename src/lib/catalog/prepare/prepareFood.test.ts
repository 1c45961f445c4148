/*
 * Checks the preparation of listed foods through its three results: the name of one unit, a
 * plausible energy and a likely serving. Most cases run the whole of `prepareCatalogFood`, so a
 * change in one step can show up in another's tests.
 */
import { describe, expect, test } from 'vitest';
import type { Food } from '../food';
import type { PictureKind } from '../kinds/pictureKind';
import { compactMicros } from '../micros';
import { aFood } from '../testing/foods';
import { prepareCatalogFood } from './prepareFood';
import { singleServingName } from './singleServing';

describe('names', () => {
  // A multiplier goes and the unit's size stays, and a count of pieces goes altogether. '6x1 5lt'
  // is read as six of 1.5 lt. The 12 in 'Β12' belongs to a word and is no count, so that name
  // stays whole.
  test.each([
    ['Γιαούρτι 4 x 200g', 'Γιαούρτι 200g'],
    ['Νερό 6x1 5lt', 'Νερό 1.5lt'],
    ['Νερό 6×1,5 lt', 'Νερό 1,5 lt'],
    ['ΜΠΑΡΕΣ 5Χ25ΓΡ -', 'ΜΠΑΡΕΣ 25ΓΡ'],
    ['Αυγά 6 τεμ.', 'Αυγά'],
    ['Αυγά 6 τεμάχια μεγάλα', 'Αυγά μεγάλα'],
    ['Pies, 4 pcs', 'Pies'],
    ['Μπάρα 2 x 3 γραμμές', 'Μπάρα 2 x 3 γραμμές'],
    ['Βιταμίνη Β12 τεμ', 'Βιταμίνη Β12 τεμ'],
  ])('%s is one unit as %s', (listed, single) => {
    expect(singleServingName(listed)).toBe(single);
  });

  test('a renamed food is still found by its listed names', () => {
    const listed = aFood({ nameEn: 'Yogurt', nameEl: 'Γιαούρτι 4x200g', aliases: ['yogurt'] });

    expect(prepareCatalogFood(listed)).toMatchObject({
      nameEl: 'Γιαούρτι 200g',
      aliases: ['yogurt', 'γιαούρτι 4x200g'],
    });
    // The listed record itself must not be changed.
    expect(listed.nameEl).toBe('Γιαούρτι 4x200g');
  });

  test('a food that needs nothing comes back as the same record', () => {
    const food = aFood();
    // `toBe` asks for the same object, so no step may copy a food that it leaves as it is.
    expect(prepareCatalogFood(food)).toBe(food);
  });
});

describe('energy', () => {
  const noTable = { kcal100g: 0, protein100g: 0, carb100g: 0, fat100g: 0 };
  const sugared = { ...noTable, kcal100g: 42, carb100g: 10.6, micros: compactMicros({ sugarsG: 10.6, sodiumMg: 8 }) };

  // Only the fields named in the last column are compared. 'Cola Delight' has 'light' inside a
  // word, so it keeps its 42 kcal, and the sparkling water keeps its 0 despite the lemon juice.
  test.each<[string, Partial<Food>, Partial<Food>]>([
    ['Cola Zero', sugared, { kcal100g: 1, carb100g: 0.1, micros: compactMicros({ sodiumMg: 8 }) }],
    ['Λεμονάδα ΧΩΡΙΣ ΖΑΧΑΡΗ', sugared, { kcal100g: 1 }],
    ['Cola Delight', sugared, { kcal100g: 42 }],
    ['Bar', { kcal100g: 0, protein100g: 10, carb100g: 20, fat100g: 5.05 }, { kcal100g: 165 }],
    ['Sparkling water with lemon juice', noTable, { kcal100g: 0 }],
    ['Garlic and onion paste', noTable, { kcal100g: 149, protein100g: 6.4, carb100g: 33.1, fat100g: 0.5 }],
    ['Μαϊντανός', noTable, { kcal100g: 36 }],
    ['Something unknown', noTable, { kcal100g: 0 }],
  ])('of %s is made plausible', (nameEn, listed, prepared) => {
    expect(prepareCatalogFood(aFood({ nameEn, ...listed }))).toMatchObject(prepared);
  });
});

describe('servings', () => {
  // A pack is not always a serving: 125 g of butter is served as 10 g and 125 g of mozzarella as
  // 40 g, but a 38 g wafer whole. With no listed grams the energy tells: 100 g at 200 kcal, 30 g
  // at 700 kcal.
  test.each<[string, PictureKind | undefined, number, number | null, number]>([
    ['Butter 125g', undefined, 717, 125, 10],
    ['Dry red wine 750ml', undefined, 78, 750, 150],
    ['Lager 500ml', 'wine', 42, 500, 500],
    ['Ούζο 200ml', undefined, 225, 200, 50],
    ['Evaporated milk 400g', undefined, 132, 400, 30],
    ['Milk 1L', undefined, 63, 1000, 250],
    ['Μέλι θυμαρίσιο', undefined, 304, 450, 15],
    ['Sea salt', undefined, 0, 500, 1],
    ['Balsamic', 'sauce', 88, 250, 30],
    ['Chocolate 100g', undefined, 540, 100, 25],
    ['Wafer 38g', 'chocolate', 535, 38, 38],
    ['Mozzarella 125g', undefined, 254, 125, 40],
    ['Cottage 225g', 'cheese', 82, 225, 225],
    ['Ground coffee', undefined, 350, 250, 5],
    ['Tsoureki 200g', undefined, 355, 200, 100],
    ['Pizza 350g', 'frozen', 238, 350, 350],
    ['Mystery', undefined, 200, null, 100],
    ['Mystery', undefined, 700, null, 30],
  ])('%s (%s, %i kcal, listed as %s g) is served as %i g', (nameEn, kind, kcal100g, typicalPlatedGrams, grams) => {
    const food = aFood({ nameEn, kind, dataType: 'branded', kcal100g, typicalPlatedGrams });
    expect(prepareCatalogFood(food).typicalPlatedGrams).toBe(grams);
  });
});
