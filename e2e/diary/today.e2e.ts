/*
 * Covers the day screen from the first start to daily use: logging through the search, moving
 * between days, working offline, syncing with a second browser and recovering from a failed first
 * pull. Several tests press faster than the screens change, or hold a press while they do, to show
 * that each press acts only on what it was meant for. Shared helpers log a food and work out drag
 * positions, and the tests compare the visible meal cards with exact texts.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { formatLocalDateHeading, formatPeriodLabel } from '@/lib/time/format';
import { localDateDaysAgo, shiftLocalMonth } from '@/lib/time/localDate';
import { mealFrom } from '../support/diary';
import { dragFingers, dragMouse, pressAgain, type Spot } from '../support/drags';
import { button } from '../support/find';
import { test } from '../support/test';
import { waitUntilCached } from '../support/webApp';

/** Gives targets of 2000 kcal, 126 g of protein, 264 g of carbohydrate and 49 g of fat. */
const BODY = { currentWeightKg: 70, heightCm: 170, birthYear: 1990, maintenanceKcal: 2000 };

/** A new browser fetches the app, creates its diary and pulls it before the first meal shows. */
const FIRST_START = { timeout: 60_000 };

const POINTERS = {
  mouse: dragMouse,
  finger: (page: Page, from: Spot, to: Spot) => dragFingers(page, [from, to]),
};

/**
 * Cards that are in the page but not showing are left out, so they cannot upset the counts and the
 * lists of texts.
 */
