/*
 * Follows a product from its page into the basket, the diary or a meal, and from a scanned barcode
 * back to its shelf prices. The sample shelf gives the products and their prices, and a scripted
 * food database stands behind the scan, so a test can change its reply halfway. A product has one
 * page for its prices, under its shelf id, and one as a food, under the id that pkFood gives it.
 */
import { expect, type Page } from '@playwright/test';
import { pkFood } from '@/lib/catalog/shelf/pkFood';
import { sampleBarcode } from '../../service/shelf/sample/barcodes';
import { anOffProduct } from '../../service/testing/scripted/scriptedFoodDatabase';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { testWithFoodDatabase as test } from '../support/outside/foodDatabase';
import { sampleProduct } from '../support/shelf';

const MILK = sampleProduct('Drosolakka Fresh Whole Milk 3.5% 2L');
const YOGURT = sampleProduct('Asprorachi Strained Yogurt 2% 1kg');
const UNLABELLED = sampleProduct('Koudouneli Fresh Whole Milk 3.5% 1L');

const offersOn = (page: Page) => page.getByTestId(/^offer-/);
const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

test('a product shows its prices, their history and its score, and goes into the basket', async ({
  page,
  newPerson,
}) => {
  await (await newPerson()).open(page, `/price/${MILK.id}`);
  await expect(offersOn(page)).toHaveCount(4);
  // The offers are sorted by price, so the cheapest comes first with its marks.
  await expect(offersOn(page).first()).toHaveText(/My market.*CHEAPEST.*OFFER.*€2\.34.*Lowest price in 30 days/);
  await button(page, 'All 8 chains').click();
  await expect(offersOn(page)).toHaveCount(8);

  const chart = page.getByRole('img', { name: /^My market: from €2\.34 to €3\.35/ });
  const readout = page.getByTestId('price-readout');
  const masoutis = page.getByRole('checkbox', { name: 'Masoutis' });
  await masoutis.click();
  await expect(masoutis).not.toBeChecked();
  // One pixel inside the right edge lies the latest day, whose price must match the current offer
  // of €2.34. The plain hover further down aims at the middle, an earlier day with a price above
  // €3.
  const { width = 0 } = (await chart.boundingBox()) ?? {};
  await chart.hover({ position: { x: width - 1, y: 60 } });
  // The pattern runs from the year to the end of the text, so Masoutis, which was just unticked,
  // can't be among the chains.
  await expect(readout).toHaveText(/\d{4}My market€2\.34Galaxias€3\.04$/);
  await chart.hover();
  await expect(readout).toContainText(/My market€3\./);

  await page.getByRole('button', { name: /^Quality score/ }).click();
  await expect(readout).toBeHidden();
  await expect(page.getByText('Every food starts at')).toBeInViewport();

  await button(page, 'Add to basket').click();
  // Two packs of milk and one of yogurt make three packs, but the tab must show 2: it counts
  // products.
  await button(page, 'One more').click();
  await page.goto(`/price/${YOGURT.id}`);
  await button(page, 'Add to basket').click();

  await page.keyboard.press('Escape');
  await expect(page).toHaveURL('/shop');
  const shopTab = page.getByRole('navigation').getByRole('button', { name: 'Prices' });
  await expect(shopTab).toContainText('2');
  await page.reload();
  await expect(shopTab).toContainText('2');
});

test('a product is looked at before it is logged, and opens again from its meal', async ({ page, newPerson }) => {
  await (await newPerson()).open(page);
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('drosolakka whole milk 2L');
  const row = page.getByTestId(`food-search-row-pk:${MILK.id}`);
  await expect(row).toContainText('Sample, not a real product');
  await row.click();
  await expect(page.getByText('per 100 ml')).toBeVisible();
  await expect(page.getByText('from €2.34')).toBeVisible();
  // Reached from the diary's search, the page offers to log the food and not to buy it.
  await expect(button(page, 'Add to basket')).toBeHidden();

  await button(page, 'Add this food').click();
  await expect(page).toHaveURL(/\/meal\//);
  await expect(page.getByRole('textbox', { name: 'Search' })).toBeHidden();
  await page.getByRole('button', { name: /^Details for/ }).click();
  await expect(page.getByText(/^\d+ ml · \d+ kcal · P /)).toBeVisible();
  await button(page, 'Back').click();
  await expect(foodsOn(page)).toHaveCount(1);

  // One step back leads from the meal to the start page, so neither the search nor the product
  // page may be left in between.
  await page.goBack();
  await expect(page).toHaveURL('/');
  await expect(page.getByTestId(/^meal-card-/)).toHaveCount(1);
});

test('a food that is chosen on its page joins the meal that asked for it', async ({ page, newPerson }) => {
  const meal = mealFrom({ 'cafe-freddo-espresso': 250 });
  await (await newPerson({ meals: [meal] })).open(page);
  await page.getByTestId(`meal-card-${meal.id}`).click();
  await button(page, 'Fix this meal').click();
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('baklava');
  await page.getByTestId('food-search-row-baklava').click();
  await button(page, 'Add this food').click();

  // The address is still that of the old meal, so no second one was made for the baklava.
  await expect(page).toHaveURL(`/meal/${meal.id}`);
  await expect(foodsOn(page)).toHaveText([/Freddo/i, /Μπακλαβάς/]);
});

test('a product without a label says that its values are typical, and is logged once', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, `/product/${pkFood(UNLABELLED).id}`);
  await expect(page.getByText('No label found for this pack yet')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Quality score/ })).toContainText('≈');

  // The second click of the pair must not log the food again: one food row and one meal card are
  // expected.
  await button(page, 'Add to diary').dblclick();
  await expect(foodsOn(page)).toHaveText([/Koudouneli|ΚΟΥΔΟΥΝΕΛΙ/i]);
  await button(page, 'Back').click();
  await expect(page.getByTestId(/^meal-card-/)).toHaveCount(1);
});

test('a scanned pack is priced as its shelf product, and can be read again', async ({
  page,
  context,
  newPerson,
  foodDatabase,
}) => {
  const code = sampleBarcode(YOGURT.id);
  // The packs differ in their energy alone, so a change on the page can come only from a new
  // reading.
  const packOf = (kcal: number) => anOffProduct({ code, nutriments: { 'energy-kcal_100g': kcal, proteins_100g: 9 } });
  foodDatabase.stock(packOf(95));
  // Without any permission granted, the digits are typed in by hand.
  await context.clearPermissions();
  await (await newPerson()).open(page, '/scan');
  await page.getByRole('textbox', { name: 'Barcode digits' }).fill(code);
  await page.getByRole('button', { name: /^Details for/ }).click();

  const energy = page.getByRole('row', { name: /^Energy/ });
  await expect(energy).toContainText('95 kcal');
  await expect(page.getByText(`Barcode ${code}`)).toBeVisible();
  await expect(page.getByText(`Priced as ${YOGURT.n}`)).toBeVisible();

  // Three readings with three outcomes: a changed value is taken over, an equal one is reported as
  // nothing new, and a failing database is reported as such.
  foodDatabase.stock(packOf(70));
  await button(page, 'Wrong values? Look again').click();
  await expect(energy).toContainText('70 kcal');
  await button(page, 'Wrong values? Look again').click();
  await expect(page.getByText('Nothing different found; the values stay.')).toBeVisible();
  foodDatabase.goDown(500);
  await button(page, 'Wrong values? Look again').click();
  await expect(page.getByText('Could not look just now.')).toBeVisible();
});
