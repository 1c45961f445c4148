/*
 * Changes settings on the screen and checks where they take effect: language and units in a second
 * browser, the order of the tabs in the bottom bar but not in the sidebar. The choices must
 * outlast a reload or reach another device, so each test looks again after one of the two.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/test';

async function choose(page: Page, row: string, option: string): Promise<void> {
  // A string name matches in part, so 'Units' finds the row whatever value is written after it.
  await page.getByRole('button', { name: row }).click();
  await page.getByRole('radio', { name: option }).click();
}

/** The tabs of the bar or the sidebar, in order. */
async function tabs(page: Page): Promise<(string | null)[]> {
  // all() does not wait but takes the buttons present now. Callers poll, or first wait for
  // something else on the page.
  const buttons = await page.getByRole('navigation').getByRole('button').all();
  return Promise.all(buttons.map((button) => button.getAttribute('aria-label')));
}

test('a second browser follows the choice of language and units', async ({ page, newPerson, openDevice }) => {
  const eleni = await newPerson({ settings: { scoreCare: ['protein', 'sugar'], avoid: ['meat'] } });
  await eleni.open(page, '/settings');
  // Two things cared for and one avoided make 3.
  await expect(page.getByRole('button', { name: 'What you care about, 3 chosen' })).toBeVisible();

  await choose(page, 'Units', 'lb / in');
  // Language comes last, because the English row names are gone once the screen is Greek.
  await choose(page, 'Language', 'Ελληνικά');
  await expect(page.getByRole('heading', { name: 'Ρυθμίσεις' })).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  // The laptop is opened only when the service has the new language, or it could load the old one.
  await expect.poll(async () => (await eleni.get('/api/sync')).body.settings).toMatchObject({ uiLocale: 'el' });

  const laptop = await openDevice();
  await eleni.open(laptop, '/settings');
  await expect(laptop.getByRole('button', { name: 'Γλώσσα, Ελληνικά' })).toBeVisible();
  await expect(laptop.getByRole('button', { name: 'Μονάδες, lb / in' })).toBeVisible();
});

test('the bottom bar takes the chosen order, and the sidebar keeps its own', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/settings');
  await page.getByRole('button', { name: 'Bottom bar, 5 tabs' }).click();
  // The first tab cannot go up and the last cannot go down.
  await expect(page.getByRole('button', { name: 'Move up: Today' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Move down: Settings' })).toBeDisabled();
  // Five tabs but three switches: Today and Settings cannot be turned off.
  await expect(page.getByRole('switch')).toHaveCount(3);

  for (const tab of ['Log', 'Progress', 'Prices']) await page.getByRole('switch', { name: tab }).uncheck();
  // One step is enough to pass Today, as the tabs between them are off.
  await page.getByRole('button', { name: 'Move up: Settings' }).click();
  await page.goBack();
  await expect.poll(() => tabs(page)).toEqual(['Settings', 'Today']);

  await page.reload();
  await expect(page.getByRole('button', { name: 'Bottom bar, 2 tabs' })).toBeVisible();
  expect(await tabs(page)).toEqual(['Settings', 'Today']);

  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(page.getByRole('button', { name: 'Bottom bar' })).toBeHidden();
  // The sidebar still begins with Today and ends with Settings and Account, although the bar now
  // has Settings first.
  await expect.poll(async () => (await tabs(page)).join()).toMatch(/^Today,.*Settings,Account$/);
});
