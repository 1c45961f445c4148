/*
 * Checks what becomes of meals and settings that a browser changes while it cannot reach the
 * service or cannot store them. Changes from two browsers must merge, and signing out, exporting
 * or switching account must warn of what was never sent. The connection is cut with setOffline, or
 * only for '/api/sync' where signing in still has to work. Each test waits for its first content
 * before it cuts anything, so that the device holds what the service had.
 */
import { expect, type Page } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { storeOnDevice } from '../support/people';
import { askForCode, codeField, signInOnScreen } from '../support/signIn';
import { test } from '../support/test';
import { setVisibility, waitUntilCached } from '../support/webApp';

const cardsOn = (page: Page) => page.getByTestId(/^meal-card-/);
const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

async function goOffline(page: Page): Promise<void> {
  // The app has to be cached before the connection goes, because a page opened offline can come
  // only from that cache.
  await waitUntilCached(page);
  await page.context().setOffline(true);
}

async function logFood(page: Page, query: string, name: string): Promise<void> {
  await button(page, 'Log food').click();
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill(query);
  await button(page, `Add ${name}`).click();
  // Waits until the food is in a meal, so that Back does not leave too early.
  await expect(page.getByTestId('meal-totals')).toBeVisible();
  await button(page, 'Back').click();
}

async function removeFood(page: Page, meal: string, food: string): Promise<void> {
  // The text must leave a single card, since a click on several matches fails.
  await cardsOn(page).filter({ hasText: meal }).click();
  await foodsOn(page).filter({ hasText: food }).getByRole('button', { name: 'Delete food' }).click();
  await button(page, 'Back').click();
}

async function deleteMeal(page: Page, meal: string): Promise<void> {
  await cardsOn(page).filter({ hasText: meal }).click();
  await button(page, 'Delete meal').click();
  await expect(page).toHaveURL('/');
}

async function chooseImperial(page: Page): Promise<void> {
  await button(page, 'Units, kg / cm').click();
  await page.getByRole('radio', { name: /lb/ }).click();
}

test('two browsers that add, edit and delete offline end up with the same diary', async ({
  page: phone,
  openDevice,
  newPerson,
}) => {
  // Triples the time limit: two browsers load, edit and then reload until they agree.
  test.slow();
  // The order counts: the checks below take the second and the fourth meal by index.
  const meals = [
    mealFrom({ spanakopita: 150 }, 'breakfast'),
    mealFrom({ moussaka: 300, feta: 50 }, 'lunch'),
    mealFrom({ baklava: 70 }, 'snack'),
    mealFrom({ dakos: 200, olives: 30 }, 'dinner'),
  ];
  const eleni = await newPerson({ meals });
  const laptop = await openDevice();
  for (const device of [phone, laptop]) {
    await eleni.open(device);
    await expect(cardsOn(device)).toHaveCount(4);
    await goOffline(device);
  }

  // Each browser adds one meal, takes a food from a second and deletes a third. They touch
  // different meals, so no change competes with another, and 4 + 2 − 2 = 4 cards must remain.
  await logFood(phone, 'fasolada', 'Φασολάδα');
  await removeFood(phone, 'Μουσακάς', 'Φέτα');
  await deleteMeal(phone, 'Σπανακόπιτα');
  await logFood(laptop, 'pastitsio', 'Παστίτσιο');
  await removeFood(laptop, 'Ντάκος', 'Ελιές');
  await deleteMeal(laptop, 'Μπακλαβάς');

  // The first food of each edited meal is the one that stays. If it were missing, NaN would end up
  // in the pattern and no card would match.
  const [moussaka, dakos] = [meals[1], meals[3]].map((meal) => meal?.items[0]?.kcalPer100g ?? Number.NaN);
  // The remaining 300 g and 200 g count 3 and 2 times the value per 100 g: at 150 kcal, 300 g
  // gives 450. \D* allows no digit between name and energy, so a total that still includes the
  // removed food fails.
  const expected = [
    /Φασολάδα/,
    /Παστίτσιο/,
    new RegExp(`Μουσακάς\\D*${Math.round(3 * Number(moussaka))} kcal`),
    new RegExp(`Ντάκος\\D*${Math.round(2 * Number(dakos))} kcal`),
  ];
  for (const device of [phone, laptop]) await device.context().setOffline(false);
  // Both browsers are checked side by side, as each one waits for what the other sends.
  await Promise.all(
    [phone, laptop].map((device) =>
      expect(async () => {
        // The reload belongs inside the retry: a first load may come before the other browser's
        // changes have arrived.
        await device.reload();
        for (const hasText of expected)
          await expect(cardsOn(device).filter({ hasText })).toBeVisible({ timeout: 20_000 });
        await expect(cardsOn(device)).toHaveCount(expected.length);
      }).toPass(),
    ),
  );
  // Compares order as well as text.
  await expect(cardsOn(laptop)).toHaveText(await cardsOn(phone).allTextContents());
});

