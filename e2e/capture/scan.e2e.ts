/*
 * Looks up products by camera, by typed digits and by name, against a scripted food database and
 * the sample shelf. Stock, outages and the barcode in view are set before the screen that uses
 * them opens. Several tests move from failure to recovery without starting over, to show that an
 * unreachable database is told apart from an unknown product. The last group blocks service
 * workers so that single downloads can be made to fail.
 */
import { expect, mergeTests, type Page } from '@playwright/test';
import { sampleBarcode } from '../../service/shelf/sample/barcodes';
import { anOffProduct } from '../../service/testing/scripted/scriptedFoodDatabase';
import { testWithCamera } from '../support/device/camera';
import { watchTracks } from '../support/device/tracks';
import { button } from '../support/find';
import { testWithFoodDatabase } from '../support/outside/foodDatabase';
import { sampleProduct } from '../support/shelf';
import { waitUntilCached } from '../support/webApp';

const test = mergeTests(testWithFoodDatabase, testWithCamera);

const YOGURT = anOffProduct({ code: '5201234567894' });
const PASTELI = anOffProduct({ code: '5209876543214', product_name: 'Pasteli bar', quantity: '40 g' });

const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);
const mealsOn = (page: Page) => page.getByTestId(/^meal-card-/);

test('a barcode in view is looked up and logged, and again without a connection', async ({
  page,
  context,
  newPerson,
  camera,
  foodDatabase,
}) => {
  foodDatabase.stock(YOGURT);
  camera.showBarcode('5201234567894');
  await (await newPerson()).open(page);
  const tracks = await watchTracks(page);
  await button(page, 'Scan a barcode').click();
  await expect(foodsOn(page)).toHaveText([/Sheep yogurt.*200 g/s]);
  expect(await tracks()).toEqual(['ended']);
  await button(page, 'Back').click();

  // Going offline before the service worker has stored the app would make the reload fail for the
  // wrong reason.
  await waitUntilCached(page);
  const devTools = await context.newCDPSession(page);
  // With the browser's HTTP cache emptied, the offline reload can't lean on it and has to be
  // served by what the app stored itself.
  await devTools.send('Network.clearBrowserCache');
  await context.setOffline(true);
  await page.reload();
  await button(page, 'Open camera').click();
  await page.getByRole('tab', { name: 'Barcode' }).click();
  await expect(foodsOn(page)).toHaveText([/Sheep yogurt/]);
  await button(page, 'Back').click();
  // The scans with and without a connection are separate meals, so two cards are expected.
  await expect(mealsOn(page)).toHaveCount(2);
});

test('a database that is down is told from an unknown code, and scanning goes on', async ({
  page,
  newPerson,
  camera,
  foodDatabase,
}) => {
  camera.showBarcode('5200000000016');
  foodDatabase.goDown(500);
  await (await newPerson()).open(page, '/capture');
  await expect(button(page, 'Shutter')).toBeEnabled();
  // A drag of 100 pixels to the left, with 10 downwards, switches from photo to barcode. The five
  // steps produce moves in between, as a finger would, rather than one jump.
  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.mouse.move(200, 410, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('Could not reach the product catalogue.')).toBeVisible();

  // The same code stays in view: once the database answers again, the outage message gives way to
  // the one for an unknown product.
  foodDatabase.recover();
  await button(page, 'Scan again').click();
  await expect(page.getByRole('heading', { name: 'We don’t have this one yet' })).toBeVisible();
});

test('with the camera denied, typed digits are checked and looked up', async ({
  page,
  context,
  newPerson,
  foodDatabase,
}) => {
  foodDatabase.stock(PASTELI);
  await context.clearPermissions();
  await (await newPerson()).open(page, '/scan');
  await expect(page.getByText('The camera was not allowed.')).toBeVisible();

  const digits = page.getByRole('textbox', { name: 'Barcode digits' });
  await expect(digits).toBeFocused();
  // The last digit checks the others. For 520987654321, weights 1 and 3 in turn give 106, so the
  // digit must be 4 to reach 110; with 0 the code is refused and no lookup is offered.
  await digits.pressSequentially('5209876543210');
  await expect(page.getByRole('alert')).toHaveText(/These digits do not make a barcode\./);
  await expect(button(page, 'Look up')).toBeHidden();
  // The same code with its right last digit, grouped by spaces as on a pack, which the field must
  // ignore.
  await digits.fill('5 209876 543214');
  await expect(foodsOn(page)).toHaveText([/Pasteli bar/]);
});

test('a search that the catalog cannot answer goes to the database, once there is a connection', async ({
  page,
  context,
  newPerson,
  foodDatabase,
}) => {
  foodDatabase.stock(anOffProduct({ code: '5205555555554', product_name: 'Qwixy crunch' }));
  await (await newPerson()).open(page, '/add-food');
  const search = page.getByRole('textbox', { name: 'Search' });

  // An empty result and a failed request must read differently, so a query without matches is
  // tried before the database goes down.
  await search.fill('xzqvjw');
  await expect(page.getByText('Open Food Facts had nothing for that.')).toBeVisible();
  foodDatabase.goDown(500);
  await search.fill('qwxzvk');
  await expect(page.getByText('Could not reach the product catalogue.')).toBeVisible();
  foodDatabase.recover();
  // The database has recovered but the browser is now offline. The query typed here isn't typed
  // again: its result must appear once the connection returns.
  await context.setOffline(true);
  await search.fill('qwixy');
  await expect(page.getByText('No local match')).toBeVisible();
  await expect(page.getByText('Could not reach the product catalogue.')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Add Qwixy crunch').click();
  await expect(foodsOn(page)).toHaveText([/Qwixy crunch/]);
  await expect(page.getByRole('link', { name: /Open Food Facts/ })).toBeVisible();
});

test.describe('before the app is cached', () => {
  // Requests answered by a service worker don't reach `page.route`, so it is blocked here to let
  // the aborts below take effect.
  test.use({ serviceWorkers: 'block' });

  test('a reader that could not be loaded is tried again', async ({ page, newPerson, camera }) => {
    camera.showBarcode('5202222222221');
    await page.route('**/zxing_reader.wasm', (route) => route.abort());
    await (await newPerson()).open(page, '/scan');
    await expect(page.getByText('The barcode scanner could not start.')).toBeVisible();

    // The route is lifted before the retry, so that the reader can load without the page being
    // opened again.
    await page.unrouteAll();
    await button(page, 'Try again').click();
    await expect(page.getByRole('heading', { name: 'We don’t have this one yet' })).toBeVisible();
  });

  test('a product of a shelf that is late is found as soon as the shelf can be had', async ({
    page,
    context,
    newPerson,
  }) => {
    // Without the camera the code has to be typed, which leaves the missing shelf as the one thing
    // that fails.
    await context.clearPermissions();
    await page.route('**/api/catalog/products', (route) => route.abort());
    await (await newPerson()).open(page, '/scan');
    const { id } = sampleProduct('Drosolakka Fresh Whole Milk 3.5% 2L');
    await page.getByRole('textbox', { name: 'Barcode digits' }).fill(sampleBarcode(id));
    await expect(page.getByText('Could not reach the product catalogue.')).toBeVisible();

    await page.unrouteAll();
    // The digits stay in the field, and a second press must fetch the shelf again instead of
    // keeping the earlier failure.
    await button(page, 'Look up').click();
    await expect(foodsOn(page)).toHaveText([/Drosolakka Fresh Whole Milk/]);
  });
});
