/*
 * Walks through the price shop by mouse, finger, keyboard and address: aisles and shelves, search,
 * filters, sorting, and recovery when the catalog fails. Most tests start at an address or a tab
 * and read the product tiles through shared locators, which look the page up afresh at each use.
 * As the list grows and redraws in steps, counts and orders are waited for and not read once. The
 * last group replaces the catalog with its own, to control when it fails and when its prices
 * change.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { pressAgain } from '../support/drags';
import { button } from '../support/find';
import { test } from '../support/test';

const CATALOG = '**/api/catalog/products';

/**
 * Tiles that are in the page but hidden are left out, so counts and positions refer to what is on
 * show.
 */
const products = (page: Page) => page.getByTestId(/^product-/).filter({ visible: true });
const searchField = (page: Page) => page.getByRole('textbox', { name: 'Search milk, feta, coffee…' });
const dairy = (page: Page) => page.getByRole('button', { name: /^Dairy & eggs, \d+ products$/ });
const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name });

/**
 * Reads the unit price from each tile in the order shown: '€1.20/l' gives 1.2. A tile without a
 * price per litre adds nothing, so the result can be shorter than the list.
 */
async function pricesPerLitre(page: Page): Promise<number[]> {
  const tiles = await products(page).allInnerTexts();
  return tiles.flatMap((text) => text.match(/€([\d.]+)\/l/)?.[1] ?? []).map(Number);
}

/**
 * Each click toggles its box, so an option that is already ticked would be switched off. What was
 * ticked in an earlier call stays.
 */
async function tick(page: Page, ...options: string[]): Promise<void> {
  await page.getByRole('button', { name: /^Filters:/ }).click();
  for (const name of options) await page.getByRole('checkbox', { name }).click();
  await button(page, 'Done').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('an aisle is scrolled, narrowed to a shelf and sorted by unit price', async ({ page, newPerson }) => {
  await (await newPerson()).open(page);
  await tab(page, 'Prices').click();
  await dairy(page).click();
  await expect(products(page)).toHaveCount(40);
  await pressAgain(page);
  await button(page, 'Add to basket').first().click();
  await pressAgain(page);
  // The exact match keeps sizes and prices that merely contain a 2 from counting.
  await expect(products(page).getByText('2', { exact: true })).toBeVisible();
  await products(page).last().scrollIntoViewIfNeeded();
  // Another page may follow while this one is still being drawn.
  await expect.poll(() => products(page).count()).toBeGreaterThanOrEqual(80);
  await expect(button(page, 'All categories')).not.toBeInViewport();

  await page.getByRole('button', { name: /^Milk \d+$/ }).click();
  // Counts the tiles that mention neither word, so zero means that the whole shelf fits.
  await expect(products(page).filter({ hasNotText: /milk|kefir/i })).toHaveCount(0);
  await expect(products(page)).toHaveCount(36);
  const byScore = await pricesPerLitre(page);
  const cheapestFirst = byScore.toSorted((a, b) => a - b);
  // Guards the check below: if the first order were already by price, sorting would prove nothing.
  expect(byScore).not.toEqual(cheapestFirst);
  await button(page, 'Best first').click();
  await expect.poll(() => pricesPerLitre(page)).toEqual(cheapestFirst);

  await button(page, 'All categories').click();
  await expect(dairy(page)).toBeVisible();
  await expect(page).toHaveURL('/shop');
});

test('a finger presses the shelf or the field that it touched, though the page moves under it', async ({
  openDevice,
  newPerson,
}) => {
  const page = await openDevice({ hasTouch: true, isMobile: true });
  await (await newPerson()).open(page, '/shop?c=dairy');
  await expect(products(page)).toHaveCount(40);

  // Touch events are sent by hand, because a ready-made tap leaves no room to move the page
  // between start and end.
  const input = await page.context().newCDPSession(page);
  async function press(control: Locator): Promise<void> {
    // Measured once, before the scroll. The finger stays at this point of the window while the
    // control moves away.
    const { x = 0, y = 0 } = (await control.boundingBox()) ?? {};
    await input.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 20, y: y + 20 }] });
    await products(page).nth(10).scrollIntoViewIfNeeded();
    await input.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  await press(page.getByRole('button', { name: /^Milk \d+$/ }));
  await expect(page.getByRole('button', { name: /^Milk \d+$/, pressed: true })).toBeVisible();
  await press(searchField(page));
  await expect(searchField(page)).toBeFocused();
});

