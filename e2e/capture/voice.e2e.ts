/*
 * Records speech on the description and search screens and checks both the resulting text and the
 * release of the microphone. Tracks are watched from before the button is pressed, so that the
 * recording's own track is counted. The clips received by the model show whether anything was
 * sent: silence, leaving the screen and opening the scanner must send nothing.
 */
import { expect, type Page } from '@playwright/test';
import { testWithSpeech as test } from '../support/device/speech';
import { watchTracks } from '../support/device/tracks';

const LISTENING = 'Listening. Pause when you are done.';
const RESTING_BAR = 4;

const speak = (page: Page) => page.getByRole('button', { name: 'Speak' }).click();

/**
 * The tallest bar has to pass three times its resting height, 12 pixels, so a small flicker
 * doesn't count as sound.
 */
async function meterMoves(page: Page): Promise<void> {
  const bars = page.getByTestId('voice-levels').locator('div');
  const tallest = () => bars.evaluateAll((all) => Math.max(...all.map((bar) => bar.clientHeight)));
  await expect.poll(tallest).toBeGreaterThan(3 * RESTING_BAR);
}

test('speaking moves the meter, stops at the pause and adds to the description', async ({ page, newPerson, model }) => {
  model.hear('and a coffee');
  await (await newPerson()).open(page, '/describe-food');
  const description = page.getByRole('textbox', { name: 'Describe what you ate' });
  // The three trailing spaces test the joining: the spoken words must follow after a single space.
  await description.fill('two eggs   ');
  const tracks = await watchTracks(page);

  await speak(page);
  await meterMoves(page);
  await expect(description).toHaveValue('two eggs and a coffee');
  expect(await tracks()).toEqual(['ended']);
  // One clip of more than 5000 bytes shows that sound was recorded, not just an empty container.
  expect(model.clips.map(({ type, size }) => [type, size > 5000])).toEqual([['audio/webm', true]]);
});

test('a spoken search replaces the query, and a failed one says so', async ({ page, newPerson, model }) => {
  model.hear('μουσακάς');
  await (await newPerson()).open(page, '/add-food');
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('feta');
  const tracks = await watchTracks(page);

  await speak(page);
  await expect(search).toHaveValue('μουσακάς');
  await expect(page.getByRole('button', { name: 'Add Μουσακάς', exact: true })).toBeVisible();

  model.goDown();
  await speak(page);
  await expect(page.getByText('Could not make that out. Try again, or type it.')).toBeVisible();
  // Two recordings were made, and the one whose reading failed must have released its track as
  // well.
  expect(await tracks()).toEqual(['ended', 'ended']);
});

test('silence alone says that nothing was heard, and sends nothing', async ({ page, newPerson, model }) => {
  await (await newPerson()).open(page, '/add-food');
  // The muted track makes the recording silent, while the counter reaching 0:02 shows that it did
  // run.
  const tracks = await watchTracks(page, { muted: true });

  await speak(page);
  await expect(page.getByText('0:02')).toBeVisible();
  await expect(page.getByText('Nothing was heard. Tap the microphone and speak.')).toBeVisible();
  expect(await tracks()).toEqual(['ended']);
  expect(model.clips).toEqual([]);
});

test('leaving the screen gives the microphone back', async ({ page, newPerson, model }) => {
  await (await newPerson()).open(page);
  await page.getByRole('button', { name: 'Describe it' }).click();
  const tracks = await watchTracks(page);

  await speak(page);
  await expect(page.getByText(LISTENING)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // Leaving doesn't wait for the track to stop, so its state is polled rather than read once.
  await expect.poll(tracks).toEqual(['ended']);
  expect(model.clips).toEqual([]);
});

test('opening the scanner drops what was being said', async ({ page, newPerson, model }) => {
  await (await newPerson()).open(page, '/add-food');
  const tracks = await watchTracks(page);

  await speak(page);
  await meterMoves(page);
  await page.getByRole('button', { name: 'Scan barcode' }).click();
  // The first track is the microphone's. The scanner may add a track of its own, so the list isn't
  // compared as a whole.
  await expect.poll(async () => (await tracks())[0]).toBe('ended');
  // The search screen stays in the page beneath the scanner, so its voice control is checked for
  // presence and not for visibility.
  await expect(page.getByTestId('search-voice')).toBeAttached();
  expect(model.clips).toEqual([]);
});

test('a blocked microphone says so', async ({ page, context, newPerson }) => {
  await (await newPerson()).open(page, '/add-food');
  await context.clearPermissions();
  // Granting an empty list sets the permissions explicitly, without the microphone, instead of
  // leaving them at their defaults.
  await context.grantPermissions([]);
  await speak(page);
  await expect(page.getByText('The microphone is blocked.')).toBeVisible();
});
