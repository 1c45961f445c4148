/*
 * Drives the web app in a real browser through what surrounds its screens: offline starts, a
 * second tab, stalled storage, failed scripts and fonts, the choice of language, and pulling to
 * refresh. Tests mostly open a new person's app on the page, take one thing away or change it
 * elsewhere, and then check what the screen shows. Routes, init scripts and event waits are set up
 * before the page opens, because they only catch what happens after them. Tests that block files
 * do so by a pattern on the address, and lift the block to see the app recover.
 */
import { expect, type Page, type Route } from '@playwright/test';
import { emptyMicros } from '@/lib/catalog/micros';
import { pkFood } from '@/lib/catalog/shelf/pkFood';
import { lastMailTo } from '../../service/testing/outbox';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { readOnDevice } from '../support/people';
import { sampleProduct } from '../support/shelf';
import { askForCode, codeField, expectToday } from '../support/signIn';
import { test } from '../support/test';
import { pullDown, waitUntilCached } from '../support/webApp';

test('the app is installable, and opens offline at any path', async ({ page, context, newPerson }) => {
  await (await newPerson()).open(page);
  // Going offline before the service worker has cached the app would make the reload below fail
  // for want of files.
  await waitUntilCached(page);
  // The manifest is read over the DevTools protocol, which Playwright offers for Chromium only. An
  // empty error list means that the browser could parse it.
  const devTools = await context.newCDPSession(page);
  expect(await devTools.send('Page.getAppManifest')).toMatchObject({ errors: [], manifest: { name: 'Velmaris' } });
  expect((await page.request.get('/favicon.ico')).status()).toBe(200);

  await context.setOffline(true);
  // Both lists start to fill only after the connection is cut, so nothing from the online start
  // gets into them.
  const missing: string[] = [];
  const notices: string[] = [];
  page.on('requestfailed', (request) => {
    // Leaving a page aborts what it was still loading.
    if (!request.failure()?.errorText.includes('ABORTED')) missing.push(new URL(request.url()).pathname);
  });
  page.on('console', (message) => notices.push(message.text()));
  await page.reload();
  await expectToday(page);

  await page.goto('/score-care');
  await expect(page.getByRole('heading', { name: 'What you care about' })).toBeVisible();
  // Opened directly and offline, a recipe's path ends on Today, while the unknown path below gets
  // a screen that says so.
  await page.goto('/recipe/moussaka');
  await expectToday(page);
  await page.goto('/nowhere');
  await expect(page.getByText('This screen doesn’t exist')).toBeVisible();

  // This proves that requests really failed and were recorded. Without it, the next check would
  // also pass on a list that never filled. Apart from the API, each path must have been answered
  // from the cache.
  expect(missing).toContain('/api/auth');
  expect(missing.filter((path) => !path.startsWith('/api/'))).toEqual([]);
  expect(notices.filter((notice) => notice.includes('SQLite unavailable'))).toEqual([]);
});

/**
 * Makes the page look as if it came from an insecure origin, where browsers offer no Web Locks.
 * Playwright sends the function's source to the page, so it must not refer to anything else in
 * this module.
 */
function loseSecureContext(): void {
  Reflect.deleteProperty(Navigator.prototype, 'locks');
  Object.defineProperty(window, 'isSecureContext', { value: false });
}

for (const origin of ['a secure', 'an insecure']) {
  test(`on ${origin} origin, a second tab waits, and takes over with what the first one changed`, async ({
    page,
    context,
    newPerson,
  }) => {
    // Set on the context and not on the page, so that the second tab loses its locks as well.
    if (origin === 'an insecure') await context.addInitScript(loseSecureContext);
    await (await newPerson()).open(page, '/score-care');
    const protein = (tab: Page) => tab.getByRole('checkbox', { name: 'Protein' });
    await expect(protein(page)).not.toBeChecked();

    const second = await context.newPage();
    await second.goto('/score-care');
    await expect(second.getByRole('heading', { name: 'Your diary is open in another tab' })).toBeVisible();

    await protein(page).click();
    // The first tab is closed only after a PUT has been answered, so the change has left it by the
    // time the second tab takes over.
    await page.waitForResponse((reply) => reply.request().method() === 'PUT');
    await page.close();
    await expect(protein(second)).toBeChecked();
  });
}