test('a press that is dragged off a product’s button does not open the product', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/shop?c=dairy');
  const product = products(page).first();
  await button(page, 'Add to basket').first().hover();
  await page.mouse.down();
  // When a mouse button is pressed on one element and released on another, the browser sends the
  // click to their common ancestor, here possibly the product itself.
  await product.hover({ position: { x: 20, y: 20 } });
  await page.mouse.up();
  // There is no event to wait for when nothing should happen, so a wrong navigation gets a moment
  // to show.
  await page.waitForTimeout(300);
  await expect(page).toHaveURL('/shop?c=dairy');
});

test('another order shows from its top at once', async ({ page, newPerson }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await (await newPerson()).open(page, '/shop?c=dairy');
  await expect(products(page)).toHaveCount(40);
  await products(page).last().scrollIntoViewIfNeeded();

  // Not awaited yet: the page must be watching before the order changes. It compares the first
  // tile in each frame and answers with its position as soon as another product stands there. This
  // needs an order that starts with a different product, or the promise never settles.
  const seenFrom = page.evaluate(() => {
    const first = () => document.querySelector<HTMLElement>('[data-testid^=product-]');
    const before = first()?.dataset.testid;
    return new Promise<number | undefined>((resolve) => {
      function look() {
        if (first()?.dataset.testid === before) requestAnimationFrame(look);
        else resolve(first()?.getBoundingClientRect().top);
      }
      look();
    });
  });
  await button(page, 'Best first').click();
  // A list that is still scrolled down when the new order appears would put its first tile above
  // the window, at a negative position.
  expect(await seenFrom).toBeGreaterThan(0);
});

test('aisle, shelf and query survive Back, Forward and a reload', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/shop');
  await dairy(page).click();
  await page.getByRole('button', { name: /^Yogurt \d+$/ }).click();
  await searchField(page).fill('strained');
  await expect(page).toHaveURL((url) => url.searchParams.has('q') && url.searchParams.has('s'));

  // A single step back leaves shelf and query together and returns to the list of aisles.
  await page.goBack();
  await expect(dairy(page)).toBeVisible();
  await page.goForward();
  await expect(searchField(page)).toHaveValue('strained');
  await page.reload();
  await expect(searchField(page)).toHaveValue('strained');
  await expect(page.getByRole('button', { name: /^Yogurt \d+$/, pressed: true })).toBeVisible();
  await expect(products(page).first()).toContainText('Strained');

  await button(page, 'Clear the search').click();
  await button(page, 'All categories').click();
  await expect(page).toHaveURL('/shop');
  await tab(page, 'Today').click();
  await expect(page).toHaveURL('/');
  await tab(page, 'Prices').click();
  await expect(dairy(page)).toBeVisible();
  await expect(page).toHaveURL('/shop');
});

