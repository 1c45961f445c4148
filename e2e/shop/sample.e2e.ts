/*
 * Checks that sample prices are labelled as samples on each listed screen and in a shared list,
 * and that a real catalog is credited to its source instead. The first test uses the service's own
 * sample shelf, the second a catalog of one product that arrives after a failed request.
 */
import { expect, type Page } from '@playwright/test';
import { button } from '../support/find';
import { sampleProduct } from '../support/shelf';
import { test } from '../support/test';

const CATALOG = '**/api/catalog/products';
const MILK = sampleProduct('Drosolakka Fresh Whole Milk 3.5% 2L');
const PRICED_SCREENS = ['/shop?q=milk', '/shop/basket', '/shop/household', `/price/${MILK.id}`, '/prices'];

const sampleLine = (page: Page) => page.getByText('Sample prices, not real ones').filter({ visible: true });

test.use({ serviceWorkers: 'block', permissions: ['clipboard-read', 'clipboard-write'] });

test('every screen with a sample price says so without scrolling, and so does a shared list', async ({
  page,
  newPerson,
}) => {
  await (await newPerson()).open(page, `/price/${MILK.id}`);
  await button(page, 'Add to basket').click();
  for (const path of PRICED_SCREENS) {
    await page.goto(path);
    // A label inside the element marked `prices` doesn't count here, so the screen has to show one
    // outside it.
    await expect(sampleLine(page).and(page.locator(':not([data-testid=prices] *)'))).toBeInViewport();
    await expect(page.getByText(/Updated|prices of \d|are the shops'|real offer/)).toHaveCount(0);
  }

  await page.goto('/shop/basket');
  await button(page, 'Share').click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('sample products');
});

test('a real product is credited to its source, with the cheapest chain first, also after a failure', async ({
  page,
  newPerson,
}) => {
  // The dear chain is listed first on purpose: the cheap one can lead on the page only if the app
  // sorts them.
  const p = [
    ['dear', 3, 3, 0],
    ['cheap', 2, 2, 0],
  ];
  const json = { version: '2026-03-14', source: 'The Survey', products: [{ ...MILK, p }] };
  await page.route(CATALOG, (route) => route.abort());
  await (await newPerson()).open(page, `/price/${MILK.id}`);
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 20_000 });

  await page.route(CATALOG, (route) => route.fulfill({ json }));
  await button(page, 'Try again').click();
  await expect(page.getByTestId(/^offer-/).first()).toHaveText(/^cheap.*CHEAPEST.*€2\.00/);
  await expect(page.getByText('Source: The Survey')).toBeVisible();
  await expect(sampleLine(page)).toHaveCount(0);
});
