import type { Food } from '../food';
import { FOOD_CLASSES } from '../tables/foodClasses';

const MEASURE_TAGS = { g: 'weighed', ml: 'liquid' };

/** A built-in food with the class that the table gives it; one without a row comes back as it is. */
export function withClass(food: Food, row = FOOD_CLASSES[food.externalId]): Food {
  if (!row) return food;
  const otherTags = food.cuisineTags.filter((tag) => !Object.values(MEASURE_TAGS).includes(tag));
  return {
    ...food,
    kind: row.k,
    drink: row.dr === 1,
    nova: row.nv,
    group: row.g,
    ...(row.vs !== undefined && { vegShare: row.vs }),
    cuisineTags: [...otherTags, MEASURE_TAGS[row.ms]],
  };
}
