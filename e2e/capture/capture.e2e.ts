/*
 * Drives the camera screen from shutter or library file to a logged meal, with a scripted model
 * and a per-person diary. The model is stalled, taken down or recovered at chosen points so that
 * states which would pass quickly can be seen. Tests built on `test` have the model and the
 * camera; the one built on `testWithCamera` runs without a model. Model settings are changed
 * before the shutter or file pick that depends on them.
 */
import { expect, mergeTests, type Page } from '@playwright/test';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { localDateOf } from '@/lib/time/localDate';
import { testWithCamera } from '../support/device/camera';
import { watchTracks } from '../support/device/tracks';
import { button } from '../support/find';
import { testWithModel } from '../support/outside/model';

/**
 * The allowance of two readings is a worker-scoped setting, so it holds for the service that these
 * tests share, and the used-up state is reached after two meals.
 */
const test = mergeTests(testWithModel, testWithCamera).extend({
  serviceSettings: [
    ({ serviceSettings }, provide) => provide({ ...serviceSettings, READINGS_PER_DAY: '2' }),
    { scope: 'worker' },
  ],
});

const LUNCH = anAnswer([
  aVisionItem('Moussaka', { estimatedGrams: 300 }),
  aVisionItem('Greek salad', { nameEl: 'Χωριάτικη', estimatedGrams: 200 }),
]);
const LUNCH_FOODS = [/Μουσακάς/, /Χωριάτικη/];

const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

/**
 * A blob address alone doesn't prove that the image can be shown, so the natural width is polled
 * too: it stays 0 until the picture has been decoded.
 */
async function expectPhoto(page: Page): Promise<void> {
  const photo = button(page, 'View photo').locator('img');
  await expect(photo).toHaveAttribute('src', /^blob:/);
  await expect.poll(() => photo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
}

/**
 * The wait for the chooser begins before the click; begun afterwards, it could miss the event and
 * hang until the timeout.
 */
async function pickFile(page: Page, buffer: Buffer): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Library').click();
  await (await chooser).setFiles({ name: 'plate.png', mimeType: 'image/png', buffer });
}

/**
 * The width is fixed at 300, so the height alone decides whether the picture is large enough: 479
 * is refused and 480 is accepted in the tests below.
 */
function pictureOf(page: Page, height: number): Promise<Buffer> {
  return page.screenshot({ clip: { x: 0, y: 0, width: 300, height } });
}

test('one shutter logs the plate, whose photo lasts and reaches another device', async ({
  page,
  newPerson,
  model,
  openDevice,
}) => {
  const person = await newPerson();
  await person.open(page);
  const tracks = await watchTracks(page);
  model.answer(LUNCH);
  // Holding back the answer keeps the progress text on screen long enough to be asserted;
  // `recover` then lets the reading finish.
  model.stall();
  await button(page, 'Photograph').click();
  // The double click checks that a second press adds no second reading: `model.asked` must hold
  // one request with one JPEG photo.
  await button(page, 'Shutter').dblclick();

  await expect(page.getByText('Looking at the plate', { exact: true })).toBeVisible();
  model.recover();
  await expect(foodsOn(page)).toHaveText(LUNCH_FOODS);
  expect(model.asked.map(({ photos }) => photos)).toEqual([[expect.stringMatching(/^data:image\/jpeg/)]]);
  // One entry, already ended, means that the camera was opened once and its track stopped after
  // the shot.
  expect(await tracks()).toEqual(['ended']);
  await page.reload();
  await expectPhoto(page);

  // The first seven characters of the date are its year and month, so 2026-01-05 would ask for
  // 2026-01.
  const month = localDateOf().slice(0, 7);
  const cloudDiary = async () => JSON.stringify((await person.get(`/api/sync?months=${month}`)).body);
  // The upload runs on its own time, so the cloud copy is polled for both the photo path and the
  // food before the second device opens. Opened sooner, that device could find a diary without
  // them.
  await expect.poll(cloudDiary).toContain('"photoRemotePath":"');
  await expect.poll(cloudDiary).toContain('Χωριάτικη');
  const other = await openDevice();
  await person.open(other);
  await other.getByTestId(/^meal-card-/).click();
  await expect(foodsOn(other)).toHaveText(LUNCH_FOODS);
  await expectPhoto(other);
});

