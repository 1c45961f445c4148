/*
 * Makes a small, known amount of use as one person, then checks that each tab of the admin console
 * reports just that. Eleni photographs one meal, read by a scripted model, and searches once for
 * something that is not found. The test waits until the service has recorded both before a second
 * device opens the console, since the figures there are compared with exact numbers. The same
 * meal, call and cost then come back under Home, Usage, Cost and AI readings.
 */
import { expect, type Locator, mergeTests, type Page } from '@playwright/test';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { localDateOf } from '@/lib/time/localDate';
import { goToSection, rowWith, test as testWithAdmin } from '../support/admin';
import { testWithCamera } from '../support/device/camera';
import { button } from '../support/find';
import { testWithModel } from '../support/outside/model';

// Settings of its own give this test a service of its own, on which nothing else is counted.
const test = mergeTests(testWithAdmin, testWithModel, testWithCamera).extend({
  serviceSettings: [
    ({ serviceSettings }, provide) => provide({ ...serviceSettings, MODEL_RATES: '10/0/50' }),
    { scope: 'worker' },
  ],
});

const IN_VAIN = 'xqzzv';

/**
 * The exact name matters: a loose match for 'Cost' would also find 'Cost per active person'.
 */
function figure(page: Page, label: string): Locator {
  return page.getByRole('group', { name: label, exact: true });
}

/**
 * Climbs two elements up from the heading to reach the block that holds both title and content. A
 * change in how deep the heading is nested breaks every check that uses this.
 */
function section(page: Page, title: string): Locator {
  return page.getByRole('heading', { name: title, exact: true }).locator('../..');
}

test('a search in vain and a photo meal are just what the console shows', async ({
  page,
  newPerson,
  model,
  admin,
  openDevice,
}) => {
  // Kept from the start, so that the range asked for below still covers the meal when midnight
  // passes during the test.
  const firstDay = localDateOf();
  const recorded = async (report: string) =>
    (await admin.get(`/api/admin/${report}?from=${firstDay}&to=${localDateOf()}`)).body;

  await (await newPerson({ name: 'Eleni' })).open(page);
  // The answer has to be ready before the shutter is pressed. Its numbers return in the console:
  // 300 g at 160 kcal per 100 g is 480 kcal.
  model.answer(
    anAnswer([aVisionItem('Moussaka', { estimatedGrams: 300, modelKcal100g: 160 })], { dishNameEn: 'Lunch plate' }),
  );
  await button(page, 'Photograph').click();
  await button(page, 'Shutter').click();
  await expect(page.getByTestId(/^food-row-/)).toHaveText([/Μουσακάς/]);
  // The row on the screen does not prove that the service has the meal, so its own report is
  // polled.
  await expect.poll(() => recorded('home')).toMatchObject({ totals: { meals: 1 } });

  await button(page, 'Back').click();
  await button(page, 'Log food').click();
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill(IN_VAIN);
  // Sending and reading are retried together: if the search was not yet noted when the first event
  // fired, a later round sends it.
  await expect(async () => {
    // A page that is being left sends its events at once, and not a quarter of a minute later.
    await page.evaluate(() => window.dispatchEvent(new Event('pagehide')));
    expect(await recorded('activity')).toMatchObject({ misses: [{ query: IN_VAIN }] });
  }).toPass();

  // The operator's own visit must not be counted, and what passes through a service worker can't be held back.
  const desk = await openDevice({ viewport: { width: 1280, height: 900 }, serviceWorkers: 'block' });
  await desk.route(/\/api\/(events|activity)$/, (route) => route.fulfill({ json: { ok: true } }));
  await admin.open(desk);

  await test.step('Home', async () => {
    // The `\D` before the digit makes the whole number count: 'Active people1' passes, while a
    // figure of 11 or 21 does not.
    await expect(figure(desk, 'Active people')).toHaveText(/\D1$/);
    await expect(figure(desk, 'New sign-ups')).toHaveText(/\D2$/);
    await expect(figure(desk, 'Meals logged')).toHaveText(/\D1$/);
    // In a test that runs past midnight she may really be back on another day.
    if (localDateOf() === firstDay) await expect(figure(desk, 'Came back')).toHaveText(/\D0\D/);
    await expect(figure(desk, 'Cost')).toContainText('$0.02');
  });

  await test.step('Usage', async () => {
    await desk.getByRole('tab', { name: 'Usage' }).click();
    // Label and value are separate elements with no blank between their texts, hence 'meal1'.
    await expect(section(desk, 'From first visit to habit')).toContainText('Logged a meal1 · 100%');
    await expect(section(desk, 'On what')).toHaveText('On whatWebsite1 device');
    await expect(section(desk, 'What people did')).toContainText('AI read a meal1 · 1 person');
    await expect(section(desk, 'Searches that found nothing')).toContainText(`“${IN_VAIN}”1 · 1 person`);
    await desk.getByRole('button', { name: 'Adding food' }).click();
    await expect(desk.getByText('Add food 1 · Camera 1')).toBeVisible();
    await expect(desk.getByRole('row').filter({ hasText: 'AI read a meal' })).toHaveText(
      /Eleni.*kind Meal photo · worked yes · foods 1/,
    );
  });

  await test.step('Cost', async () => {
    await desk.getByRole('tab', { name: 'Cost' }).click();
    await expect(figure(desk, 'Gemini calls')).toHaveText(/\D1$/);
    await expect(figure(desk, 'Cost per active person')).toContainText('$0.02');
    await expect(section(desk, 'By use')).toHaveText('By useMeal photo1 · $0.02');
    await expect(rowWith(desk, 'Eleni').getByRole('cell')).toHaveText(['Eleni', '1', '$0.02']);
    // The cost follows from this row and the rates 10/0/50, taken per million: 1,000 × 10 and 200
    // × 50 are 10,000 each, together 20,000, which makes $0.02. The middle rate adds nothing.
    await expect(rowWith(desk, 'scripted-eyes').getByRole('cell')).toHaveText([
      'scripted-eyes',
      '1',
      '1,000',
      '0',
      '200',
      '$0.02',
    ]);
    await button(desk, 'Rates used for the estimate').click();
    await expect(desk.getByText('scripted-eyes: 10 / 0 / 50')).toBeVisible();
  });

  await test.step('AI readings', async () => {
    await goToSection(desk, 'AI readings');
    await expect(rowWith(desk, 'Eleni')).toHaveText([/Meal photo—Lunch plate480.*\$0\.02/]);
    await rowWith(desk, 'Eleni').click();
    await expect(figure(desk, 'AI answered')).toContainText('Moussaka 300 g · 160 kcal/100g≈ 480 kcal');
    const photo = desk.getByRole('dialog').getByRole('img', { name: 'Meal photo' });
    // An image element counts as visible even when its file failed to load. A natural width above
    // zero shows that the photo really arrived and was decoded.
    await expect.poll(() => photo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);

    await button(desk, 'Only this person’s readings').click();
    await expect(button(desk, 'Only Eleni · Show everyone')).toBeVisible();
    // The filter on Eleni stays on while the tab changes, so this list is empty for her alone.
    await desk.getByRole('tab', { name: 'Failed 0' }).click();
    await expect(desk.getByText('No readings in this period.')).toBeVisible();
  });
});
