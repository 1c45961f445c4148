/*
 * Follows one barcode through its whole life for one person: unknown, taught by choosing a food,
 * recognised on the next scan, then taken back and unknown again. The steps depend on each other,
 * and the simulated camera shows the same code throughout.
 */
import { expect } from '@playwright/test';
import { testWithCamera as test } from '../support/device/camera';
import { button } from '../support/find';

const CODE = '5201111111110';

test('an unknown code is taught, opens as pending, and is taken back', async ({ page, newPerson, camera }) => {
  camera.showBarcode(CODE);
  await (await newPerson()).open(page);
  await button(page, 'Scan a barcode').click();
  await button(page, 'Pick it from the list').click();
  await expect(page.getByText(`Which product is barcode ${CODE}?`)).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).fill('baklava');
  await button(page, 'Add Μπακλαβάς').click();
  // Teaching the code also logs the chosen food, so the new meal opens with it.
  await expect(page.getByTestId(/^food-row-/)).toHaveText([/Μπακλαβάς/]);
  await expect(page.getByRole('alert')).toContainText('Barcode sent to be checked.');

  await page.goto('/add-food');
  await button(page, 'Scan barcode').click();
  await expect(page.getByText('You said this barcode is this product.')).toBeVisible();
  await button(page, 'Not this product?').click();
  await button(page, 'I can’t find it in the list').click();
  await button(page, 'Yes, report it').click();
  await expect(page.getByRole('alert')).toContainText('Taken back.');

  // Scanning once more shows that the link itself is gone, not only that the message appeared.
  await button(page, 'Scan barcode').click();
  await expect(page.getByText(`No product is known under ${CODE} yet.`)).toBeVisible();
});
