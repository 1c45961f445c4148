import { namesRefer } from '@/lib/analysis/amendment/names';
import { parseVisionAnswer } from '@/lib/analysis/parseReply';
import type { ModelValues, VisionAnswer, VisionItem } from '@/lib/analysis/reply';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { MAX_KCAL_PER_100G } from '@/lib/catalog/atwater';
import { sodiumMgOf } from '@/lib/catalog/salt';
import { sumBy, unique } from '@/lib/values/lists';
import { numberOf, textOf } from '../outside/foreignValues';

const MOST_ITEMS = 25;
const MOST_PHRASES = 6;
const SENTENCE_LENGTH = 240;
const MOST_GRAMS = 5000;
const LEAST_PORTION = 0.01;
const MOST_SODIUM_MG = sodiumMgOf(100);
/** Estimates and rounding take the sum a little past 100 g. */
const MOST_MACROS_G = 105;
const DOUBTFUL = 0.3;

/** Absent when it is impossible. The app then takes the catalog's figure, which is nearer the truth than any limit. */
function possible(value: number | undefined, max: number, min = 0): number | undefined {
  return numberOf(value, min, max) ?? undefined;
}

function distinctTexts(texts: string[] = [], maxLength?: number): string[] {
  return unique(texts.flatMap((text) => textOf(text, maxLength) ?? []));
}

function phrases(texts?: string[], maxLength?: number): string[] {
  return distinctTexts(texts, maxLength).slice(0, MOST_PHRASES);
}

function possibleValues(item: VisionItem): ModelValues {
  const macros = [item.modelProtein100g, item.modelCarb100g, item.modelFat100g];
  // Most likely they are the values of the whole portion, and then so are all the others.
  if (sumBy(macros, (grams) => grams ?? 0) > MOST_MACROS_G) return {};
  return {
    modelKcal100g: possible(item.modelKcal100g, MAX_KCAL_PER_100G),
    modelProtein100g: possible(item.modelProtein100g, 100),
    modelCarb100g: possible(item.modelCarb100g, 100),
    modelFat100g: possible(item.modelFat100g, 100),
    modelFiber100g: possible(item.modelFiber100g, 100),
    modelSugars100g: possible(item.modelSugars100g, 100),
    modelSatFat100g: possible(item.modelSatFat100g, 100),
    modelSodiumMg100g: possible(item.modelSodiumMg100g, MOST_SODIUM_MG),
  };
}

function soundItem(item: VisionItem): VisionItem | null {
  const nameEl = textOf(item.nameEl);
  const nameEn = textOf(item.nameEn) ?? nameEl;
  if (!nameEn) return null;
  return {
    nameEn,
    nameEl,
    kind: item.kind,
    confidence: item.confidence,
    amountSeen: item.amountSeen,
    estimatedGrams: possible(item.estimatedGrams, MOST_GRAMS, Number.MIN_VALUE),
    servingGrams: possible(item.servingGrams, MOST_GRAMS, 1),
    packGrams: possible(item.packGrams, MOST_GRAMS, 1),
    brand: textOf(item.brand) ?? undefined,
    barcode: normalizeBarcode(item.barcode) ?? undefined,
    labelRead: item.labelRead,
    catalogQueries: phrases(item.catalogQueries),
    offQueries: phrases(item.offQueries),
    ...possibleValues(item),
  };
}

/** An amount that the app has to fill in leaves the meal in doubt, however sure the model was. */
function confidenceIn(items: VisionItem[], claimed: number | null): number | null {
  return items.every((item) => item.estimatedGrams) ? claimed : Math.min(claimed ?? DOUBTFUL, DOUBTFUL);
}

/** The model's answer with only what is possible left in it; null when it is no answer about a meal at all. */
export function readMealAnswer(said: Record<string, unknown>): VisionAnswer | null {
  if (!Array.isArray(said.items)) return null;
  const answer = parseVisionAnswer(said);
  const items = answer.items.flatMap((item) => soundItem(item) ?? []).slice(0, MOST_ITEMS);
  if (items.length === 0 && said.items.length > 0) return null;
  return {
    dishNameEn: textOf(answer.dishNameEn) ?? '',
    dishNameEl: textOf(answer.dishNameEl),
    cuisine: textOf(answer.cuisine)?.toLowerCase() ?? 'other',
    mealSlotGuess: answer.mealSlotGuess,
    overallConfidence: confidenceIn(items, answer.overallConfidence),
    servingContext: answer.servingContext,
    suggestedUserPortion: possible(answer.suggestedUserPortion, 1, LEAST_PORTION),
    portionRationale: textOf(answer.portionRationale, SENTENCE_LENGTH) ?? undefined,
    hiddenCalorieWarnings: phrases(answer.hiddenCalorieWarnings, SENTENCE_LENGTH),
    items,
  };
}

/** A dropped name that is none of the meal's is left out: it would rename the meal and change nothing in it. */
export function readAmendmentAnswer(said: Record<string, unknown>, loggedNames: string[]): VisionAnswer | null {
  const { droppedNames: named } = parseVisionAnswer(said);
  const answer = readMealAnswer(named ? { items: [], ...said } : said);
  const isLogged = (name: string) => loggedNames.some((logged) => namesRefer(name, logged));
  const droppedNames = distinctTexts(named, SENTENCE_LENGTH).filter(isLogged);
  return answer && { ...answer, droppedNames };
}
