/*
 * Checks that the browser's Back undoes one visible step at a time, with dialogs counted as steps
 * only while they are open. Each test starts signed in on the home page with one meal logged, and
 * /api/blank comes before it in the history. Most checks go through one helper that presses Back
 * once and looks at both the dialog and the address, so a leftover history entry shows up as a
 * wrong address.
 */
import { expect, type Page } from '@playwright/test';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { test } from '../support/test';

const dialog = (page: Page) => page.getByRole('dialog');

async function openSheet(page: Page): Promise<void> {
  await button(page, 'Log food').click();
  await expect(dialog(page)).toBeVisible();
}

/**
 * Works for an open dialog and for a plain page alike: after a single Back no dialog may be open
 * and the address must fit.
 */
async function expectBackTo(page: Page, path: string | RegExp): Promise<void> {
  await page.goBack();
  await expect(dialog(page)).toBeHidden();
  await expect(page).toHaveURL(path);
}

test.beforeEach(async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ dakos: 260 })] })).open(page);
});

test('Back closes the sheet or the scanner and nothing more, and a pick leaves no step behind', async ({ page }) => {
  await openSheet(page);
  await expectBackTo(page, '/');
  // Forward must not bring back a sheet that Back has closed.
  await page.goForward();
  await expect(dialog(page)).toBeHidden();

  await openSheet(page);
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('feta');
  await page.getByTestId('scan-barcode').click();
  await expect(page.getByTestId('barcode-scanner')).toBeVisible();
  // Back closes only the scanner: the search page stays, with the word that was typed.
  await expectBackTo(page, /add-food/);
  await expect(page.getByRole('textbox', { name: 'Search' })).toHaveValue('feta');

  // The search was picked from the sheet, but Back goes straight home and does not stop at the
  // sheet.
  await expectBackTo(page, '/');
  await page.goForward();
  await expect(page).toHaveURL(/add-food/);
  await expectBackTo(page, '/');
  // One further Back leaves the app, which shows that no hidden entries have piled up.
  await expectBackTo(page, '/api/blank');
});

test('a dialog that was closed in another way costs no Back', async ({ page }) => {
  async function openMealAndSheet() {
    await button(page, /^Ντάκος/).click();
    await page.getByTestId('meal-when-open').click();
    await expect(dialog(page)).toBeVisible();
  }

  await openMealAndSheet();
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toBeHidden();
  await expectBackTo(page, '/');

  await openMealAndSheet();
  // Here Back is clicked without waiting for the dialog to go, so closing and leaving may overlap.
  await page.keyboard.press('Escape');
  await button(page, 'Back').click();
  await expect(page).toHaveURL('/');

  await openMealAndSheet();
  // The reload happens with the dialog open. Its history entry must not cost a second Back
  // afterwards.
  await page.reload();
  await expect(page.getByTestId('meal-totals')).toBeVisible();
  await expectBackTo(page, '/');
  await expect(button(page, 'Log food')).toBeVisible();
});

test('an address that a dialog has changed is the one that Back and Forward find', async ({ page }) => {
  await page.goto('/day?date=2025-03-14');
  await page.getByTestId('pick-day-open').click();
  await page.getByTestId('pick-day-2025-03-10').click();
  await button(page, 'Search foods').click();
  await expect(page).toHaveURL(/add-food/);
  // The dialog has replaced 14 March by 10 March in the address, and Back must find the later
  // choice and not the one first opened.
  await expectBackTo(page, '/day?date=2025-03-10');
  await expect(page.getByRole('heading', { name: 'Mon 10 Mar' })).toBeVisible();
});

test('Back from the basket that a product led to finds the shop', async ({ page }) => {
  await button(page, 'Prices').click();
  await page.getByTestId('shop-search').fill('drosolakka whole milk 2L');
  await page.getByText('Drosolakka Fresh Whole Milk 3.5% 2L').first().click();
  await button(page, 'Add to basket').filter({ visible: true }).first().click();
  await page.getByRole('link', { name: 'Compare' }).first().click();
  await expect(page).toHaveURL('/shop/basket');
  // The product was opened from a search, and Back skips it and returns to the shop with the
  // search still in the address.
  await expectBackTo(page, /\/shop\?q=/);
  await expect(page.getByTestId('shop-search')).toBeVisible();
  await expectBackTo(page, '/');
});