test('a search works in both languages, at the chosen chains and among the offers', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/shop');
  for (const milk of ['γάλα', 'milk']) {
    await searchField(page).fill(milk);
    await expect(products(page).first()).toContainText('Milk');
    // A word without results in between keeps the second language from passing on the tiles of the
    // first.
    await searchField(page).fill('qzxwv');
    await expect(page.getByText('Nothing for “qzxwv”')).toBeVisible();
  }
  await searchField(page).fill('ντομάτες');
  await expect(page.getByText(/^Fresh fruit and vegetables sold loose are not here/)).toBeVisible();

  await tick(page, 'Masoutis', 'Sklavenitis');
  await searchField(page).fill('ntoulapaki whole milk');
  await expect(page.getByText('The supermarkets you picked do not sell it. Others do:')).toBeVisible();
  // The search goes beyond the two ticked chains, and the tile names one of the others.
  await expect(products(page).first()).toContainText(/Ntoulapaki.*Bazaar/);
  await searchField(page).fill('feta');
  await page.getByRole('button', { name: /sold only at supermarkets you did not pick\. Show/ }).click();
  await expect(page.getByRole('heading', { name: 'At other supermarkets' })).toBeVisible();

  await button(page, 'Clear the search').click();
  await tick(page, 'Offers only');
  await expect(page.getByRole('heading', { name: /^\d+ offers, the biggest saving first$/i })).toBeVisible();
  // The two chains ticked earlier still hold beside the new option.
  await expect(button(page, 'Filters: 2 of 10, Offers')).toBeVisible();
  // One saving for each tile, at a ticked chain: equal numbers mean that no product without an
  // offer slipped in.
  const savings = products(page).getByRole('img', { name: /^(Masoutis|Sklavenitis): \d+% below/ });
  // The list is drawn in steps.
  await expect(async () => expect(await savings.count()).toBe(await products(page).count())).toPass();
});

test('a keyboard walks the results, fills the basket and opens a product', async ({ page, newPerson }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await (await newPerson()).open(page, '/shop?q=milk');
  await button(page, 'Show as a list').click();
  const second = products(page).nth(1);
  await second.getByRole('button', { name: /at \d+ chain/ }).click();
  await expect(second).toContainText('The ↗ opens');

  // Two steps down reach the second row. With ArrowRight adding one as + does, its count goes 1,
  // 2, 3 and back to 2.
  for (const key of ['ArrowDown', 'ArrowDown', '+', 'ArrowRight', '+', '-']) await page.keyboard.press(key);
  await expect(second.getByText('2', { exact: true })).toBeVisible();
  await expect(searchField(page)).toBeFocused();
  // The keys are pressed while the search field has the focus, yet none of them may end up in its
  // text.
  await expect(searchField(page)).toHaveValue('milk');

  const id = (await second.getAttribute('data-testid'))?.replace('product-', '');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(`/price/${id}`);
  await page.goBack();
  await products(page).first().getByRole('link').press('Enter');
  await expect(page).toHaveURL(/\/price\//);
});

test.describe('the catalog', () => {
  // A request that goes through the service worker can't be answered by the test.
  test.use({ serviceWorkers: 'block' });

  // The version stays the same in each catalog, so the stamp and the price are all that differ.
  function catalogOf(stamp: string, price: number): ShelfCatalog {
    const milk = { id: 'milk', n: 'Φρέσκο γάλα 1L', k: 'milk', t: [64, 3.3, 4.7, 3.5] };
    return { version: '2026-03-14', stamp, products: [{ ...milk, p: [['bazaar', price, price, 0]] }] };
  }

  test('is asked for again after a failure, and a new stamp changes the prices', async ({ page, newPerson }) => {
    let served: ShelfCatalog | null = null;
    // The handler reads `served` at each request, so one route is enough: it fails while this is
    // null and later answers with whatever was assigned last.
    await page.route(CATALOG, (route) => (served ? route.fulfill({ json: served }) : route.abort()));
    // The Greek interface also writes prices its own way, so 1.5 appears as '1,50 €'.
    await (await newPerson({ settings: { uiLocale: 'el' } })).open(page, '/shop?c=dairy');
    await expect(page.getByRole('alert')).toContainText('Οι τιμές δεν φορτώθηκαν');

    served = catalogOf('first', 1.5);
    await button(page, 'Δοκίμασε ξανά').click();
    await expect(products(page)).toContainText('1,50 €');

    served = catalogOf('second', 1.35);
    // The first catalog has been loaded by now, and the reload must not go on showing its price.
    await page.reload();
    await expect(products(page)).toContainText('1,35 €');
  });
});
