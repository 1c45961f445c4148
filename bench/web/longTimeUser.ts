import { expect, type Page } from '@playwright/test';
import { believableDiary } from '../../e2e/support/diary';
import { createPerson, type Person, readOnDevice } from '../../e2e/support/people';
import { waitUntilCached } from '../../e2e/support/webApp';
import type { WebApp } from './app';
import { AISLE, untilIdle } from './content';

const DIARY_DAYS = 365;
const FIRST_SYNC_TIMEOUT_MS = 300_000;
const BODY = { currentWeightKg: 68, heightCm: 168, birthYear: 1990 };

export function createLongTimeUser({ service }: WebApp): Promise<Person> {
  return createPerson(service, { settings: BODY, meals: believableDiary(DIARY_DAYS) });
}

/** A device that has shown the sign-in screen and kept the app, so that it opens from the cache. */
export async function openVisitedDevice({ openDevice }: WebApp): Promise<Page> {
  const page = await openDevice();
  await page.goto('/');
  await waitUntilCached(page);
  return page;
}

/** The device that the person uses daily: the diary and the shelf have arrived and been worked out. */
export async function openDailyDevice(app: WebApp, person: Person): Promise<Page> {
  const page = await openVisitedDevice(app);
  await person.open(page);
  const account = () => readOnDevice(page, 'velmaris.account');
  await expect.poll(account, { timeout: FIRST_SYNC_TIMEOUT_MS }).toContain('"firstPull":"done"');
  await page.goto('/shop');
  await page.locator(AISLE).first().waitFor();
  await untilIdle(page);
  return page;
}
