import * as v from 'valibot';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { MEAL_SLOTS, SERVING_CONTEXTS } from '@/lib/diary/records';
import { isRecord, itemsOf } from '@/lib/values/json';
import { type FieldSchemas, Finite, orAbsent, validFields, validItems } from '@/lib/values/parse';
import { AMOUNTS_SEEN, type ReadingsAllowance, type VisionAnswer, type VisionItem } from './reply';

const text = v.pipe(v.string(), v.trim(), v.nonEmpty());
const texts = v.pipe(
  v.array(v.unknown()),
  v.transform((list) => validItems(text, list)),
);
const share = v.pipe(v.number(), v.minValue(0), v.maxValue(1));

const allowanceSchema = v.object({
  left: Finite,
  resetsAt: v.string(),
  busy: orAbsent(v.boolean()),
});

const ITEM_FIELDS: FieldSchemas<Required<VisionItem>> = {
  nameEn: text,
  nameEl: text,
  estimatedGrams: Finite,
  confidence: share,
  catalogQueries: texts,
  offQueries: texts,
  brand: text,
  barcode: v.union([text, v.pipe(Finite, v.gtValue(0), v.transform(String))]),
  packGrams: v.pipe(Finite, v.gtValue(0)),
  labelRead: v.boolean(),
  servingGrams: Finite,
  amountSeen: v.picklist(AMOUNTS_SEEN),
  kind: v.picklist(FOOD_PICTURE_KINDS),
  modelKcal100g: Finite,
  modelProtein100g: Finite,
  modelCarb100g: Finite,
  modelFat100g: Finite,
  modelFiber100g: Finite,
  modelSugars100g: Finite,
  modelSodiumMg100g: Finite,
  modelSatFat100g: Finite,
};

const ANSWER_FIELDS: FieldSchemas<Required<Omit<VisionAnswer, 'items'>>> = {
  dishNameEn: text,
  dishNameEl: text,
  cuisine: text,
  mealSlotGuess: v.picklist(MEAL_SLOTS),
  overallConfidence: share,
  servingContext: v.picklist(SERVING_CONTEXTS),
  suggestedUserPortion: Finite,
  portionRationale: text,
  hiddenCalorieWarnings: texts,
  readings: allowanceSchema,
  droppedNames: texts,
};

/** A food named only in Greek goes by that name in both languages; one without a name is no food. */
function parseItem(entry: Record<string, unknown>): VisionItem | null {
  const fields = validFields(ITEM_FIELDS, entry);
  const nameEn = fields.nameEn ?? fields.nameEl;
  return nameEn ? { nameEl: null, ...fields, nameEn } : null;
}

/** A model wrote the answer, so a field that makes no sense counts as not given and costs nothing else. */
export function parseVisionAnswer(body: unknown): VisionAnswer {
  if (!isRecord(body)) throw new Error('The answer is not a JSON object');
  return {
    dishNameEn: '',
    dishNameEl: null,
    cuisine: 'other',
    mealSlotGuess: 'unknown',
    overallConfidence: null,
    hiddenCalorieWarnings: [],
    ...validFields(ANSWER_FIELDS, body),
    items: itemsOf(body.items)
      .filter(isRecord)
      .flatMap((entry) => parseItem(entry) ?? []),
  };
}

/** Null when the service reports no allowance. */
export function parseAllowanceReply(body: unknown): ReadingsAllowance | null {
  return v.parse(v.object({ readings: v.nullish(allowanceSchema, null) }), body).readings;
}
