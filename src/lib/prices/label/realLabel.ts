import type { Food } from '@/lib/catalog/food';
import { catalogFoodOf } from '@/lib/catalog/load/foodById';
import { compactMicros } from '@/lib/catalog/micros';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { forgetQuality } from '@/lib/catalog/quality/foodQuality';
import { pick } from '@/lib/values/records';

const LABEL_FIELDS = ['kcal100g', 'protein100g', 'carb100g', 'fat100g', 'micros', 'cuisineTags'] as const;

/** The food with its own label in place of the values typical of its kind. */
export function withRealLabel(food: Food, table: LabelTable): Food {
  const [kcal, proteinG, carbG, fatG, fiberG, sugarsG, satFatG, sodiumMg] = table;
  return {
    ...food,
    kcal100g: kcal ?? food.kcal100g,
    protein100g: proteinG ?? food.protein100g,
    carb100g: carbG ?? food.carb100g,
    fat100g: fatG ?? food.fat100g,
    micros: compactMicros({ fiberG, sugarsG, satFatG, sodiumMg }),
    cuisineTags: food.cuisineTags.filter((tag) => tag !== 'typical'),
  };
}

/** Changes the loaded catalog's record in place, so that whoever holds it sees the label. */
export function rememberRealLabel(labelled: Food): void {
  const food = catalogFoodOf(labelled.id);
  if (!food) return;
  Object.assign(food, pick(labelled, LABEL_FIELDS));
  forgetQuality(food);
}
