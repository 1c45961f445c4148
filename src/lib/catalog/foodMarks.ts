import type { Food } from './food';
import { isPkFood } from './shelf/pkId';
import { isTypicalTable } from './shelf/typicalTable';

export function isCrepeTopping({ dataType, cuisineTags }: Food): boolean {
  return dataType === 'ingredient' && cuisineTags.includes('crepe-filling');
}

/** Whether a product's values are not those of its label. A built-in product's are estimates, however exact they look. */
export function hasEstimatedValues(food: Food): boolean {
  return isTypicalTable(food) || (food.source === 'greek_catalog' && food.dataType === 'branded' && !isPkFood(food));
}
