/*
 * Drives the basket screens in a browser, from filling a basket to comparing, sharing, saving and
 * deleting it. The wide-screen tests use the service's own catalog or cut it off, while the phone
 * tests answer the catalog request with a small fixed shelf, so that their totals can be worked
 * out by hand. Baskets come in through a new person's settings, through device storage or by
 * pressing buttons. Routes and stored values are set before the page opens, because the app may
 * read them as it starts.
 */
import { expect, type Page } from '@playwright/test';
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import type { SavedBasket } from '@/state/stored/savedBasket';
import { pressAgain } from '../support/drags';
import { button } from '../support/find';
import { readOnDevice, storeOnDevice } from '../support/people';
import { test } from '../support/test';

const CATALOG = '**/api/catalog/products';

/**
 * Builds a shelf row from an English name, a Greek name and a price for each chain. The id is the
 * English name with its first space replaced, so 'Fresh milk' becomes 'Fresh-milk', which WEEKLY
 * refers to. The first Greek word becomes `c`, so the three milks share one value and rice has
 * another.
 */
function product(e: string, n: string, prices: Record<string, number>): ShelfRow {
  const p = Object.entries(prices).map(([chain, price]): ShelfOffer => [chain, price, price, 0]);
  return { id: e.replace(' ', '-'), e, n, c: n.split(' ')[0], u: 'l', q: 1, t: [60, 3, 5, 3], p };
}

/**
 * Only Alpha sells both products of WEEKLY. Beta and Gamma lack Fresh milk but have other milks,
 * which makes the exact, the similar and the two-shop answers differ.
 */
const SMALL_CATALOG = {
  version: '2026-03-14',
  retailers: { a: 'Alpha', b: 'Beta', c: 'Gamma' },
  products: [
    product('Fresh milk', 'Γάλα φρέσκο', { a: 2 }),
    product('Farm milk', 'Γάλα φρέσκο φάρμας', { b: 1.5, c: 1.9 }),
    product('Goat milk', 'Γάλα κατσικίσιο', { b: 1.8 }),
    product('Rice', 'Ρύζι', { b: 1, a: 3, c: 3.1 }),
  ],
};

const WEEKLY: SavedBasket = {
  id: 'weekly',
  name: 'Weekly',
  lines: [
    { id: 'Fresh-milk', qty: 2 },
    { id: 'Rice', qty: 1 },
  ],
};

const answer = (page: Page, name: string) => page.getByRole('group', { name });
const savedRow = (page: Page, name: string) => page.getByRole('radio', { name });
const panel = (page: Page) => page.getByRole('complementary');

async function add(page: Page, ...names: string[]): Promise<void> {
  // One name after another, since they share a search field and `fill` replaces what the last one
  // left there.
  for (const name of names) {
    await page.getByRole('textbox', { name: 'Search milk, feta, coffee…' }).fill(name);
    const tile = page.getByTestId(/^product-/).filter({ hasText: name });
    await tile.first().getByRole('button', { name: /^Add/ }).click();
  }
}

/**
 * Needs a saved basket named Weekly. Waiting for the dialog to go keeps it from covering what the
 * test presses next.
 */
