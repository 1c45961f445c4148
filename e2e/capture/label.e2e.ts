/*
 * Follows a pack that lacks a barcode match, or has typical values, from its photos to a diary
 * entry and a proposal. The helpers cover the shared steps: photographing the table, typing the
 * numbers, and sending. Model answers are queued one step ahead, first for the front of the pack
 * and then for its table. The last test carries a proposal through approval to another person's
 * scan.
 */
import { expect, mergeTests, type Page } from '@playwright/test';
import { sampleCatalog } from '../../service/shelf/sample/sampleCatalog';
import { createAdmin } from '../support/admin';
import { testWithCamera } from '../support/device/camera';
import { button } from '../support/find';
import { testWithFoodDatabase } from '../support/outside/foodDatabase';
import { testWithModel } from '../support/outside/model';
import { approveProposal } from '../support/review';

const withModel = mergeTests(testWithModel, testWithFoodDatabase, testWithCamera);

const PASTELI = { name: 'Παστέλι Κυκλάδων', brand: 'Qwixy', quantity: 40, unit: 'g' };
/**
 * The sample shelf is searched for the first feta whose values are marked typical, so the test
 * follows the catalog's own name for it.
 */
const TYPICAL_FETA = sampleCatalog('2026-01-05').products.find(({ n, v }) => v === 'typical' && n.includes('Φέτα'));
const TABLE = { per: '100', kcal: 510, fat: 30, satFat: 4, carbs: 44, sugars: 36, protein: 14, salt: 0.1 };

/**
 * Exact names are needed because role names otherwise match as substrings without regard to case,
 * and several label fields share words.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

async function photographTable(page: Page): Promise<void> {
  await expect(page.getByText('Photograph the nutrition table, flat and close', { exact: true })).toBeVisible();
  await button(page, 'Take a photo').click();
  // The counter shows that the photo was taken; pressing Done at 2/3 ends the series before its
  // last picture.
  await expect(page.getByText('2/3')).toBeVisible();
  await button(page, 'Done').click();
}

async function typeLabel(page: Page): Promise<void> {
  await button(page, 'Type the numbers instead').click();
  await field(page, 'Name, as on the pack').fill(PASTELI.name);
  // Protein is typed with a decimal comma, 14,5, beside values without decimals, so the form must
  // accept the comma for the label to be sent.
  const typed = { 'Energy (kcal)': '510', 'Fat (g)': '30', 'Carbohydrate (g)': '44', 'Protein (g)': '14,5' };
  for (const [name, value] of Object.entries(typed)) await field(page, name).fill(value);
}

/**
 * Sending has two results, and both are checked: the food is in the diary at once, while the
 * proposal still waits in the settings.
 */
async function expectLoggedAndWaiting(page: Page): Promise<void> {
  await button(page, 'Send and add to the diary').click();
  await expect(foodsOn(page)).toContainText([PASTELI.name]);
  await button(page, 'Back').click();
  await button(page, 'Settings').click();
  await page.getByRole('button', { name: 'What you sent' }).click();
  await expect(page.getByTestId('my-proposal')).toHaveText([/Παστέλι Κυκλάδων.*Label.*Waiting to be checked/s]);
}

withModel('an unknown pack is photographed, read, corrected and logged', async ({ page, newPerson, camera, model }) => {
  camera.showBarcode('5200000000023');
  await (await newPerson()).open(page);
  await button(page, 'Scan a barcode').click();
  await page.getByTestId('scan-add-it').click();
  model.answer(PASTELI);
  await button(page, 'Take a photo').click();
  // The button depends on whether the shelf offers similar products for the name that was read;
  // either one leads on to the nutrition table.
  await page.getByRole('button', { name: /None of these|Photograph the nutrition table/ }).click();

  // Sugars of 63 exceed the 44 g of carbohydrate, which a table can't have since sugars are part
  // of them. Sending stays disabled until the field is set to 36, which fits.
  model.answer({ ...PASTELI, ...TABLE, sugars: 63 });
  await photographTable(page);
  await expect(page.getByRole('alert')).toHaveText('Sugars cannot be more than the carbohydrate.');
  await expect(button(page, 'Send and add to the diary')).toBeDisabled();
  await field(page, 'of which sugars (g)').fill('36');
  await expect(field(page, 'Brand')).toHaveValue(PASTELI.brand);
  await expectLoggedAndWaiting(page);
});

