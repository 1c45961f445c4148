/*
 * Drives the meal screen as a person would: it changes portions, amounts and foods, and checks the
 * energy total after each step. Most expected totals are worked out from the kcal per gram of the
 * foods that the test itself stored, so they hold whatever values the catalog has. The first test
 * runs once per kind of pointer. The others cover scrolling across the slider, the keys with
 * delete and undo, and touches that end on something that has just appeared or moved.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { mealFrom } from '../support/diary';
import { dragFingers, dragMouse, pressAgain, type Spot, tapTwice } from '../support/drags';
import { button } from '../support/find';
import { test } from '../support/test';

const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);
const amountField = (page: Page) => page.getByRole('textbox', { name: 'Change amount' });

/** A spot on the middle line of an element, by its share of the width. */
async function spotOn(element: Locator, share: number): Promise<Spot> {
  // The box is measured against the viewport, so the element has to be scrolled into view before
  // its coordinates can be used for a drag.
  await element.scrollIntoViewIfNeeded();
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not on the page');
  return [box.x + share * box.width, box.y + box.height / 2];
}

async function expectKcal(page: Page, kcal: number): Promise<void> {
  // The anchor keeps 158 from matching inside 1158. The check retries until the total has settled.
  await expect(page.getByTestId('meal-totals')).toHaveText(new RegExp(`^${Math.round(kcal)}kcal`));
}

/**
 * Both entries share one shape, so a single test body serves mouse and finger. `dragFingers` takes
 * a path of spots for a finger, hence the small wrapper.
 */
const HANDS = [
  {
    name: 'a mouse',
    device: {},
    press: (element: Locator) => element.click(),
    drag: dragMouse,
  },
  {
    name: 'a finger',
    device: { hasTouch: true, isMobile: true },
    press: (element: Locator) => element.tap(),
    drag: (page: Page, from: Spot, to: Spot) => dragFingers(page, [from, to]),
  },
];

for (const { name, device, press, drag } of HANDS) {
  test(`the totals follow what ${name} changes, on the meal and on Today`, async ({ openDevice, newPerson }) => {
    const meal = mealFrom({ 'sm:egg-supermarket': 100, dakos: 200 });
    // The items come in the order of the keys above, egg first. Dividing by 100 gives kcal per
    // gram, so the later sums are simply grams times these.
    const [egg = 0, dakos = 0] = meal.items.map((item) => item.kcalPer100g / 100);
    const page = await openDevice(device);
    await (await newPerson({ meals: [meal] })).open(page);
    await press(page.getByTestId(`meal-card-${meal.id}`));
    await expectKcal(page, 100 * egg + 200 * dakos);

    const portion = page.getByTestId('portion-slider');
    // Half of the whole meal halves both foods: 100 g of egg becomes 50 and 200 g of dakos becomes
    // 100.
    await drag(page, await spotOn(portion, 0.93), await spotOn(portion, 0.48));
    await expect(portion).toHaveText(/Half/);
    await expectKcal(page, 50 * egg + 100 * dakos);

    const eggs = foodsOn(page).first();
    await press(eggs.getByRole('button', { name: /^Change amount/ }));
    await press(button(page, 'Custom amount'));
    await page.keyboard.type('3');
    await press(button(page, 'Type it in the other unit'));
    // Three pieces become 165 g, so one egg counts as 55 g here.
    await expect(amountField(page)).toHaveValue('165');
    // Tab and Enter reach the unit switch without a pointer. Flipping there and back has to give
    // exactly 3 and 165 again, with no drift from rounding.
    for (const flipped of ['3', '165']) {
      await page.keyboard.press('Tab');
      await page.keyboard.press('Enter');
      await expect(amountField(page)).toHaveValue(flipped);
    }
    // Typing replaces the 165 that stands in the field. Only the egg changes, and the dakos stays
    // at its halved 100 g.
    await page.keyboard.type('120');
    await press(button(page, 'Done'));
    await expect(amountField(page)).toBeHidden();
    await expectKcal(page, 120 * egg + 100 * dakos);

    // Dragged to the left, a row's own slider moves and the row does not.
    const slider = eggs.getByRole('slider');
    await drag(page, await spotOn(slider, 0.9), await spotOn(slider, 0.49));
    await expectKcal(page, 50 * egg + 100 * dakos);

    const head = foodsOn(page).last().getByText('Ντάκος', { exact: true });
    const [x, y] = await spotOn(head, 0.8);
    // The pull starts on the food's name, away from the row's slider, and uncovers the Delete
    // button.
    await drag(page, [x, y], [x - 120, y]);
    await press(button(page, 'Delete').last());
    await expect(foodsOn(page)).toHaveCount(1);
    await expectKcal(page, 50 * egg);
    await press(button(page, 'Undo'));
    await expect(foodsOn(page)).toHaveCount(2);

    await press(button(page, 'Fix this meal'));
    await press(button(page, 'Search foods'));
    await page.getByRole('textbox', { name: 'Search' }).fill('baklava');
    // The wait is set up before the press, because a request that had already gone out would be
    // missed. It is awaited before the reload, so that the new food has been sent by then.
    const saved = page.waitForRequest((request) => request.postData()?.includes('Baklava') ?? false);
    await press(button(page, 'Add Μπακλαβάς'));
    const added = await foodsOn(page).nth(2).getByText(/^\d+$/).last().innerText();
    const kcal = await page.getByTestId('meal-totals').getByText(/^\d+$/).innerText();
    // The row and the total are rounded separately, so their sum may be off by one kcal.
    expect(Math.abs(50 * egg + 100 * dakos + Number(added) - Number(kcal))).toBeLessThanOrEqual(1);

    await press(button(page, 'Back'));
    await expect(page.getByTestId(`meal-card-${meal.id}`)).toContainText(`${kcal} kcal`);
    await saved;
    await page.reload();
    await expect(page.getByTestId('day-summary')).toContainText(kcal);
  });
}

