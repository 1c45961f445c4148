import * as v from 'valibot';
import { FOOD_SOURCES } from '@/lib/catalog/food';
import { isKind, type PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { compactMicros } from '@/lib/catalog/micros';
import { isMonthKey, monthKeyOf } from '@/lib/diary/monthKeys';
import { MONTHS_PER_PUT } from '@/lib/diary/sync/wire';
import { MEAL_SLOTS, MEAL_STATUSES, PORTION_SOURCES, SERVING_CONTEXTS } from '@/lib/meal/records';
import { Finite } from '@/lib/values/parse';
import { Day, Id, Instant, notAList, textUpTo } from '../http/fields';

// A refused meal never leaves its device. So these refuse only what another device could not store
// or merge, and leave it to the app whether an amount is believable.

/** Five times the longest that the app takes, a meal's description. */
const Text = textUpTo(10_000);
const OptionalText = v.nullable(Text);
const OptionalNumber = v.nullable(Finite);
const Whole = v.pipe(v.number(), v.safeInteger());

const WireMeal = v.object({
  id: Id,
  userId: Id,
  loggedAt: Instant,
  localDate: Day,
  timezone: Text,
  mealSlot: v.picklist(MEAL_SLOTS),
  status: v.picklist(MEAL_STATUSES),
  // It names a file on the sending device, and must name none on the next.
  photoLocalUri: v.pipe(
    v.string(),
    v.transform((): string => ''),
  ),
  photoRemotePath: v.nullable(Id),
  userPortion: Finite,
  portionSource: v.picklist(PORTION_SOURCES),
  notes: OptionalText,
  modelId: OptionalText,
  analysisVersion: Whole,
  confidenceOverall: OptionalNumber,
  autoSaved: v.boolean(),
  userEditedAt: v.nullable(Instant),
  deletedAt: v.nullable(Instant),
  createdAt: Instant,
  updatedAt: Instant,
  dishNameEl: OptionalText,
  dishNameEn: OptionalText,
  servingContext: v.nullable(v.picklist(SERVING_CONTEXTS)),
  portionRationale: OptionalText,
  hiddenCalorieWarnings: v.array(Text),
});

const WireItem = v.object({
  id: Id,
  mealId: Id,
  sortOrder: Whole,
  label: Text,
  labelEl: OptionalText,
  labelEn: OptionalText,
  rawModelLabel: OptionalText,
  foodId: OptionalText,
  estimatedGramsFull: Finite,
  userGramsOverride: OptionalNumber,
  itemPortion: OptionalNumber,
  kcalPer100g: Finite,
  proteinGPer100g: Finite,
  carbGPer100g: Finite,
  fatGPer100g: Finite,
  fiberGPer100g: OptionalNumber,
  micros: v.pipe(
    notAList(v.record(v.string(), OptionalNumber)),
    v.transform((micros) => compactMicros(micros)),
  ),
  source: v.picklist([...FOOD_SOURCES, 'model_direct']),
  confidence: OptionalNumber,
  visible: v.boolean(),
  kind: v.nullable(v.custom<PictureKind>(isKind)),
  packId: OptionalText,
});

/** Every meal once, and every item with its meal. */
const SentMonth = v.pipe(
  v.object({ meals: v.array(WireMeal), items: v.optional(v.array(WireItem), []) }),
  v.check(({ meals, items }) => {
    const ids = new Set(meals.map((meal) => meal.id));
    return ids.size === meals.length && items.every((item) => ids.has(item.mealId));
  }),
);

export const MonthKeyField = v.custom<string>(isMonthKey);

export const SentMonths = v.pipe(
  notAList(v.record(MonthKeyField, SentMonth)),
  v.maxEntries(MONTHS_PER_PUT),
  v.check((sent) => Object.entries(sent).every(([key, { meals }]) => meals.every((meal) => monthKeyOf(meal) === key))),
);