const cards = (page: Page) => page.getByTestId(/^meal-card-/).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** From the search, through the new meal's screen, back to the day. */
async function logFood(page: Page, query: string, name: string): Promise<void> {
  const field = page.getByRole('textbox', { name: 'Search' });
  // The field takes the focus by itself. Waiting for that also shows that the search screen is
  // ready.
  await expect(field).toBeFocused();
  await field.fill(query);
  await button(page, `Add ${name}`).click();
  // Without this wait, Back could be pressed while the search is still showing.
  await expect(page).toHaveURL(/\/meal\//);
  await button(page, 'Back').click();
}

async function searchFromSheet(page: Page): Promise<void> {
  await button(page, 'Log food').click();
  await button(page, 'Search foods').click();
  // The sheet has to be gone before the next step, or it could still catch a press.
  await expect(page.getByRole('dialog')).toBeHidden();
}

/** Where a drag of that length begins and ends, around the middle of something that has come to rest. */
async function across(target: Locator, dx: number): Promise<[Spot, Spot]> {
  // Hovering waits until the element has stopped moving, so the box measured next is its final
  // one.
  await target.hover();
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  const [x, y] = [box.x + box.width / 2, box.y + box.height * 0.7];
  // The sign of `dx` gives the direction: 120 runs from 60 left of the middle to 60 right of it.
  // With 0 both spots are the same, which serves as a place to click.
  return [
    [x - dx / 2, y],
    [x + dx / 2, y],
  ];
}

async function expectFetaAndMoussaka(page: Page): Promise<void> {
  // The latest meal comes first. The energy adds up as 588 + 185 + 185 = 958, which leaves 1042 of
  // 2000, and the protein as 29 + 9.9 + 9.9 = 48.8, shown as 49.
  await expect(cards(page)).toHaveText([/60Μουσακάς588 kcal · P 29/, /37Φέτα185 kcal · P 9\.9/, /37Φέτα185 kcal/]);
  const summary = page.getByTestId('day-summary');
  for (const figure of ['958eaten', '1042 kcal left', 'Protein49/126 g', 'Carbs39/264 g', 'Fat67/49 g', '51SO-SO']) {
    await expect(summary).toContainText(figure);
  }
}

test('searched foods add up on Today, also offline and in a second browser', async ({
  page,
  newPerson,
  openDevice,
}) => {
  const person = await newPerson({ settings: BODY });
  await person.open(page);
  await expect(heading(page, 'Log what you ate')).toBeVisible(FIRST_START);

  await button(page, 'Search foods').click();
  await logFood(page, 'feta', 'Φέτα');
  await searchFromSheet(page);
  // The search has to find the same food from Latin letters, from Greek without the accent, and
  // below from a spelling with one s.
  await logFood(page, 'φετα', 'Φέτα');
  await searchFromSheet(page);
  await logFood(page, 'mousaka', 'Μουσακάς');
  await expectFetaAndMoussaka(page);

  const month = localDateDaysAgo(0).slice(0, 7);
  const cloudDiary = async () => JSON.stringify((await person.get(`/api/sync?months=${month}`)).body);
  // The last meal must have reached the cloud before the second browser starts, as that one knows
  // only what it pulls.
  await expect.poll(cloudDiary).toContain('Μουσακάς');
  const other = await openDevice();
  await person.open(other);
  await expect(cards(other)).toHaveCount(3, FIRST_START);
  await expectFetaAndMoussaka(other);

  // The offline reload can only work from the cache, so this has to be complete before the network
  // goes.
  await waitUntilCached(page);
  await page.context().setOffline(true);
  await page.reload();
  await expect(page.getByText('You are offline.')).toBeVisible();
  await expectFetaAndMoussaka(page);
});

test('Today moves on at midnight, and a search logs on the day that it was opened from', async ({
  page,
  newPerson,
}) => {
  const person = await newPerson({ meals: [mealFrom({ dakos: 260 }, 'dinner')] });
  // The clock is replaced before the app opens, so that its timers run on the faked time, ten
  // minutes before midnight.
  await page.clock.install({ time: new Date(`${localDateDaysAgo(0)}T23:50`) });
  await person.open(page);
  await expect(cards(page)).toHaveText([/Ντάκος/], FIRST_START);

  // 23:50 plus eight and a half hours is 08:20 on the next day, so the dinner now belongs to
  // yesterday.
  await page.clock.fastForward('08:30:00');
  await expect(heading(page, 'Log what you ate')).toBeVisible();
  await button(page, 'Search foods').click();
  await logFood(page, 'feta', 'Φέτα');
  await expect(cards(page)).toHaveText([/Φέτα/]);

  await button(page, 'Previous day').click();
  await searchFromSheet(page);
  await expect(page).toHaveURL(/add-food/);
  // The day that the search was opened from has to survive the reload. The food then goes to
  // yesterday, with the present time of 08:2x.
  await page.reload();
  await logFood(page, 'baklava', 'Μπακλαβάς');
  await button(page, 'Previous day').click();
  await expect(cards(page)).toHaveText([/20:50.*Ντάκος/, /08:2.*Μπακλαβάς/]);
});

test('quick presses find the button that they are meant for', async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ dakos: 260 })] })).open(page);
  await expect(cards(page)).toHaveText([/Ντάκος/], FIRST_START);
  const [spot] = await across(button(page, 'Previous day'), 0);
  // Four presses on one fixed spot, 80 ms apart, without waiting for the day to change. Each has
  // to count, so the heading ends four days back.
  for (let press = 0; press < 4; press++) {
    await page.mouse.click(...spot);
    await page.waitForTimeout(80);
  }
  await expect(heading(page, formatLocalDateHeading(localDateDaysAgo(4), 'en'))).toBeVisible();

  // On a small phone, where a long month takes two lines.
  const window = page.viewportSize();
  await page.setViewportSize({ width: 320, height: 600 });
  await button(page, 'Pick a day').click();
  const [arrow] = await across(button(page, 'Previous month'), 0);
  for (let press = 1; press <= 12; press++) {
    await page.mouse.click(...arrow);
    const month = shiftLocalMonth(localDateDaysAgo(4), -press);
    await expect(page.getByText(formatPeriodLabel(month, 'month', 'en'))).toBeVisible();
    // The arrow may not shift by even a pixel when the label wraps, or repeated presses in one
    // place would miss it.
    expect((await across(button(page, 'Previous month'), 0))[0]).toEqual(arrow);
  }
  await button(page, 'Jump to today').click();
  if (window) await page.setViewportSize(window);

  // The second click arrives after the first has opened the sheet, and must neither close it nor
  // choose from it.
  await button(page, 'Log food').dblclick({ delay: 80 });
  await page.waitForTimeout(300);
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page).toHaveURL('/');

  const [choice] = await across(button(page, 'Search foods'), 0);
  await page.mouse.click(...choice);
  await page.waitForTimeout(200);
  // The same spot is pressed again after the search has been chosen. Whatever now lies there must
  // not react.
  await pressAgain(page);
  await page.waitForTimeout(300);
  await expect(page).toHaveURL(/add-food/);
});

