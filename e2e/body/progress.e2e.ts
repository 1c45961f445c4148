/*
 * Checks the progress screen with weeks of prepared data, and the photos that can be compared
 * there. Charts are read as a person would, by pointing at a share of their width and looking for
 * the day and value that appear. `spotOn` turns such a share into viewport coordinates, for the
 * mouse, for a finger and for the drag on the comparison. The photo test takes its ids from the
 * settings stored on the device, because the comparison is opened by address.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { formatDay } from '@/lib/time/format';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { believableDiary } from '../support/diary';
import { dragMouse } from '../support/drags';
import { button } from '../support/find';
import { readOnDevice } from '../support/people';
import { weighIn } from '../support/regular';
import { test } from '../support/test';

const ELENI = { sex: 'female', heightCm: 170, birthYear: 1990, currentWeightKg: 78 } as const;

function dayName(daysAgo: number): string {
  return formatDay(localDateDaysAgo(daysAgo), 'd MMM yyyy', 'en');
}

async function choose(page: Page, menu: string, option: string): Promise<void> {
  // A name given as a string matches any part of a button's name, so the choice that stands after
  // the colon does not matter.
  await page.getByRole('button', { name: `${menu}: ` }).click();
  await page.getByRole('radio', { name: option }).click();
  // Waits for the menu to go, so that it does not cover what the test touches next.
  await expect(page.getByRole('dialog')).toBeHidden();
}

/** Halfway down, and that share of the way across. */
async function spotOn(view: Locator, across: number): Promise<[number, number]> {
  // Scrolled before it is measured, since the box is relative to the viewport and would be out of
  // date after a scroll.
  await view.scrollIntoViewIfNeeded();
  const box = await view.boundingBox();
  if (!box) throw new Error('The view is not shown');
  return [box.x + box.width * across, box.y + box.height / 2];
}

test('weeks of meals and weigh-ins are charted, and give a target from the diary', async ({ page, newPerson }) => {
  // Newest first, a week apart. From 80 to 78 kg gives the −2 kg that the screen has to show.
  const snapshots = [weighIn(1, 78), weighIn(8, 78.6), weighIn(15, 79.2), weighIn(22, 80)];
  const goal = { goalWeightKg: 72, goalStartWeightKg: 80, goalStartDate: localDateDaysAgo(22) };
  const eleni = await newPerson({ settings: { ...ELENI, ...goal, snapshots }, meals: believableDiary(24) });
  await eleni.open(page, '/progress');

  const weights = page.getByRole('img', { name: 'Weight over the period, from 78 kg to 80 kg.' });
  await expect(page.getByText('−2 kg since the start')).toBeVisible();
  await expect(weights.getByText('Goal 72')).toBeVisible();
  // Of weigh-ins 22, 15, 8 and 1 days ago, the second lies about a third of the way across, so 0.3
  // is nearest to it. Likewise 0.1 below is nearest to the first.
  await page.mouse.move(...(await spotOn(weights, 0.3)));
  await expect(page.getByText(`${dayName(15)} · 79.2 kg`)).toBeVisible();
  await page.mouse.move(0, 0);
  await expect(page.getByText(dayName(15))).toBeHidden();

  // The finger has to stay down while the value is read, and Playwright's own `tap` lifts it at
  // once. So the touch is sent as two separate events over the DevTools protocol.
  const finger = await page.context().newCDPSession(page);
  const [x, y] = await spotOn(weights, 0.1);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await expect(page.getByText(`${dayName(22)} · 80 kg`)).toBeVisible();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(page.getByText(dayName(22))).toBeHidden();

  await choose(page, 'Span', '1 month');
  await expect(page.getByText('−2 kg in 1 month')).toBeVisible();

  await page.getByRole('radio', { name: 'Food' }).click();
  await choose(page, 'Measure', 'Protein');
  const protein = page.getByRole('img', { name: 'Protein over the period' });
  await expect(protein.getByText(/^Goal \d+$/)).toBeVisible();
  // The right end of the chart is today, which the diary also covers.
  await page.mouse.move(...(await spotOn(protein, 0.99)));
  await expect(page.getByText(new RegExp(`^${dayName(0)} · \\d+ g$`))).toBeVisible();

  const daily = page.getByText(/^Every day: /);
  // Kept for comparison: once the target comes from the diary, this line has to read differently.
  // The new number itself is not checked.
  const byFormula = await daily.innerText();
  await button(page, 'Edit goal').click();
  await button(page, 'Change it').click();
  const fromDiary = page.getByRole('radio', { name: 'From your diary' });
  await fromDiary.click();
  await expect(fromDiary).toBeChecked();
  await button(page, 'Done').click();
  await expect(daily).not.toHaveText(byFormula);
});

test('two progress photos outlast a reload, and are compared', async ({ page, newPerson }) => {
  await (await newPerson({ settings: ELENI })).open(page, '/progress-photo?pose=side');
  await expect(page.getByText('Add Side photo')).toBeVisible();
  // The wait begins before the press, because the chooser may open at once and the event would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library').click();
  await (await chooser).setFiles('assets/icon.png');
  await expect(page).toHaveURL('/progress');

  // Reads the ids from what is stored on the device, so a photo counts only when it would outlast
  // a reload.
  async function photoIds(): Promise<string[]> {
    const { state } = JSON.parse(await readOnDevice(page, 'velmaris.settings'));
    return state.progressPhotos.map(({ id }: { id: string }) => id);
  }

  await expect.poll(photoIds).toHaveLength(1);
  await page.goto('/progress-photo?pose=side');
  await button(page, 'Use sample pose').click();
  await expect.poll(photoIds).toHaveLength(2);

  // The list has the newest photo first.
  const [later, earlier] = await photoIds();
  await page.goto(`/progress-compare?left=${earlier}&right=${later}`);
  await expect(page.getByText(/\(78 kg\) → .*\(78 kg\)$/)).toBeVisible();
  // The chosen file is 1024 pixels wide and the sample 600, so the widths show both that the
  // pictures loaded and that each is on its own side.
  await expect(page.getByRole('img', { name: 'Earlier' })).toHaveJSProperty('naturalWidth', 1024);
  await expect(page.getByRole('img', { name: 'Later' })).toHaveJSProperty('naturalWidth', 600);

  const stage = page.getByTestId('compare-stage');
  await expect(button(page, '50%')).toHaveAttribute('aria-pressed', 'true');
  // Dragging from the middle to three quarters of the width moves the divider from 50% to 75%.
  await dragMouse(page, await spotOn(stage, 0.5), await spotOn(stage, 0.75));
  await expect(button(page, '75%')).toHaveAttribute('aria-pressed', 'true');

  await page.goto(`/progress-compare?left=${earlier}&right=gone`);
  await expect(page.getByText('Photos missing')).toBeVisible();
});