test('a start that storage never answers offers Retry', async ({ page, newPerson }) => {
  // The fake clock has to be there before the app loads, or the app's timers would run on the real
  // one and `fastForward` would not reach them.
  await page.clock.install();
  await page.addInitScript(() => {
    // An init script runs again at each page load. The mark in `sessionStorage` outlives a reload,
    // so only the first start at `/` stalls and a load after it gets the real `indexedDB`.
    if (location.pathname !== '/' || sessionStorage.stalled) return;
    sessionStorage.stalled = true;
    // The request it answers with never fires an event, so opening the database neither succeeds
    // nor fails.
    indexedDB.open = () => ({}) as IDBOpenDBRequest;
  });
  await (await newPerson()).open(page);
  await expect(page.getByRole('progressbar', { name: 'Opening your diary…' })).toBeVisible();
  await page.clock.fastForward(15_000);

  await page.getByRole('button', { name: 'Retry' }).click();
  await expectToday(page);
});

test('the page has its screen’s title and language, and goes back without a history', async ({ page, newPerson }) => {
  await (await newPerson({ settings: { uiLocale: 'el' } })).open(page, '/score-care');
  await expect(page).toHaveTitle('Τι σε νοιάζει · Velmaris');
  await expect(page.locator('html')).toHaveAttribute('lang', 'el');

  // The app was opened right on this screen and has nothing of its own to go back to, so the
  // button leads to the settings instead.
  await page.getByRole('button', { name: 'Πίσω' }).click();
  await expect(page).toHaveURL('/settings');
});

test.describe('without a service worker', () => {
  // Requests that a service worker handles do not reach `page.route`, so the blocks below would
  // miss them.
  test.use({ serviceWorkers: 'block' });

  test('a screen waits for its script, fails alone, and opens on a retry', async ({ page, newPerson }) => {
    const script = '**/day-score-*.js';
    const held: Route[] = [];
    // The handler only keeps the route. Until the test aborts it the request hangs, which holds
    // the screen in its loading state.
    await page.route(script, (route) => void held.push(route));
    await (await newPerson()).open(page, '/day-score');
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();

    // The screen asks for its script twice before it gives up. The first round waits for one held
    // request and aborts `held[0]`, the second waits for another and aborts `held[1]`.
    for (const attempt of [0, 1]) {
      await expect.poll(() => held.length).toBeGreaterThan(attempt);
      await held[attempt]?.abort();
    }
    await expect(page.getByRole('heading', { name: 'This screen didn’t open' })).toBeVisible();

    // Lifted before the press, so that the request that Retry makes reaches the server.
    await page.unroute(script);
    await button(page, 'Retry').click();
    await expect(page.getByText('Nothing logged')).toBeVisible();
  });

  test('a failed script of a screen that is drawn ahead leaves Today alone', async ({ page, newPerson }) => {
    await page.route('**/add-food-*.js', (route) => route.abort());
    // The script is known by a text inside it, not by its file name. A reply whose body cannot be
    // read counts as no match instead of failing the wait.
    const mealScript = page.waitForResponse(async (reply) =>
      (await reply.text().catch(() => '')).includes('meal-totals'),
    );
    await Promise.all([page.waitForRequest('**/add-food-*.js'), (await newPerson()).open(page), mealScript]);
    // No event tells that nothing went wrong, so the failure gets a second in which to show
    // itself.
    await page.waitForTimeout(1000);
    await expect(button(page, 'Search foods')).toBeVisible();
  });

  test('icons are no empty boxes without their font, and all show once it has come', async ({ page, newPerson }) => {
    const font = '**/Ionicons.*.ttf';
    await page.route(font, (route) => route.abort());
    await Promise.all([page.waitForEvent('requestfailed'), (await newPerson()).open(page)]);
    const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true });
    // The text must be the bare name here. Once the font is there, a private-use character, which
    // is how an icon font addresses its glyphs, stands before it.
    await expect(tab('Prices')).toHaveText('Prices');

    // Nothing reloads the page after this, so the app has to ask for the font again by itself.
    await page.unroute(font);
    await expect(tab('Prices')).toHaveText(/^\p{Co}Prices$/u);
  });
});

