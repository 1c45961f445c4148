import * as v from 'valibot';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { MEAL_SLOTS, SERVING_CONTEXTS } from '@/lib/meal/records';
import { isRecord, itemsOf } from '@/lib/values/json';
import { type FieldSchemas, Finite, orAbsent, validFields, validItems } from '@/lib/values/parse';
import {
  AMOUNTS_SEEN,
  READERS,
  type Reader,
  type ReadingsAllowance,
  type VisionAnswer,
  type VisionItem,
} from './reply';

const text = v.pipe(v.string(), v.trim(), v.nonEmpty());
const texts = v.pipe(
  v.array(v.unknown()),
  v.transform((list) => validItems(text, list)),
);
/** Some models write their numbers as texts: "350", "12,5" or "350 g". "1.200 g" may be either, so it is none. */
const figure = v.union([
  Finite,
  v.pipe(
    text,
    v.regex(/^(?![1-9]\d*[.,]\d{3}(?!\d))\d+([.,]\d+)? ?(g|mg|ml|kcal)?$/i),
    v.transform((written) => Number.parseFloat(written.replace(',', '.'))),
  ),
]);
const share = v.pipe(figure, v.minValue(0), v.maxValue(1));

const allowanceSchema = v.object({
  left: Finite,
  resetsAt: v.string(),
  busy: orAbsent(v.boolean()),
});

const ITEM_FIELDS: FieldSchemas<Required<VisionItem>> = {
  nameEn: text,
  nameEl: text,
  estimatedGrams: figure,
  confidence: share,
  catalogQueries: texts,
  offQueries: texts,
  brand: text,
  barcode: v.union([text, v.pipe(Finite, v.gtValue(0), v.transform(String))]),
  packGrams: v.pipe(figure, v.gtValue(0)),
  labelRead: v.boolean(),
  servingGrams: figure,
  amountSeen: v.picklist(AMOUNTS_SEEN),
  kind: v.picklist(FOOD_PICTURE_KINDS),
  modelKcal100g: figure,
  modelProtein100g: figure,
  modelCarb100g: figure,
  modelFat100g: figure,
  modelFiber100g: figure,
  modelSugars100g: figure,
  modelSodiumMg100g: figure,
  modelSatFat100g: figure,
};

const ANSWER_FIELDS: FieldSchemas<Required<Omit<VisionAnswer, 'items'>>> = {
  dishNameEn: text,
  dishNameEl: text,
  cuisine: text,
  mealSlotGuess: v.picklist(MEAL_SLOTS),
  overallConfidence: share,
  servingContext: v.picklist(SERVING_CONTEXTS),
  suggestedUserPortion: figure,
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

const readersSchema = v.object({
  readings: v.nullish(allowanceSchema, null),
  missing: v.optional(v.array(v.picklist(READERS)), []),
});

/** `readings` is null when the service reports no allowance. */
export function parseAllowanceReply(body: unknown): { readings: ReadingsAllowance | null; missing: Reader[] } {
  return v.parse(readersSchema, body);
}
