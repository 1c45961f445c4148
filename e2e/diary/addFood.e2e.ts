/*
 * Adds foods by searching, including a crêpe that is put together from fillings, to a new meal or
 * to one that asked for them. Other tests type while the search screen is loading, closing or
 * redrawing, because keystrokes and focus are easily lost there. Meal cards and food rows are
 * counted afterwards to show that repeated presses log once.
 */
import { expect, type Page } from '@playwright/test';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { test } from '../support/test';

const searchField = (page: Page) => page.getByRole('textbox', { name: 'Search' });
const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

/**
 * Enter must neither leave the screen nor take the focus from the field, which is checked before
 * the result is pressed.
 */
async function add(page: Page, query: string, name: string): Promise<void> {
  await searchField(page).fill(query);
  await searchField(page).press('Enter');
  await expect(searchField(page)).toBeFocused();
  await button(page, `Add ${name}`).click();
}

test('a crepe is built and logged, and the day has a score', async ({ page, newPerson }) => {
  await (await newPerson()).open(page);
  await button(page, 'Search foods').click();
  await add(page, 'crepe', 'Κρέπα');
  await expect(page.getByText('182 kcal · P 4.9 · C 29 · F 5')).toBeVisible();
  await button(page, 'Chocolate').click();
  // Chocolate raises the plain crêpe from 182 to 314 kcal, which shows that the totals follow the
  // fillings before anything is logged.
  await expect(page.getByText('314 kcal · P 5.9 · C 43 · F 13')).toBeVisible();

  // Pressing a filling again removes it. Chocolate is already on, so its press here takes it off,
  // and Banana goes on and off; Jam and Honey remain, which gives the three rows below.
  for (const filling of ['Jam', 'Banana', 'Honey', 'Chocolate', 'Banana']) await button(page, filling).click();
  await button(page, 'Log this crêpe').dblclick();
  await expect(foodsOn(page)).toHaveText([/Κρέπα/, /Μαρμελάδα/, /Μέλι/]);

  await button(page, 'Back').click();
  // One pattern in the array means one card, so the double click has logged a single meal. Its 294
  // kcal are the crêpe's 182 plus 112 from jam and honey.
  await expect(page.getByTestId(/^meal-card-/)).toHaveText([/294 kcal/]);
  await page.getByTestId('day-quality').getByRole('button').click();
  await expect(page.getByTestId('day-score')).toContainText(/\d+\/100/);
  await expect(page.getByText('Μαρμελάδα', { exact: true })).toBeVisible();
});

test('a food and a crepe join the meal that asked for them', async ({ page, newPerson }) => {
  const meal = mealFrom({ 'cafe-freddo-espresso': 250 });
  await (await newPerson({ meals: [meal] })).open(page);
  await page.getByTestId(`meal-card-${meal.id}`).click();

  // The baklava joins the meal at once, so the next round can press Fix again. The crêpe comes
  // last because it opens its builder, and the loop ends there.
  for (const [query, name] of [
    ['baklava', 'Μπακλαβάς'],
    ['κρεπα', 'Κρέπα'],
  ] as const) {
    await button(page, 'Fix this meal').click();
    await button(page, 'Search foods').click();
    await expect(page.getByRole('heading', { name: 'Add ingredient' })).toBeVisible();
    await add(page, query, name);
  }
  await button(page, 'Add crêpe to this meal').click();
  await expect(foodsOn(page)).toHaveText([/Freddo/i, /Μπακλαβάς/, /Κρέπα/]);

  await button(page, 'Back').click();
  // A single Back must reach Today, so the search and builder screens may not be left in the
  // history behind the meal.
  await expect(page).toHaveURL('/');
  await expect(page.getByTestId(/^meal-card-/)).toHaveCount(1);
});

test('what is typed while the search is still on its way reaches its field', async ({ page, newPerson }) => {
  // The promise holds the search screen's script until `arrive` is called, which makes the slow
  // load last exactly as long as the test needs.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.context().route(/\/add-food-\w+\.js$/, async (route) => {
    await arrival;
    await route.continue();
  });
  await (await newPerson()).open(page);
  await button(page, 'Search foods').click();
  // These keys are pressed while the script is held back, before the screen can receive them. They
  // must turn up in the field ahead of what is typed once it has the focus.
  await page.keyboard.type('greek ');
  arrive();
  await expect(searchField(page)).toBeFocused();
  await page.keyboard.type('yogurt');
  await expect(searchField(page)).toHaveValue('greek yogurt');
});

test("a search that the browser's Back has closed opens anew", async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ 'cafe-freddo-espresso': 250 })] })).open(page);
  // Drawn ahead, out of sight.
  await page.getByTestId('food-search-input').waitFor({ state: 'attached' });
  // The second round shows that nothing is left from the first: the field must hold feta alone,
  // not mous followed by feta.
  for (const query of ['mous', 'feta']) {
    await page.getByTestId('add-food-today').click();
    await button(page, 'Search foods').click();
    await expect(searchField(page)).toBeFocused();
    await page.keyboard.type(query);
    await expect(searchField(page)).toHaveValue(query);
    await page.goBack();
    await expect(searchField(page)).toBeHidden();
  }
});

test('the search keeps the focus while its list moves, and a logged food heads the recent ones', async ({
  page,
  newPerson,
}) => {
  await (await newPerson()).open(page);
  await button(page, 'Search foods').click();
  const plusButtons = page.getByRole('button', { name: /^Add / });
  await expect(plusButtons).toHaveCount(20);
  // Scrolling to the last result first means that typing changes a list that has been moved, which
  // must not cost the field its focus or a letter.
  await plusButtons.last().scrollIntoViewIfNeeded();

  // The pause of 60 ms between keys lets the list redraw while typing goes on.
  await page.keyboard.type('qzqzqz', { delay: 60 });
  await expect(searchField(page)).toHaveValue('qzqzqz');
  await expect(page.getByText('No matches.')).toBeVisible();
  await searchField(page).fill('fasolada');
  await button(page, 'Add Φασολάδα').dblclick();
  await expect(foodsOn(page)).toHaveCount(1);

  await button(page, 'Back').click();
  await expect(page.getByTestId(/^meal-card-/)).toHaveCount(1);
  await button(page, 'Log food').click();
  await button(page, 'Search foods').click();
  await expect(page.getByRole('heading', { name: 'RECENT' })).toBeVisible();
  // The food just logged must come first among the recent ones, ahead of whatever else the list
  // suggests.
  await expect(plusButtons.first()).toHaveAccessibleName('Add Φασολάδα');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(searchField(page)).toBeFocused();
});

test.describe('before the app is cached', () => {
  // A service worker could answer for the script from its cache, and the abort below would then
  // have no effect.
  test.use({ serviceWorkers: 'block' });

  test('a search without its foods is answered once there is a connection', async ({ page, context, newPerson }) => {
    await page.route('**/catalogAccess-*.js', (route) => route.abort());
    await (await newPerson()).open(page, '/add-food');
    await expect(searchField(page)).toBeFocused();
    await context.setOffline(true);
    // The wait is set up before typing, so that the failed download is caught even if it fails at
    // once.
    const failure = page.waitForEvent('requestfailed');
    await searchField(page).fill('fasolada');
    await failure;

    await page.unrouteAll();
    // The query isn't typed again: the return of the connection alone must bring the foods and
    // answer it.
    await context.setOffline(false);
    await expect(button(page, 'Add Φασολάδα')).toBeVisible();
  });
});
