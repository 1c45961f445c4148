/*
 * Builds an account with a full history and leaves the page signed in to it. The sample data is
 * made once, when the module loads, so the lunch, its photo and the card awaited at the end share
 * one id. The account gets its settings and diary first, then the photo, a proposal and an
 * invitation, then the lunch itself. The basket goes onto the device before the app opens there.
 */
import { expect, type Page } from '@playwright/test';
import type { Meal } from '@/lib/meal/records';
import { localDateDaysAgo, parseLocalDate } from '@/lib/time/localDate';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import type { ProgressPhoto } from '@/state/stored/progressPhotos';
import type { SettingsState } from '@/state/stored/settingsState';
import type { Snapshot } from '@/state/stored/snapshots';
import { labelProposal } from '../../service/testing/proposals';
import { dataUrlOf } from '../../service/testing/records';
import { believableDiary, mealFrom } from './diary';
import { newEmail, type Person, type PersonOptions, storeOnDevice } from './people';
import { sampleProduct } from './shelf';

/**
 * Today and the 15 days before it, so the diary reaches back to the goal's start date below.
 */
const DAYS_LOGGED = 16;

export const MILK = sampleProduct('Drosolakka Fresh Whole Milk 3.5% 2L');
const YOGURT = sampleProduct('Asprorachi Strained Yogurt 2% 1kg');
const BASKET_LINES = [MILK, YOGURT].map(({ id }) => ({ id, qty: 2 }));

/**
 * Takes the default slot and date of `mealFrom`: lunch, today.
 */
const lunch = mealFrom({ soutzoukakia: 220, horiatiki: 200, 'village-bread': 50 });
/**
 * The photo is uploaded under the meal's own id, so the path has to be that id too.
 */
export const PHOTOGRAPHED_LUNCH: Meal = { ...lunch, photoRemotePath: lunch.id };
export const PROPOSED_NAME = 'Παστέλι Κυκλάδων με μέλι και σουσάμι';

const instantDaysAgo = (daysAgo: number) => parseLocalDate(localDateDaysAgo(daysAgo)).toISOString();

export function weighIn(daysAgo: number, weightKg: number): Snapshot {
  const asOf = instantDaysAgo(daysAgo);
  return { id: `weigh-in-${daysAgo}`, asOf, weightKg, bodyFatPct: null, heightCm: null, source: 'manual' };
}

function progressPhoto(id: string, daysAgo: number, weightKg: number): ProgressPhoto {
  const capturedAt = instantDaysAgo(daysAgo);
  return { id, uri: '/icons/icon-512.png', pose: 'front', capturedAt, weightKg, bodyFatPct: null };
}

/**
 * The figures agree with each other: the newest weigh-in is the current weight, and the oldest has
 * the goal's starting weight and date. Change them together.
 */
const SETTINGS: Partial<SettingsState> = {
  uiLocale: 'el',
  sex: 'female',
  heightCm: 170,
  birthYear: 1990,
  currentWeightKg: 78.2,
  goalWeightKg: 72,
  goalStartWeightKg: 79.6,
  goalStartDate: localDateDaysAgo(15),
  snapshots: [weighIn(1, 78.2), weighIn(8, 78.9), weighIn(15, 79.6)],
  progressPhotos: [progressPhoto('later', 1, 78.2), progressPhoto('earlier', 15, 79.6)],
  household: FAMILY_OF_FOUR,
  baskets: [{ id: 'weekly', name: 'Της εβδομάδας', lines: BASKET_LINES }],
};

/** Somebody who has used all of the app for a fortnight, in Greek. The page is left signed in, on Today. */
export async function openAsRegular(
  page: Page,
  newPerson: (options: PersonOptions) => Promise<Person>,
): Promise<Person> {
  // Leaves out the generated lunch of today, or the day would have two once the photographed one
  // is pushed.
  const meals = believableDiary(DAYS_LOGGED).filter(
    ({ localDate, mealSlot }) => localDate !== lunch.localDate || mealSlot !== lunch.mealSlot,
  );
  const person = await newPerson({ name: 'Ελένη Παπαδοπούλου', settings: SETTINGS, meals });
  // Any real JPEG will do as the meal's photo, so it is a picture of whatever the page shows now.
  const dataUrl = dataUrlOf(await page.screenshot({ type: 'jpeg' }));
  const replies = [
    await person.put('/api/photo', { id: lunch.id, dataUrl }),
    await person.post('/api/proposals', labelProposal('5200000000085', { name: PROPOSED_NAME })),
    await person.post('/api/account', { action: 'invite', email: newEmail('nikos'), lang: 'el' }),
  ];
  for (const reply of replies) expect(reply).toMatchObject({ status: 200 });
  // Comes after the upload, so that the meal refers to a photo that is already stored.
  await person.pushMeals([PHOTOGRAPHED_LUNCH]);

  // Must precede `open`, which starts the app. That call writes other keys and leaves this one
  // alone.
  await storeOnDevice(page, {
    'velmaris.basket': JSON.stringify({ state: { lines: BASKET_LINES, activeId: 'weekly' } }),
  });
  await person.open(page);
  await expect(page.getByTestId(`meal-card-${lunch.id}`)).toBeVisible();
  return person;
}