test('a press does nothing once another screen has covered what it began on', async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ dakos: 260 })] })).open(page);
  await expect(cards(page)).toHaveText([/Ντάκος/], FIRST_START);
  // Going to the Log and back leaves an entry ahead in the history, so the screen can change below
  // while the mouse button is held.
  await page.getByRole('navigation').getByRole('button', { name: 'Log', exact: true }).click();
  await expect(page).toHaveURL('/log');
  await page.goBack();
  await cards(page).hover();
  await page.mouse.down();
  await page.goForward();
  await expect(cards(page)).toBeHidden();
  // The press began on a card that is now covered, so letting go must not open that meal.
  await page.mouse.up();
  await page.waitForTimeout(300);
  await expect(page).toHaveURL('/log');
});

for (const [pointer, drag] of Object.entries(POINTERS)) {
  test.describe(`by ${pointer}`, () => {
    test.use({ hasTouch: pointer === 'finger' });

    test('a meal is logged on yesterday, deleted, restored, and found through the Log', async ({ page, newPerson }) => {
      const yesterday = localDateDaysAgo(1);
      await (await newPerson({ meals: [mealFrom({ dakos: 260 })] })).open(page);
      await expect(cards(page)).toHaveText([/Ντάκος/], FIRST_START);

      // A drag to the right brings the day before. Further down, a drag to the left on a card
      // uncovers its Delete.
      await drag(page, ...(await across(page.getByTestId('day-summary'), 120)));
      await expect(heading(page, 'Yesterday')).toBeVisible();
      await expect(heading(page, 'Nothing logged this day')).toBeVisible();
      await button(page, 'Search foods').click();
      await logFood(page, 'baklava', 'Μπακλαβάς');
      await expect(heading(page, 'Yesterday')).toBeVisible();

      await drag(page, ...(await across(cards(page), -120)));
      await page.getByText('Delete', { exact: true }).filter({ visible: true }).click();
      await expect(heading(page, 'Nothing logged this day')).toBeVisible();
      await button(page, 'Undo').click();
      await expect(cards(page)).toHaveText([/Μπακλαβάς/]);

      await button(page, 'Today').click();
      await expect(cards(page)).toHaveText([/Ντάκος/]);

      await button(page, 'Log').click();
      await page.getByRole('radio', { name: 'Week' }).click();
      const bar = page.getByTestId(`week-day-${yesterday}`);
      await expect(page.getByTestId(/^week-day-/)).toHaveCount(7);
      // On a Monday, yesterday is last week's.
      if (!(await bar.isVisible())) await button(page, 'Previous period').click();
      // The bar's label is followed directly by the day's energy, here the one baklava.
      await expect(bar).toHaveText('Yesterday392');
      await bar.click();
      await expect(page).toHaveURL(`/day?date=${yesterday}`);
      await expect(cards(page)).toHaveText([/Μπακλαβάς/]);

      await page.reload();
      await expect(cards(page)).toHaveText([/Μπακλαβάς/]);
      await button(page, 'Log').click();
      await expect(page).toHaveURL('/log');
    });
  });
}

test('a first pull that failed says so, also after a reload, until it has worked', async ({ page, newPerson }) => {
  const notice = page.getByText('Your diary hasn’t reached this device yet').first();
  // The block is set on the context before the app opens, so the very first pull fails, and it
  // still holds after the reload.
  await page.context().route('**/api/sync*', (route) => route.abort());
  await (await newPerson({ meals: [mealFrom({ dakos: 260 })] })).open(page);
  await expect(notice).toBeVisible(FIRST_START);
  await page.reload();
  // The diary is still empty at this point, and without the notice that would look like a day with
  // nothing logged.
  await expect(notice).toBeVisible();

  await page.context().unroute('**/api/sync*');
  await button(page, 'Retry').click();
  await expect(cards(page)).toHaveText([/Ντάκος/]);
  await expect(notice).toBeHidden();
});
