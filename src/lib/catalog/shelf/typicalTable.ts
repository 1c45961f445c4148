import { roundTo } from '@/lib/values/numbers';
import type { Food } from '../food';
import { isPkFood } from './pkId';

/** What the built-in supermarket products carry when their own label isn't known: kcal, protein, carbohydrate, fat. */
const TYPICAL_TABLES: ReadonlySet<string> = new Set([
  '97|9|3.5|5',
  '62|3.4|4.8|3.5',
  '42|1|3.2|2.8',
  '330|22|1.5|27',
  '98|11|3.4|4.3',
  '145|18|1.5|7.5',
  '265|9|49|3.2',
  '380|11|72|5.5',
  '379|8|67|7',
  '536|6.6|53|33',
  '480|6.5|68|20',
  '545|6.5|58|32',
  '42|0|10.6|0',
  '0|0|0|0',
  '45|0.5|10.4|0.1',
  '2|0.1|0|0',
  '1|0|0.2|0',
  '40|1|9|0.2',
  '25|1.2|4.5|0.2',
  '55|0.7|13|0.2',
  '78|5|12|1',
  '255|8|28|12',
  '210|3.5|26|11',
  '165|21|0|9',
  '120|20|0|4',
  '180|8|22|6',
  '350|12|70|1.5',
  '350|7|77|0.9',
  '884|0|0|100',
  '145|1|4|15',
  '90|7|8|3',
  '304|0.3|82|0',
  '250|0.4|62|0.1',
  '588|6|57|36',
  '607|20|16|54',
  '155|13|1.1|11',
  '717|0.9|0.1|81',
  '130|4|6|10',
  '292|2.2|3.2|30',
  '245|5.5|4|23',
  '364|10|76|1',
  '387|0|100|0',
  '110|1.2|12|6',
  '516|13|48|32',
]);

/** Whether a supermarket food has only the values typical of its shelf, and not those of its own label. */
export function isTypicalTable(food: Food): boolean {
  if (food.source !== 'greek_catalog' || !food.cuisineTags.includes('supermarket')) return false;
  if (isPkFood(food)) return food.cuisineTags.includes('typical');

  const table = [food.kcal100g, food.protein100g, food.carb100g, food.fat100g];
  return TYPICAL_TABLES.has(table.map((value) => roundTo(value, 1)).join('|'));
}