test('a finger that starts on the slider still scrolls the page, and changes nothing', async ({
  openDevice,
  newPerson,
}) => {
  const meal = mealFrom({ moussaka: 330, horiatiki: 200, 'village-bread': 50 });
  const page = await openDevice({ hasTouch: true, isMobile: true });
  await (await newPerson({ meals: [meal] })).open(page, `/meal/${meal.id}`);

  const portion = page.getByTestId('portion-slider');
  const [x, y] = await spotOn(portion, 0.3);
  // The path runs 30 across but 250 up, so it counts as a scroll. It starts at 0.3 of the width,
  // where a slider that took the touch would no longer say that all was eaten.
  await dragFingers(page, [
    [x, y],
    [x + 30, y - 250],
  ]);
  await expect(button(page, 'Back')).not.toBeInViewport();
  await expect(portion).toHaveText(/All of it/);
});

test('the keys step the portion and type an amount, and a deleted meal comes back as it was', async ({
  page,
  newPerson,
}) => {
  const meal = mealFrom({ horiatiki: 400 });
  await (await newPerson({ meals: [meal] })).open(page);
  await page.getByTestId(`meal-card-${meal.id}`).click();
  await page.getByRole('slider').hover({ position: { x: 20, y: 20 } });
  await pressAgain(page);

  // One step takes 400 g to 300, a quarter less, which also shows that the press before it left
  // the portion whole.
  await page.getByRole('slider').press('ArrowLeft');
  await page.getByRole('button', { name: /^300 \w+, Custom amount/ }).click();
  await page.keyboard.type('90');
  // Escape drops the typed 90, so the button still reads 300 below.
  await page.keyboard.press('Escape');
  // The first digit comes before the page has had a moment to rest.
  await page.getByRole('button', { name: /^300 \w+, Custom amount/ }).evaluate(async (amount: HTMLElement) => {
    amount.click();
    await Promise.resolve();
    document.execCommand('insertText', false, '2');
  });
  // The early 2 and this 40 have to make 240, which is 60% of 400 g. Were the first digit lost or
  // overwritten, 40 g would give 10%.
  await page.keyboard.type('40');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('slider')).toHaveText(/60%/);
  await page.getByRole('checkbox', { name: 'Olive oil' }).click();
  await expect(foodsOn(page)).toHaveCount(2);

  await button(page, 'Delete meal').click();
  await expect(page).toHaveURL('/');
  // A second press on the same place meets the day that is now shown, and must not open anything
  // there.
  await pressAgain(page);
  await expect(page).toHaveURL('/');
  await button(page, 'Undo').click();
  await page.getByTestId(`meal-card-${meal.id}`).click();
  await expect(page.getByRole('slider')).toHaveText(/60%/);
  await expect(page.getByRole('checkbox', { name: 'Olive oil' })).toBeChecked();
});

test('a double tap removes one food, and a lifted finger presses nothing', async ({ openDevice, newPerson }) => {
  const meal = mealFrom({ moussaka: 330, horiatiki: 200, 'village-bread': 50 });
  const page = await openDevice({ hasTouch: true, isMobile: true });
  await (await newPerson({ meals: [meal] })).open(page);

  const input = await page.context().newCDPSession(page);
  const [x, y] = await spotOn(page.getByTestId(`meal-card-${meal.id}`), 0.5);
  // The touch is sent in two halves, because the finger must stay down until the long press has
  // opened the actions.
  await input.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  await page.getByTestId('meal-actions').waitFor();
  await input.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // Gives a stray press from the lifted finger time to take effect. Cancel can be tapped
  // afterwards only if the actions are still open.
  await page.waitForTimeout(500);
  await button(page, 'Cancel').tap({ timeout: 5000 });

  await page.getByTestId(`meal-card-${meal.id}`).tap();
  // Too slow for the browser to count the two together.
  await tapTwice(page, await spotOn(page.getByTestId(/^food-remove-/).first(), 0.5), 450);
  // Three foods become two: the second tap lands where the list has closed up, and must not take
  // the next food as well.
  await expect(foodsOn(page)).toHaveCount(2);
});
