/*
 * Builds complete items and meals for tests from fixed defaults, so that a test names only the
 * fields it is about. Given fields are spread last and replace the defaults whole, nested values
 * such as `items` or `micros` included.
 */
import { emptyMicros } from '@/lib/catalog/micros';
import { ANALYSIS_VERSION } from '@/lib/config/constants';
import type { Meal, MealItem } from '../records';

/**
 * This is 13:30 in Athens, so it falls on the same day as the meal's `localDate`.
 */
const LUNCHTIME = '2025-03-14T11:30:00.000Z';

/**
 * Each call without an `id` gives "item-1", so a test that tells items apart by id has to pass its
 * own.
 */
export function anItem(fields: Partial<MealItem> = {}): MealItem {
  return {
    id: 'item-1',
    mealId: 'meal-1',
    sortOrder: 0,
    label: 'Test food',
    labelEl: null,
    labelEn: 'Test food',
    rawModelLabel: null,
    foodId: null,
    estimatedGramsFull: 100,
    userGramsOverride: null,
    itemPortion: null,
    kcalPer100g: 120,
    proteinGPer100g: 8,
    carbGPer100g: 10,
    fatGPer100g: 5,
    fiberGPer100g: null,
    micros: emptyMicros(),
    source: 'greek_catalog',
    confidence: 1,
    visible: true,
    kind: null,
    packId: null,
    ...fields,
  };
}

/** A logged lunch, without items unless some are given. */
export function aMeal(fields: Partial<Meal> = {}): Meal {
  return {
    id: 'meal-1',
    userId: 'local',
    loggedAt: LUNCHTIME,
    localDate: '2025-03-14',
    timezone: 'Europe/Athens',
    mealSlot: 'lunch',
    status: 'logged',
    photoLocalUri: '',
    photoRemotePath: null,
    userPortion: 1,
    portionSource: 'user',
    notes: null,
    modelId: null,
    analysisVersion: ANALYSIS_VERSION,
    confidenceOverall: 1,
    autoSaved: false,
    userEditedAt: null,
    deletedAt: null,
    createdAt: LUNCHTIME,
    updatedAt: LUNCHTIME,
    dishNameEl: null,
    dishNameEn: null,
    servingContext: null,
    portionRationale: null,
    hiddenCalorieWarnings: [],
    items: [],
    ...fields,
  };
}
