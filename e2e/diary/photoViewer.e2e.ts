/*
 * Opens meal photos in the full-screen viewer and checks paging, zooming, panning and closing by
 * the geometry of the image on screen. The helpers store photos and meals in the cloud first, then
 * open the app and wait for the full photo, since gestures made earlier would be undone. Two
 * further tests follow a photographed meal that is moved to another month across two browsers, and
 * a photo whose data cannot be decoded.
 */
import { expect, type Page } from '@playwright/test';
import type { Meal } from '@/lib/meal/records';
import { localDateOf } from '@/lib/time/localDate';
import { periodBounds, shiftPeriod } from '@/lib/time/period';
import { dataUrlOf } from '../../service/testing/records';
import { mealFrom } from '../support/diary';
import { dragFingers, dragMouse } from '../support/drags';
import { button } from '../support/find';
import type { Person } from '../support/people';
import { test } from '../support/test';

/**
 * Serves both as the pixel width of the stored photo and as its width on screen at scale 1.
 */
const PHOTO_WIDTH = 390;

const photoOn = (page: Page) => page.getByTestId('zoomable-image').getByRole('img').last();

/** Stores the meals in the cloud diary, each with a photo, as the device that took them would. */
async function pushPhotographed(person: Person, page: Page, meals: Meal[]): Promise<void> {
  const dataUrl = dataUrlOf(await page.screenshot({ type: 'jpeg' }));
  // The photos go up before the meals that refer to them, so a device that pulls a meal can
  // already fetch its photo. One screenshot serves for all of them.
  for (const { id } of meals) await person.put('/api/photo', { id, dataUrl });
  await person.pushMeals(meals.map((meal) => ({ ...meal, photoRemotePath: meal.id })));
}

/** The thumbnail before it is narrower, and any zoom ends when it is replaced. */
async function expectFullPhoto(page: Page): Promise<void> {
  await expect(photoOn(page)).toHaveJSProperty('naturalWidth', PHOTO_WIDTH);
}

async function openPhotoOf(page: Page, card: string | RegExp): Promise<void> {
  await page.getByTestId(card).click();
  await button(page, 'View photo').click({ position: { x: 200, y: 120 } });
  await expectFullPhoto(page);
}

async function openLunchOfThree(page: Page, person: Person): Promise<Meal> {
  const lunch = mealFrom({ moussaka: 330 }, 'lunch');
  const others = [mealFrom({ spanakopita: 150 }, 'breakfast'), mealFrom({ dakos: 260 }, 'dinner')];
  await pushPhotographed(person, page, [lunch, ...others]);
  // The snack has no photo. It must not be counted, so the viewer says 3 and not 4.
  await person.pushMeals([mealFrom({ baklava: 70 }, 'snack')]);
  await person.open(page);
  await openPhotoOf(page, `meal-card-${lunch.id}`);
  await expect(page.getByText('2 / 3')).toBeVisible();
  return lunch;
}

async function expectPhotoAt(page: Page, scale: number, x: number): Promise<void> {
  // A precision of -1 accepts a difference of less than 5 pixels. At scale 2.5 the width is 975,
  // so anything between 970 and 980 passes.
  const box = { width: expect.closeTo(scale * PHOTO_WIDTH, -1), x: expect.closeTo(x, -1) };
  await expect.poll(() => photoOn(page).boundingBox()).toMatchObject(box);
}

test('a meal that is moved to last month is there once, with its photo, on two browsers', async ({
  page,
  openDevice,
  newPerson,
}) => {
  test.slow();
  const eleni = await newPerson();
  const meal = mealFrom({ moussaka: 330 });
  await pushPhotographed(eleni, page, [meal]);
  // The second browser shows the meal on its old day before the move, so it has to learn of the
  // change through sync.
  const tablet = await openDevice();
  await eleni.open(tablet);
  await expect(tablet.getByTestId(`meal-card-${meal.id}`)).toBeVisible();

  // The first day of the previous month: from any day in May this is 1 April.
  const day = periodBounds(shiftPeriod(localDateOf(), 'month', -1), 'month').start;
  await eleni.open(page);
  await page.getByTestId(`meal-card-${meal.id}`).click();
  await page.getByRole('button', { name: /^LUNCH · / }).click();
  await page.getByRole('button', { name: /^Pick a day, / }).click();
  await button(page, 'Previous month').click();
  await button(page, `Pick a day ${day}`).click();
  // Waits for the reply and not just the request, so the cloud has the move before the other
  // browser is checked. Looking for the new date in the body skips syncs that carry something
  // else.
  const pushed = page.waitForResponse(
    (reply) => reply.url().endsWith('/api/sync') && `${reply.request().postData()}`.includes(`"localDate":"${day}"`),
    { timeout: 60_000 },
  );
  await button(page, 'Save').click();
  await pushed;

  for (const device of [page, tablet]) {
    await device.goto(`/day?date=${day}`);
    // A list with one pattern also demands exactly one card, so a duplicate fails here.
    await expect(device.getByTestId(/^meal-card-/)).toHaveText([/Μουσακάς/], { timeout: 45_000 });
    await openPhotoOf(device, /^meal-card-/);
    await device.goto('/');
    await expect(device.getByText('Log what you ate')).toBeVisible();
  }
});