async function openWeekly(page: Page): Promise<void> {
  await button(page, 'Your saved baskets').click();
  await savedRow(page, 'Weekly').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test.describe('on a wide screen', () => {
  test.use({ viewport: { width: 1280, height: 900 } });

  test('the panel names the cheapest chain, and the history widens to a year', async ({ page, newPerson }) => {
    await (await newPerson()).open(page, '/shop');
    await add(page, 'Drosolakka Fresh Whole Milk', 'Asprorachi Strained Yogurt', 'Feta');
    await expect(panel(page)).toContainText('3 products in your basket');
    // Kept as text before the comparison opens, to be held against it below.
    const listed = await panel(page).innerText();

    await button(page, 'Full comparison').click();
    // The first line is the heading, then come the chain and its total. A line that is missing
    // becomes an empty string, which the price pattern below refuses.
    const [, chain = '', total = ''] = (await answer(page, 'With the same products').innerText()).split('\n');
    expect(total).toMatch(/^€\d/);
    expect(listed).toContain(`Where it costs least\n${chain}\n${total}`);

    const headline = page.getByText(/% since \d|the same as on \d/);
    const overMonths = await headline.innerText();
    await page.getByRole('radio', { name: '1 year' }).click();
    await expect(headline).not.toHaveText(overMonths);
  });

  test('without prices a basket says so, and neither looks empty nor unlisted', async ({ page, newPerson }) => {
    await page.route(CATALOG, (route) => route.abort());
    await (await newPerson({ settings: { baskets: [WEEKLY] } })).open(page, '/shop');
    await openWeekly(page);
    await expect(panel(page)).toContainText(/2 products in your basket.*could not be loaded/, { timeout: 20_000 });

    await page.goto('/shop/basket');
    await expect(button(page, 'Try again')).toBeVisible({ timeout: 20_000 });
    // An absence proves something only after the failure has been shown, hence the wait for the
    // button above.
    await expect(page.getByText('No longer listed')).toHaveCount(0);
    // Playwright asks the route added last first, so this one takes over from the abort without
    // removing it.
    await page.route(CATALOG, (route) => route.fulfill({ json: SMALL_CATALOG }));
    await button(page, 'Try again').click();
    await expect(answer(page, 'With the same products')).toContainText('Alpha');
  });
});

test.describe('on a phone, with a small shelf', () => {
  test.use({ viewport: { width: 390, height: 844 }, permissions: ['clipboard-read', 'clipboard-write'] });
  test.beforeEach(({ page }) => page.route(CATALOG, (route) => route.fulfill({ json: SMALL_CATALOG })));

  test('the three answers follow what is ruled out, and the list is copied', async ({ page, newPerson }) => {
    await (await newPerson({ settings: { baskets: [WEEKLY] } })).open(page, '/shop/basket');
    await openWeekly(page);
    const similar = answer(page, 'If you accept similar ones');
    // Two Fresh milk at 2.00 and one Rice at 3.00 make 7.00.
    await expect(answer(page, 'With the same products')).toContainText('Alpha€7.00');
    // Beta has no Fresh milk, so two Farm milk at 1.50 stand in: 3.00 plus 1.00 for Rice is 4.00.
    // That is 3.00 less than 7.00, or 43%.
    await expect(similar).toContainText(/Beta≈ €4\.00.*Saves €3\.00 \(43%\).*Farm milk/);
    // Each product where it costs least: 4.00 for the milk at Alpha and 1.00 for the rice at Beta.
    await expect(answer(page, 'In two shops')).toContainText('Alpha + Beta€5.00');

    await page.getByRole('button', { name: 'Not this' }).click();
    // With Farm milk ruled out, two Goat milk at 1.80 and the rice make 4.60.
    await expect(similar).toContainText(/≈ €4\.60.*Goat milk/);
    await pressAgain(page);
    // Goat milk has to stay after pressAgain. Had it been ruled out too, Beta would have no milk
    // left.
    await expect(similar).toContainText(/≈ €4\.60.*Goat milk/);
    await button(page, 'Allow again').click();
    await expect(similar).toContainText(/≈ €4\.00.*Farm milk/);

    // Gamma takes two Farm milk at 1.90 and Rice at 3.10, which is 6.90, or 2.90 above Beta's
    // 4.00.
    await page.getByRole('button', { name: /Gamma.*\+€2\.90.*≈ €6\.90/ }).click();
    await button(page, 'Only this one, nothing similar').click();
    await expect(similar).toBeHidden();
    // Without substitutes Beta and Gamma both lack the milk, and Beta's total shrinks to the rice.
    await page.getByRole('button', { name: '2 lack some products' }).click();
    await expect(page.getByRole('button', { name: /Beta.*€1\.00.*without 1/ })).toBeVisible();

    await button(page, 'Share').click();
    // The confirmation comes first, so that the clipboard isn't read before it is written.
    await expect(button(page, 'Share')).toContainText('Copied');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Shopping list\n- 2 × Fresh milk\n- Rice');

    await button(page, 'Close this basket; it stays saved').click();
    await expect(page).toHaveURL('/shop');
  });

  test('saved baskets reach a second browser, and leave with a sign-out', async ({ page, newPerson, openDevice }) => {
    const eleni = await newPerson();
    await eleni.open(page, '/shop');
    await add(page, 'Rice');
    await page.getByRole('button', { name: 'Beta €1.00' }).click();
    await page.getByRole('button', { name: 'Save this basket to follow its price' }).click();
    await page.getByRole('textbox', { name: 'Name' }).fill('Pantry');
    await button(page, 'Save').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.getByRole('button', { name: 'Pantry' }).click();
    await page.getByRole('button', { name: 'New basket' }).click();
    // Compares the path alone, so a query in the address does no harm.
    await expect(page).toHaveURL(({ pathname }) => pathname === '/shop');

    await add(page, 'Goat milk');
    await page.getByRole('button', { name: 'Beta €1.80' }).click();
    await page.getByRole('button', { name: 'Your basket' }).click();
    await savedRow(page, 'Pantry').click();
    await expect(answer(page, 'With the same products')).toContainText('Beta€1.00');

    // The Goat milk basket was never named, yet it must be kept under a name of its own when
    // Pantry replaces it. The second browser opens only once the service has it.
    await expect.poll(async () => JSON.stringify((await eleni.get('/api/sync')).body)).toContain('Basket of');
    const other = await openDevice();
    await eleni.open(other, '/shop/basket');
    await button(other, 'Your saved baskets').click();
    // A list of patterns checks the number and the order of the baskets too.
    await expect(other.getByRole('radio')).toHaveText([/Pantry/, /Basket of \d/]);

    await page.goto('/account');
    await button(page, 'Sign out').click();
    await expect(page).toHaveURL('/sign-in');
    // Polled, because the device may be cleared a little after the address changes.
    await expect.poll(() => readOnDevice(page, 'velmaris.settings')).not.toContain('Pantry');
    await expect.poll(() => readOnDevice(page, 'velmaris.basket')).not.toContain('Rice');
  });

  test('a full basket says so, and a product that is gone is not named by its id', async ({ page, newPerson }) => {
    // Distinct ids that the catalog doesn't have, as many as a basket holds.
    const lines = Array.from({ length: 150 }, (_, index) => ({ id: `gone-${index}`, qty: 1 }));
    await storeOnDevice(page, { 'velmaris.basket': JSON.stringify({ state: { lines } }) });
    await (await newPerson()).open(page, '/price/Rice');
    const notice = page.getByText('The basket is full: it holds up to 150 products.');
    await expect(notice).toBeInViewport();
    await page.goto('/shop?q=rice');
    await expect(notice).toBeInViewport();
    await page.goto('/shop/basket');
    await expect(page.getByText('Unknown product')).toHaveCount(150);
  });

  test('a 31st basket is refused aloud, and fits once another is deleted', async ({ page, newPerson }) => {
    // Copies of one basket with their own ids and names, exactly up to the limit.
    const baskets = Array.from({ length: 30 }, (_, index) => ({ ...WEEKLY, id: `b${index}`, name: `List ${index}` }));
    await (await newPerson({ settings: { baskets } })).open(page, '/shop');
    await add(page, 'Rice');
    await page.getByRole('button', { name: 'Beta €1.00' }).click();
    await page.getByRole('button', { name: 'Your basket' }).click();
    await page.getByRole('textbox', { name: 'Name' }).fill('Pantry');
    await button(page, 'Save').click();
    await expect(page.getByRole('alert')).toContainText('You can keep up to 30 baskets.');

    await button(page, 'Delete the basket “List 0”').click();
    await pressAgain(page);
    await button(page, 'Delete').click();
    // The name isn't typed again: what was entered before the refusal must still be there.
    await button(page, 'Save').click();
    await expect(page.getByRole('heading', { name: 'Pantry' })).toBeVisible();
  });
});