for (const { missing, food } of [
  { missing: /buildCatalog-/, food: {} },
  { missing: /catalog.products/, food: { foodId: pkFood(sampleProduct('Koudouneli Chocolate Milk 500ml')).id } },
]) {
  test(`scores that lack ${missing} become right once the connection is back`, async ({ page, context, newPerson }) => {
    await page.route(missing, (route) => route.abort());
    const { items, ...meal } = mealFrom({ 'gyros-pita': 300 });
    // An item with neither a kind nor micronutrients is scored by its food.
    const unknown = { kind: null, micros: emptyMicros(), fiberGPer100g: null };
    // Later spreads win: the item first loses what it knows of itself, then takes the case's
    // `foodId`. The first case has an empty `food` and keeps the one from `mealFrom`.
    const bare = items.map((item) => ({ ...item, ...unknown, ...food }));
    const failure = page.waitForEvent('requestfailed', (request) => missing.test(request.url()));
    await (await newPerson({ meals: [{ ...meal, items: bare }] })).open(page);
    await failure;

    const score = page.getByTestId(`meal-score-${meal.id}`);
    // The score as it stands without the blocked file. The test asks only that it changes later,
    // not for a certain number.
    const provisional = (await score.textContent()) ?? '';
    await page.unroute(missing);
    // Going offline and back makes the browser report a restored connection. The block is already
    // lifted by then, so a new attempt can succeed.
    await context.setOffline(true);
    await context.setOffline(false);
    await expect(score).not.toHaveText(provisional);
  });
}

test('the language of the first start outlives the cookie that chose it', async ({ page, context, service }) => {
  await context.addCookies([{ name: 'vm_country', value: 'GR', url: service.origin }]);
  await page.goto('/sign-in');
  await expect(page.locator('html')).toHaveAttribute('lang', 'el');
  // The cookie may go only once the settings are stored on the device, as they are what must carry
  // the language over the reload.
  await expect.poll(() => readOnDevice(page, 'velmaris.settings')).toBeDefined();

  await context.clearCookies();
  await page.reload();
  await expect(page.getByRole('textbox')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'el');
});

test('an account’s language wins over that of the first start', async ({ page, service, newPerson }) => {
  // The account holds Greek, but the person signs in by hand, so the page first starts in a
  // language of its own.
  const { email } = await newPerson({ settings: { uiLocale: 'el' } });
  await page.goto('/sign-in');
  await askForCode(page, email);
  await expect(codeField(page)).toBeVisible();
  await codeField(page).fill(lastMailTo(service.dataDir, email).code ?? '');
  await expect(page).toHaveTitle(/^Σήμερα/);
});

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true });

  test('a long pull fetches what another device changed, and a short one does not', async ({ page, newPerson }) => {
    const person = await newPerson();
    // The first sync has to be over before the other device's change. Otherwise opening the app
    // could fetch it, without any pull.
    await Promise.all([page.waitForResponse('**/api/sync?*'), person.open(page)]);
    await expectToday(page);
    const settingsUpdatedAt = new Date().toISOString();
    await person.put('/api/sync', { months: {}, settings: { uiLocale: 'el' }, settingsUpdatedAt });

    // The short pull comes first, while there is still a change to miss. Between them, the two
    // pulls place the threshold above 120 and at most at 200.
    await pullDown(page, 120);
    await page.waitForTimeout(1000);
    await expect(page).toHaveTitle(/^Today/);

    await pullDown(page, 200);
    await expect(page).toHaveTitle(/^Σήμερα/);
  });
});
