import { randomUUID } from 'node:crypto';
import { expect, type Page } from '@playwright/test';
import { monthKeyOf } from '@/lib/diary/monthKeys';
import { MONTHS_PER_PUT, type MonthsPut } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { chunk, groupBy } from '@/lib/values/lists';
import type { SettingsState } from '@/state/stored/settingsState';
import type { SignedIn } from '../../service/testing/client';
import { pushOf } from '../../service/testing/records';
import { signInByMail } from '../../service/testing/signIn';
import type { RunningService } from './service';

/** An empty page on the app's origin. Under `/api`, the service worker doesn't put the app in its place. */
const BLANK_PATH = '/api/blank';
const BLANK_PAGE = { contentType: 'text/html', body: '<link rel="icon" href="data:,">' };

export interface PersonOptions {
  name?: string;
  email?: string;
  /** Language, units, body and goal: whatever the app's settings hold. */
  settings?: Partial<SettingsState>;
  /** See `diary.ts`. */
  meals?: Meal[];
}

/** Somebody with an account. Its `get`, `put` … ask the service in their name. */
export interface Person extends SignedIn {
  /** Stores meals in the cloud diary, as another device would. */
  pushMeals(meals: Meal[]): Promise<void>;
  /** Signs in on that page's device, with a session of its own, and opens the app at the path. */
  open(page: Page, path?: string): Promise<void>;
}

export function newEmail(name = 'Eleni'): string {
  const latin = name.toLowerCase().replace(/[^a-z]/g, '');
  return `${latin || 'someone'}.${randomUUID().slice(0, 8)}@example.com`;
}

export async function createPerson(service: RunningService, options: PersonOptions = {}): Promise<Person> {
  const { name = 'Eleni', email = newEmail(name), settings, meals = [] } = options;
  const mailbox = { url: service.origin, dataDir: service.dataDir };
  const account = await signInByMail(mailbox, email, name);

  async function push(body: MonthsPut): Promise<void> {
    expect(await account.put('/api/sync', body)).toMatchObject({ status: 200 });
  }

  async function pushMeals(pushed: Meal[]): Promise<void> {
    const months = groupBy(
      pushed.map((meal) => ({ ...meal, userId: account.id })),
      monthKeyOf,
    );
    for (const some of chunk([...months.values()], MONTHS_PER_PUT)) await push(pushOf(...some.flat()));
  }

  async function open(page: Page, path = '/'): Promise<void> {
    const { token, id, name, email } = await signInByMail(mailbox, account.email);
    await storeOnDevice(page, {
      'velmaris.session': token,
      'velmaris.account': JSON.stringify({ state: { user: { id, name, email } } }),
      // Here too, so that the first screen is in the right language. Without a stamp they yield to the cloud's.
      'velmaris.settings': JSON.stringify({ state: settings ?? {} }),
    });
    await page.goto(path);
  }

  if (settings) await push({ months: {}, settings, settingsUpdatedAt: nowIso() });
  await pushMeals(meals);
  return { ...account, pushMeals, open };
}

/** Writes into the app's key-value store while the app is not running. */
export async function storeOnDevice(page: Page, values: Record<string, string>): Promise<void> {
  await page.route(BLANK_PATH, (route) => route.fulfill(BLANK_PAGE), { times: 1 });
  await page.goto(BLANK_PATH);
  await page.evaluate(
    (entries) =>
      new Promise((resolve, reject) => {
        const opening = indexedDB.open('velmaris');
        opening.onupgradeneeded = () => opening.result.createObjectStore('values');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const writing = opening.result.transaction('values', 'readwrite');
          for (const [key, value] of entries) writing.objectStore('values').put(value, key);
          writing.oncomplete = () => resolve(undefined);
          writing.onabort = () => reject(writing.error);
        };
      }),
    Object.entries(values),
  );
}

/** Reads from the key-value store of the app that the page shows. */
export function readOnDevice(page: Page, key: string): Promise<string> {
  return page.evaluate(
    (name) =>
      new Promise<string>((resolve, reject) => {
        const opening = indexedDB.open('velmaris');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => {
          const reading = opening.result.transaction('values').objectStore('values').get(name);
          reading.onsuccess = () => resolve(reading.result);
          reading.onerror = () => reject(reading.error);
        };
      }),
    key,
  );
}