test('a photo that does not load leaves an empty ground', async ({ page, newPerson }) => {
  const person = await newPerson();
  await pushPhotographed(person, page, [mealFrom({ moussaka: 330 })]);
  await page.context().route('**/api/photo?*', (route) => route.fulfill({ contentType: 'image/jpeg', body: 'torn' }));
  await person.open(page);
  const photo = page.getByTestId(/^meal-card-/).locator('img[src^="blob:"]');
  // An image that does not exist counts as hidden too, so the test first makes sure that it is
  // attached.
  await photo.waitFor({ state: 'attached' });
  await expect(photo).toBeHidden();
});

test('the mouse and the keys page, zoom, pan and close the viewer', async ({ page, newPerson }) => {
  const lunch = await openLunchOfThree(page, await newPerson());

  // The viewer runs from the latest meal to the earliest: dinner is 1, lunch 2, breakfast 3. This
  // button goes from 2 to 3, the drag to the right returns to 2, and the left arrow key goes on to
  // 1.
  await button(page, 'Next day').click();
  await expect(page.getByText('BREAKFAST · 08:10').last()).toBeVisible();
  await expect(button(page, 'Next day')).toBeHidden();
  await dragMouse(page, [100, 300], [280, 300]);
  await expect(page.getByText('2 / 3')).toBeVisible();
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByText('1 / 3')).toBeVisible();
  await expectFullPhoto(page);
  await expectPhotoAt(page, 1, 0);

  await page.mouse.dblclick(100, 300);
  // The point under the mouse stays put: 100 - 2.5 × 100 = -150.
  await expectPhotoAt(page, 2.5, -150);
  await expect(button(page, 'Close')).toBeHidden();
  // The photo follows the 100 pixels to the left, from -150 to -250. The long way down only pans,
  // as a zoomed photo is not pulled away.
  await dragMouse(page, [300, 200], [200, 500]);
  await expectPhotoAt(page, 2.5, -250);
  await page.mouse.wheel(0, 1000);
  await expectPhotoAt(page, 1, 0);

  // Back at scale 1, the same pull downwards closes the viewer. It returns to the lunch that it
  // was opened from, although dinner is showing.
  await dragMouse(page, [200, 200], [200, 450]);
  await expect(page).toHaveURL(`/meal/${lunch.id}`);

  // Opened by its address, the viewer has no meal screen behind it to go back to, yet Escape still
  // leads there.
  await page.goto(`/photo/${lunch.id}`);
  await expect(page.getByText('2 / 3')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL(`/meal/${lunch.id}`);
});

test('fingers page, pinch, pan and pull the viewer away', async ({ openDevice, newPerson }) => {
  const page = await openDevice({ hasTouch: true, isMobile: true });
  const lunch = await openLunchOfThree(page, await newPerson());

  await dragFingers(page, [
    [300, 300],
    [100, 300],
  ]);
  await expect(page.getByText('3 / 3')).toBeVisible();
  await expectFullPhoto(page);
  await expectPhotoAt(page, 1, 0);
  await page.touchscreen.tap(200, 300);
  await expect(button(page, 'Close')).toBeHidden();

  // The fingers go from 100 to 200 pixels apart around x = 195, which doubles the photo: 195 - 2 ×
  // 195 = -195.
  await dragFingers(
    page,
    [
      [145, 300],
      [95, 300],
    ],
    [
      [245, 300],
      [295, 300],
    ],
  );
  await expectPhotoAt(page, 2, -195);
  await dragFingers(page, [
    [100, 200],
    [180, 500],
  ]);
  await expectPhotoAt(page, 2, -115);
  // Closing from 300 to 50 pixels would give a third of the normal size, but the scale stops at 1
  // and the photo returns to x = 0.
  await dragFingers(
    page,
    [
      [45, 300],
      [170, 300],
    ],
    [
      [345, 300],
      [220, 300],
    ],
  );
  await expectPhotoAt(page, 1, 0);

  await dragFingers(page, [
    [200, 200],
    [200, 450],
  ]);
  await expect(page).toHaveURL(`/meal/${lunch.id}`);
});
