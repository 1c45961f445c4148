/*
 * Valibot schemas for a model's reading of a meal and for its amendment of one. The item shape
 * nests in the meal's, whose fields the amendment spreads, so a change to either of the first two
 * reaches the amendment too. Each object is strict: a key that is not listed here fails
 * validation.
 */
import * as v from 'valibot';
import { AMOUNTS_SEEN } from '@/lib/analysis/reply';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { MEAL_SLOTS, SERVING_CONTEXTS } from '@/lib/meal/records';

// Endpoints that enforce a schema want every field required, so null stands for "not given".
// A model writes in this order: what it sees comes before what it concludes.

const Texts = v.array(v.string());
const MaybeText = v.nullable(v.string());
const MaybeNumber = v.nullable(v.number());

/**
 * What was seen, such as `labelRead` and `amountSeen`, stands before `estimatedGrams`, so keep
 * that order when adding fields.
 */
const ItemShape = v.strictObject({
  nameEn: v.string(),
  nameEl: v.string(),
  kind: v.picklist(FOOD_PICTURE_KINDS),
  brand: MaybeText,
  barcode: MaybeText,
  packGrams: MaybeNumber,
  labelRead: v.boolean(),
  amountSeen: v.picklist([...AMOUNTS_SEEN, 'estimated']),
  estimatedGrams: v.number(),
  servingGrams: MaybeNumber,
  modelKcal100g: v.number(),
  modelProtein100g: v.number(),
  modelCarb100g: v.number(),
  modelFat100g: v.number(),
  modelFiber100g: MaybeNumber,
  modelSugars100g: MaybeNumber,
  modelSatFat100g: MaybeNumber,
  modelSodiumMg100g: MaybeNumber,
  catalogQueries: Texts,
  offQueries: Texts,
  confidence: v.number(),
});

export const MealShape = v.strictObject({
  items: v.array(ItemShape),
  dishNameEn: v.string(),
  dishNameEl: v.string(),
  cuisine: v.picklist(['greek', 'mediterranean', 'other']),
  mealSlotGuess: v.picklist([...MEAL_SLOTS, 'unknown']),
  servingContext: v.picklist([...SERVING_CONTEXTS, 'unclear']),
  portionRationale: v.string(),
  suggestedUserPortion: v.number(),
  hiddenCalorieWarnings: Texts,
  overallConfidence: v.number(),
});

/**
 * `droppedNames` goes before the spread to be written ahead of the items.
 */
export const AmendmentShape = v.strictObject({ droppedNames: Texts, ...MealShape.entries });
