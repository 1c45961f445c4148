import type { FoodNames } from '@/lib/catalog/foodNames';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { MealSlot, ServingContext } from '@/lib/meal/records';

/** The ways of judging an amount that grounding tells apart. Any other is a plain estimate. */
export const AMOUNTS_SEEN = ['counted', 'whole_pack', 'measured', 'not_visible'] as const;
export type AmountSeen = (typeof AMOUNTS_SEEN)[number];

/** The model's own values per 100 g: from the label when it saw one, else its estimate. */
export interface ModelValues {
  modelKcal100g?: number;
  modelProtein100g?: number;
  modelCarb100g?: number;
  modelFat100g?: number;
  modelFiber100g?: number;
  modelSugars100g?: number;
  modelSodiumMg100g?: number;
  modelSatFat100g?: number;
}

export interface VisionItem extends FoodNames, ModelValues {
  /** On the whole plate, before any portion. */
  estimatedGrams?: number;
  confidence?: number;
  catalogQueries?: string[];
  /** Search phrases for the open food database. */
  offQueries?: string[];
  brand?: string;
  barcode?: string;
  packGrams?: number;
  labelRead?: boolean;
  servingGrams?: number;
  amountSeen?: AmountSeen;
  kind?: PictureKind;
}

/** What a service may be set up without: the model that reads meals, and the one that writes down speech. */
export const READERS = ['model', 'transcriber'] as const;
export type Reader = (typeof READERS)[number];

export interface ReadingsAllowance {
  left: number;
  /** When readings come back, as an ISO instant. */
  resetsAt: string;
  /** No reading is given until then, whatever is left. */
  busy?: boolean;
}

export interface VisionAnswer {
  dishNameEn: string;
  dishNameEl: string | null;
  cuisine: string;
  mealSlotGuess: MealSlot | 'unknown';
  overallConfidence: number | null;
  /** Absent for an unclear plate. */
  servingContext?: ServingContext;
  /** The share of what is in frame that the user ate. */
  suggestedUserPortion?: number;
  portionRationale?: string;
  hiddenCalorieWarnings: string[];
  items: VisionItem[];
  /** The allowance after this reading. */
  readings?: ReadingsAllowance;
  /** In the answer to an amendment: the meal's items that the note removes. */
  droppedNames?: string[];
}

export const READINGS_USED_UP = 'readings_used_up';

/** The body of a 403 or 429 that refuses a reading. */
export interface ReadingsRefusal {
  code: typeof READINGS_USED_UP;
  /** "daily" when the user's own readings are spent, "busy" when the service's are. */
  reason: 'daily' | 'busy';
  resetsAt?: string;
}