test('an open meal and day show what another browser has changed, after a pull and after a push', async ({
  page: phone,
  openDevice,
  newPerson,
}) => {
  const eleni = await newPerson({ meals: [mealFrom({ dakos: 200, feta: 50 })] });
  const laptop = await openDevice();
  for (const device of [phone, laptop]) await eleni.open(device);
  await cardsOn(laptop).click();
  await expect(foodsOn(laptop)).toHaveCount(2);

  // Resolves on the next successful PUT. It stands first in each Promise.all, so it is listening
  // before the edit that causes the request.
  const pushed = () => phone.waitForResponse((reply) => reply.request().method() === 'PUT' && reply.ok());
  await Promise.all([pushed(), removeFood(phone, 'Ντάκος', 'Φέτα')]);
  // Hiding and showing the tab makes the laptop fetch changes. The open meal must then lose its
  // food without a reload.
  await setVisibility(laptop, 'hidden');
  await setVisibility(laptop, 'visible');
  await expect(foodsOn(laptop)).toHaveCount(1);

  await button(laptop, 'Back').click();
  await Promise.all([pushed(), logFood(phone, 'pastitsio', 'Παστίτσιο')]);
  // This time the tab is never hidden. The laptop's own push has to bring in the phone's meal: 1 +
  // 1 + 1 = 3 cards.
  await logFood(laptop, 'fasolada', 'Φασολάδα');
  await expect(cardsOn(laptop)).toHaveCount(3);
});

test('signing out offline warns of the meal that was never sent', async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ dakos: 200 })] })).open(page);
  await expect(cardsOn(page)).toHaveCount(1);
  await goOffline(page);
  // Only this meal is unsent. The warning must say 1, although the diary holds 2.
  await logFood(page, 'fasolada', 'Φασολάδα');

  await page.getByRole('navigation').getByRole('button', { name: 'Settings' }).click();
  await button(page, 'Account').click();
  await button(page, 'Sign out').click();
  await expect(page.getByText('1 meal exists only on this device. Signing out now deletes it.')).toBeVisible();

  await button(page, 'Cancel').click();
  // Still offline, so the page and both meals come from the device. Cancel has deleted neither.
  await page.goto('/');
  await expect(cardsOn(page)).toHaveCount(2);
});

test('a setting changed offline is told of by a sign-out and an export, and leaves with the connection', async ({
  page,
  newPerson,
}) => {
  const eleni = await newPerson();
  await eleni.open(page, '/settings');
  await goOffline(page);
  await chooseImperial(page);

  await button(page, 'Account').click();
  // Both steps warn of the same unsent settings but differ in the result: signing out loses them,
  // an export goes without them.
  for (const [step, outcome] of [
    ['Sign out', 'deletes them'],
    ['Export my data', 'leaves them out'],
  ] as const) {
    await button(page, step).click();
    await expect(page.getByRole('dialog')).toContainText(new RegExp(`settings exist only on this device.*${outcome}`));
    await button(page, 'Cancel').click();
    await expect(page.getByRole('dialog')).toBeHidden();
  }

  // Listens before the connection returns. Nothing is clicked or reloaded afterwards, so coming
  // back online must be enough to send the setting.
  const push = page.waitForRequest((request) => request.method() === 'PUT', { timeout: 5000 });
  await page.context().setOffline(false);
  expect((await push).postDataJSON().settings).toMatchObject({ units: 'imperial' });
});

test('signing in with another address asks before it wipes what the last account has not sent', async ({
  page,
  service,
  newPerson,
}) => {
  const [eleni, nikos] = [await newPerson({ meals: [mealFrom({ dakos: 200 })] }), await newPerson({ name: 'Nikos' })];
  await eleni.open(page);
  await expect(cardsOn(page)).toHaveCount(1);
  // Blocks only the sync. The deletion stays unsent, while the code for the next sign-in can still
  // be asked for.
  await page.route('/api/sync', (route) => route.abort());
  await deleteMeal(page, 'Ντάκος');
  await expect(cardsOn(page)).toHaveCount(0);
  // Ends the session without the Sign out button, which leaves the unsent deletion on the device.
  await storeOnDevice(page, { 'velmaris.session': 'ended' });
  await page.goto('/');
  await askForCode(page, nikos.email);
  await expect(codeField(page)).toBeVisible();
  await codeField(page).fill(lastMailTo(service.dataDir, nikos.email).code ?? '');
  // A deletion counts as unsent too, even though its card is no longer shown.
  await expect(page.getByRole('dialog')).toContainText('1 meal exists only on this device.');

  await button(page, 'Cancel').click();
  // Back in the same account, nothing is wiped. Once the sync is free again, the deletion reaches
  // the service and leaves no meals.
  await signInOnScreen(page, service, eleni.email);
  await page.unrouteAll();
  await page.reload();
  await expect.poll(async () => (await eleni.get('/api/account')).body.meals).toEqual([]);
});

test('a setting that cannot be stored says so until it has been', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/settings');
  await expect(button(page, 'Account')).toBeVisible();
  // Makes every put in IndexedDB fail as if the disk were full. The handle keeps the undo function
  // alive inside the page, so a reload before it is called would lose both.
  const freeSpace = await page.evaluateHandle(() => {
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
    return () => Object.assign(IDBObjectStore.prototype, { put });
  });
  await chooseImperial(page);
  await expect(page.getByRole('alert')).toContainText('could not be saved on this device');

  // void drops the prototype that Object.assign returns, so evaluate has nothing to send back.
  await freeSpace.evaluate((free) => void free());
  // The button in the alert tries again, and the alert may go only now that storing works.
  await page.getByRole('alert').getByRole('button').click();
  await expect(page.getByRole('alert')).toBeHidden();
});
