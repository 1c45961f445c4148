/*
 * Opens every route of the app on a narrow screen and checks that it shows its content, fits the
 * width and has no accessibility barriers. The addresses come from tables, each with a text that
 * proves the right screen is up, and a tour visits them in light and dark. One test compares the
 * tables with the app's route files, so a new route fails until it has an address. Another tries
 * the checks themselves on a page with known faults.
 */
import { expect, type Page } from '@playwright/test';
import { ROUTE_FILES } from '@/shell/testing/routeFiles';
import { lastMailTo } from '../../service/testing/outbox';
import { createAdmin } from '../support/admin';
import { barriersOn, overflowOn } from '../support/audit';
import { testWithCamera as test } from '../support/device/camera';
import { IDEAS_BUILD } from '../support/globalSetup';
import { newEmail, storeOnDevice } from '../support/people';
import { openAsRegular } from '../support/regular';
import { ODD_ADDRESSES } from '../tables/oddAddresses';
import { type Address, IDEAS_ROUTES, OPERATOR_ROUTES, ROUTES, visitorRoutes } from '../tables/routes';

/**
 * These routes need another build of the app, so a service of its own serves it, once for each
 * worker.
 */
const testWithIdeas = test.extend({ serviceSettings: [{ WEB_DIR: IDEAS_BUILD }, { scope: 'worker' }] });

// The narrowest phone, and Greek for its longer words. Caching the whole app anew for each test would only cost time.
test.use({
  viewport: { width: 320, height: 640 },
  contextOptions: { reducedMotion: 'reduce' },
  serviceWorkers: 'block',
});
test.slow();

async function expectShown(page: Page, { shows }: Address): Promise<void> {
  // The proof may be a text or the label of a control. Hidden copies are passed over, since a
  // match in the page alone does not mean that anybody sees it.
  const proof = page.getByText(shows, { exact: true }).or(page.getByLabel(shows, { exact: true }));
  await expect(proof.filter({ visible: true }).first()).toBeVisible();
}

async function expectSound(page: Page, address: Address): Promise<void> {
  // Comes first, because a page that is still empty would pass both audits.
  await expectShown(page, address);
  // Polled, since a screen that is still sliding or fading in is neither in its place nor in its colours.
  await expect.poll(async () => [...(await overflowOn(page)), ...(await barriersOn(page))]).toEqual([]);
}

/** Opens each address in the light, and reloads it in the dark. */
async function tour(page: Page, addresses: Address[]): Promise<void> {
  for (const address of addresses) {
    await test.step(address.path, async () => {
      await page.emulateMedia({ colorScheme: 'light' });
      await page.goto(address.path);
      await expectSound(page, address);

      await page.emulateMedia({ colorScheme: 'dark' });
      // The reload makes the app start in the dark, and also shows that the address works without
      // the visit before it.
      await page.reload();
      await expectSound(page, address);
    });
  }
}

test('no route is left out of the tours', () => {
  // Only the files matter here, so the visitor's routes can be built without a real link.
  const toured = [...Object.values(ROUTES).flat(), ...IDEAS_ROUTES, ...OPERATOR_ROUTES, ...visitorRoutes('')].map(
    ({ file }) => file,
  );
  // Sets ignore files that several addresses share. The comparison fails both ways: for a route
  // without an address, and for an address whose file is gone.
  expect(new Set(toured)).toEqual(new Set(ROUTE_FILES));
});

test('the checks notice what is cut off and what has no name', async ({ page }) => {
  // Guards against checks that find nothing anywhere. The first box cuts off its 400 pixels and
  // must be reported, the second can be scrolled and must not, and the button has no name.
  await page.setContent(`<html lang="en"><title>Faults</title>
    <div style="overflow: hidden"><p style="width: 400px">Too wide</p></div>
    <div style="overflow-x: auto" tabindex="0"><p style="width: 400px">In a strip</p></div>
    <button></button>`);
  expect(await overflowOn(page)).toEqual(['Cut off: Too wide']);
  expect(await barriersOn(page)).toEqual([expect.stringMatching(/^button-name/)]);
});

for (const [area, routes] of Object.entries(ROUTES)) {
  test(`the ${area} routes open, reload, fit and are accessible`, async ({ page, newPerson }) => {
    // Each area gets a test and a person of its own, so a failure in one does not stop the others.
    await openAsRegular(page, newPerson);
    await tour(page, routes);
  });
}

testWithIdeas('the ideas routes open, reload, fit and are accessible', async ({ page, newPerson }) => {
  await openAsRegular(page, newPerson);
  await tour(page, IDEAS_ROUTES);
});

test('an operator’s routes open, reload, fit and are accessible', async ({ page, service, newPerson }) => {
  const { email } = await openAsRegular(page, newPerson);
  const { password } = await createAdmin(service, { email });
  // Signing in through `page.request` puts the admin cookie into the browser's own jar, so the
  // pages of the tour are opened as an operator. The account has the same address as the person
  // already signed in.
  await expect(await page.request.post('/api/admin/login', { data: { email, password } })).toBeOK();
  await tour(page, OPERATOR_ROUTES);
});

test('a visitor’s routes open, reload, fit and are accessible', async ({ page, service, newPerson }) => {
  const email = newEmail('nikos');
  // Somebody else sends the invitation, and `page` itself never signs in. The link in the mail
  // gives the tour a real invitation to open.
  await (await newPerson()).post('/api/account', { action: 'invite', email, lang: 'el' });
  // A visitor has no account to take the language from, so it is put on the device before the
  // first page loads.
  await storeOnDevice(page, { 'velmaris.settings': JSON.stringify({ state: { uiLocale: 'el' } }) });
  await tour(page, visitorRoutes(lastMailTo(service.dataDir, email).link ?? ''));
});

for (const [behaviour, addresses] of Object.entries(ODD_ADDRESSES)) {
  testWithIdeas(behaviour, async ({ page, newPerson }) => {
    await openAsRegular(page, newPerson);
    for (const address of addresses) {
      await test.step(address.path, async () => {
        // Odd addresses are only checked for what they show, not for fit or accessibility.
        await page.goto(address.path);
        await expectShown(page, address);
      });
    }
  });
}