test('a file that is no picture or too small is refused, and the camera goes on', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/capture');
  await pickFile(page, Buffer.from('not a picture'));
  await expect(page.getByRole('alert')).toHaveText(/Could not use that photo\./);

  // With the clock held, the shot falls within the pause that follows the refused picture.
  await page.clock.setFixedTime(Date.now());
  await pickFile(page, await pictureOf(page, 479));
  await expect(page.getByRole('alert')).toHaveText(/That photo is too small\./);
  await button(page, 'Shutter').click();
  await expect(page.getByRole('alert')).toHaveText(/Wait a moment before logging another plate\./);
  // Three refusals in a row must leave the preview playing, so that the person can go on without
  // reopening the screen.
  await expect(page.locator('video')).toHaveJSProperty('paused', false);

  await button(page, 'Close').click();
  await expect(page.getByText('Log what you ate')).toBeVisible();
});

test('a meal waits for a model that is down, and the camera rests once the readings are used up', async ({
  page,
  newPerson,
  model,
}) => {
  await (await newPerson()).open(page, '/capture');
  model.answer(LUNCH);
  // The answer is set but the model is down, so the meal is saved unread. It must say that it
  // waits, not that nothing was found, and still say so after a reload.
  model.goDown();
  await button(page, 'Shutter').click();
  await expect(page.getByText('Waiting to be read.')).toBeVisible();
  await expect(page.getByText('Nothing was identified.')).toBeHidden();
  await page.reload();
  await expect(page.getByText('Waiting to be read.')).toBeVisible();

  model.recover();
  await page.reload();
  await expect(foodsOn(page)).toHaveText(LUNCH_FOODS);

  await button(page, 'Back').click();
  await button(page, 'Open camera').click();
  // The allowance was 2. The attempts made while the model was down used none of it, and the
  // reading after recovery used one, which leaves 1. The next shutter takes the last.
  await expect(page.getByText('One AI reading left today.')).toBeVisible();
  await button(page, 'Shutter').click();
  await expect(foodsOn(page)).toHaveText(LUNCH_FOODS);

  await button(page, 'Back').click();
  await button(page, 'Open camera').click();
  await expect(page.getByRole('heading', { name: 'Today’s AI readings are used up' })).toBeVisible();
  // No video element at all means that the camera isn't even opened when no reading is left; the
  // way to the barcode scanner stays.
  await expect(page.locator('video')).toHaveCount(0);
  await button(page, 'Scan a barcode').click();
  await expect(page).toHaveURL('/scan');
});

testWithCamera('with no model, a photo is kept and its foods are entered by hand', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/capture');
  await expect(page.getByText('No AI reader is set up: the photo is kept')).toBeVisible();
  await button(page, 'Shutter').click();
  await expect(page.getByText('No AI reader is set up, so this photo was not read.')).toBeVisible();
  // Trying again would be pointless without a reader, so the button must be absent, unlike for a
  // meal that waits for a model.
  await expect(button(page, 'Try again')).toHaveCount(0);

  await page.getByTestId('meal-fix-open').click();
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('μουσακάς');
  await button(page, 'Add Μουσακάς').click();
  await expect(foodsOn(page)).toHaveText([/Μουσακάς/]);
  await page.reload();
  await expectPhoto(page);
});

test('with the camera denied, the library logs the meal', async ({ page, context, newPerson, model }) => {
  // Permission is withdrawn before the page opens, so the screen meets the refusal on its first
  // request for the camera.
  await context.clearPermissions();
  model.answer(LUNCH);
  await (await newPerson()).open(page, '/capture');
  await expect(page.getByText('The camera was not allowed.')).toBeVisible();
  await pickFile(page, await pictureOf(page, 480));
  await expect(foodsOn(page)).toHaveText(LUNCH_FOODS);
});
