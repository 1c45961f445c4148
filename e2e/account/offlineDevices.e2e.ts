import { expect, type Page } from '@playwright/test';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { test } from '../support/test';
import { waitUntilCached } from '../support/webApp';

const cardsOn = (page: Page) => page.getByTestId(/^meal-card-/);

async function goOffline(page: Page): Promise<void> {
  await waitUntilCached(page);
  await page.context().setOffline(true);
}

async function logFood(page: Page, query: string, name: string): Promise<void> {
  await button(page, 'Log food').click();
  await button(page, 'Search foods').click();
  await page.getByRole('textbox', { name: 'Search' }).fill(query);
  await button(page, `Add ${name}`).click();
  await expect(page.getByTestId('meal-totals')).toBeVisible();
  await button(page, 'Back').click();
}

async function removeFood(page: Page, meal: string, food: string): Promise<void> {
  await cardsOn(page).filter({ hasText: meal }).click();
  const row = page.getByTestId(/^food-row-/).filter({ hasText: food });
  await row.getByRole('button', { name: 'Delete food' }).click();
  await button(page, 'Back').click();
}

async function deleteMeal(page: Page, meal: string): Promise<void> {
  await cardsOn(page).filter({ hasText: meal }).click();
  await button(page, 'Delete meal').click();
  await expect(page).toHaveURL('/');
}

test('two browsers that add, edit and delete offline end up with the same diary', async ({
  page: phone,
  openDevice,
  newPerson,
}) => {
  test.slow();
  const meals = [
    mealFrom({ spanakopita: 150 }, 'breakfast'),
    mealFrom({ moussaka: 300, feta: 50 }, 'lunch'),
    mealFrom({ baklava: 70 }, 'snack'),
    mealFrom({ dakos: 200, olives: 30 }, 'dinner'),
  ];
  const eleni = await newPerson({ meals });
  const laptop = await openDevice();
  for (const device of [phone, laptop]) {
    await eleni.open(device);
    await expect(cardsOn(device)).toHaveCount(4);
    await goOffline(device);
  }

  await logFood(phone, 'fasolada', 'Φασολάδα');
  await removeFood(phone, 'Μουσακάς', 'Φέτα');
  await deleteMeal(phone, 'Σπανακόπιτα');
  await logFood(laptop, 'pastitsio', 'Παστίτσιο');
  await removeFood(laptop, 'Ντάκος', 'Ελιές');
  await deleteMeal(laptop, 'Μπακλαβάς');

  const [moussaka, dakos] = [meals[1], meals[3]].map((meal) => meal?.items[0]?.kcalPer100g ?? Number.NaN);
  const expected = [
    /Φασολάδα/,
    /Παστίτσιο/,
    new RegExp(`Μουσακάς\\D*${Math.round(3 * Number(moussaka))} kcal`),
    new RegExp(`Ντάκος\\D*${Math.round(2 * Number(dakos))} kcal`),
  ];
  for (const device of [phone, laptop]) await device.context().setOffline(false);
  await Promise.all(
    [phone, laptop].map((device) =>
      expect(async () => {
        await device.reload();
        for (const hasText of expected)
          await expect(cardsOn(device).filter({ hasText })).toBeVisible({ timeout: 6000 });
        await expect(cardsOn(device)).toHaveCount(expected.length);
      }).toPass(),
    ),
  );
  await expect(cardsOn(laptop)).toHaveText(await cardsOn(phone).allTextContents());
});

test('signing out offline warns of the meal that was never sent', async ({ page, newPerson }) => {
  await (await newPerson({ meals: [mealFrom({ dakos: 200 })] })).open(page);
  await expect(cardsOn(page)).toHaveCount(1);
  await goOffline(page);
  await logFood(page, 'fasolada', 'Φασολάδα');

  await page.getByRole('navigation').getByRole('button', { name: 'Settings' }).click();
  await button(page, 'Account').click();
  await button(page, 'Sign out').click();
  await expect(page.getByText('1 meal exists only on this device. Signing out now deletes it.')).toBeVisible();

  await button(page, 'Cancel').click();
  await page.goto('/');
  await expect(cardsOn(page)).toHaveCount(2);
});