withModel(
  'a pack that is on the shelf is logged, and its table goes onto the meal',
  async ({ page, newPerson, model }) => {
    await (await newPerson()).open(page, '/pack?code=5200000000030');
    // Just the name is answered here, which is enough for the shelf to offer the product as a
    // choice.
    model.answer({ name: TYPICAL_FETA?.n });
    await button(page, 'Take a photo').click();
    await page.getByRole('button', { name: TYPICAL_FETA?.n }).click();
    await expect(page.getByRole('heading', { name: 'Its values here are typical' })).toBeVisible();
    await button(page, 'Photograph the nutrition table').click();

    // The table replaces the typical values on the meal that is already logged, so one food row
    // must remain at the end, not two.
    model.answer({ per: '100', kcal: 300, fat: 24, carbs: 1, protein: 20 });
    await photographTable(page);
    await expect(page.getByTestId('label-confirmation')).toContainText('300');
    await button(page, 'Send').click();
    await expect(page.getByText('Your meal has the values you read.')).toBeVisible();
    await expect(foodsOn(page)).toHaveCount(1);
  },
);

withModel('with the model down, the pack’s label can still be typed', async ({ page, newPerson, model }) => {
  // With the model down from the start, both photo steps still have to let the person through to
  // the typed form.
  model.goDown();
  await (await newPerson()).open(page, '/pack?code=5200000000054');
  await button(page, 'Take a photo').click();
  await expect(page.getByText('Photos can’t be read just now.')).toBeVisible();
  await button(page, 'Add it from its label').click();
  await photographTable(page);
  await typeLabel(page);
  await expectLoggedAndWaiting(page);
});

testWithCamera('without a model the numbers are typed', async ({ page, newPerson, camera }) => {
  camera.showBarcode('5200000000047');
  await (await newPerson()).open(page);
  await button(page, 'Scan a barcode').click();
  await page.getByTestId('scan-add-it').click();
  await button(page, 'Take a photo').click();
  await button(page, 'Photograph the nutrition table').click();
  await photographTable(page);
  // A service without a model gives a different message from one whose model is down, though both
  // end in the same typed form.
  await expect(page.getByText('This server is not set up to read photos.')).toBeVisible();
  await typeLabel(page);
  await expectLoggedAndWaiting(page);
});

testWithCamera(
  'an approved label is news on Today, and is found by anyone',
  async ({ page, service, newPerson, camera, openDevice }) => {
    const code = '5200000000054';
    await (await newPerson()).open(page, `/label?code=${code}`);
    await button(page, 'Close').click();
    await typeLabel(page);
    await button(page, 'Send and add to the diary').click();
    await expect(foodsOn(page)).toHaveCount(1);

    // Approval is done by an administrator outside the page, so Today is loaded anew afterwards to
    // pick up the news.
    await approveProposal(await createAdmin(service), code);
    await page.goto('/');
    const news = page.getByText('“Παστέλι Κυκλάδων” was checked and is now there for everyone.');
    await expect(news).toBeVisible();
    // The response is awaited from before the click, so that the news is known to be marked as
    // seen on the service and not just hidden on screen.
    await Promise.all([page.waitForResponse('/api/proposals/seen'), button(page, 'OK').click()]);
    await expect(news).toBeHidden();

    camera.showBarcode(code);
    // The second device is a context of its own and needs its own camera permission; the person on
    // it is new too, so the product must come from the shared shelf.
    const other = await openDevice({ permissions: ['camera'] });
    await (await newPerson({ name: 'Nikos' })).open(other, '/scan');
    await other.waitForURL('/meal/*');
    await expect(foodsOn(other)).toContainText([PASTELI.name]);
  },
);
