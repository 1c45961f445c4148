/*
 * Checks the steps between a food and its item in a meal: the title made from item names, the
 * merging of equal foods, the search for a shelf product and the unit of measure. Most cases name
 * a plain item and look at one result.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import { pricesQuery } from '@/lib/catalog/packs/foodPrices';
import { priceList } from '@/lib/catalog/shelf/prices';
import { aFood, aShelfRow } from '@/lib/catalog/testing/foods';
import { addItemMerging } from '@/lib/meal/itemList';
import { anItem } from '@/lib/meal/testing/meals';
import { mealItemFromFood } from './buildItems';
import { itemMeasure } from './itemMeasure';
import { mealTitleFromItems } from './title';

const named = (name: string) => anItem({ label: name, labelEn: name });

// Names are trimmed, some foods give way to others, and a name that differs only in case and
// accents is not repeated. Without items there is no title.
test.each([
  [['Yogurt', 'Banana', 'Honey'], 'Yogurt'],
  [['Bread', 'Olive oil'], 'Bread and Olive oil'],
  [['Moussaka', ' Horiatiki ', 'Φέτα', 'Wine'], 'Moussaka, Horiatiki and Wine'],
  [['Crepe', 'Ham'], 'Crepe'],
  [['Spanakopita', 'Souvlaki pita'], 'Spanakopita'],
  [['φετα', 'Φέτα'], 'φετα'],
  [[], null],
])('%j is titled %s', (names, title) => {
  expect(mealTitleFromItems(names.map(named)).en).toBe(title);
});

test("a title takes the other language's name where it must, and no hidden item", () => {
  const items = [
    anItem({ labelEn: 'Lentils', labelEl: 'Φακές' }),
    anItem({ labelEn: 'Wine', labelEl: '' }),
    anItem({ labelEn: 'Fries', visible: false }),
  ];
  expect(mealTitleFromItems(items)).toEqual({ en: 'Lentils and Wine', el: 'Φακές και Wine' });
});

test('an added food grows its visible item, and nothing else merges', () => {
  const rice = anItem({ foodId: 'rice', estimatedGramsFull: 120, userGramsOverride: 100 });
  const more = anItem({ id: 'more', foodId: 'rice', estimatedGramsFull: 50 });

  // The sum starts from the 100 g that the user set, not from the estimate of 120: 100 + 50 = 150,
  // written to both fields.
  expect(addItemMerging([rice], more)).toEqual([{ ...rice, estimatedGramsFull: 150, userGramsOverride: 150 }]);
  // A hidden item must not grow, as the added food would then stay out of sight.
  expect(addItemMerging([{ ...rice, visible: false }], more)).toHaveLength(2);
  // Without a food id, an equal name is not enough to merge.
  expect(addItemMerging([named('Soup')], named('Soup'))).toHaveLength(2);
});

test("an item's shelf product comes from the food's id, its alias or prices already fetched", () => {
  const queryClient = new QueryClient();
  const matched = aFood({ externalId: 'off:12345678' });
  // Fills the cache by hand, so that the third food finds its product without a request. The
  // fourth has no prices there and ends with null.
  queryClient.setQueryData(pricesQuery(matched).queryKey, priceList(aShelfRow({ id: 'matched' }), {}));
  const foods = [
    aFood({ externalId: 'pk:own', aliases: ['pk:alias'] }),
    aFood({ aliases: ['yogurt', 'pk:alias'] }),
    matched,
    aFood({ externalId: 'off:87654321' }),
  ];

  const packIds = foods.map((food) => mealItemFromFood('meal', food, 100, 0, queryClient).packId);
  expect(packIds).toEqual(['own', 'alias', 'matched', null]);
});

test.each([
  ['Gin and tonic', 'liquid', 'ml'],
  ['Milk pie', 'weighed', 'g'],
])('"%s" is measured as its food is, which is %s', (name, tag, unit) => {
  // The food's tag decides here, so a milk pie is weighed in grams despite the milk in its name.
  expect(itemMeasure(named(name), aFood({ cuisineTags: [tag] })).unit).toBe(unit);
});
