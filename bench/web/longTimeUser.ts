import { expect, type Page } from '@playwright/test';
import { localDateOf } from '@/lib/time/localDate';
import { believableDiary } from '../../e2e/support/diary';
import { createPerson, readOnDevice } from '../../e2e/support/people';
import { waitUntilCached } from '../../e2e/support/webApp';
import type { WebApp } from './app';
import { untilIdle } from './interactions';

const DIARY_DAYS = 365;
const FIRST_SYNC_TIMEOUT_MS = 300_000;
const BODY = { currentWeightKg: 68, heightCm: 168, birthYear: 1990 };

async function untilPulled(page: Page): Promise<void> {
  const account = () => readOnDevice(page, 'velmaris.account');
  await expect.poll(account, { timeout: FIRST_SYNC_TIMEOUT_MS }).toContain(`"${localDateOf().slice(0, 7)}":`);
}

/** Today, on the device of somebody with a year of diary, once that and the shelf have arrived. */
export async function openAsLongTimeUser({ service, openDevice }: WebApp): Promise<Page> {
  const person = await createPerson(service, { settings: BODY, meals: believableDiary(DIARY_DAYS) });
  const page = await openDevice();
  page.setDefaultTimeout(FIRST_SYNC_TIMEOUT_MS);
  const shelf = page.waitForResponse('**/api/catalog/products');
  await person.open(page);
  await Promise.all([shelf, page.getByTestId('day-quality').waitFor()]);
  await waitUntilCached(page);
  await untilPulled(page);
  await untilIdle(page);
  return page;
}
