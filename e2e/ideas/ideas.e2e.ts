/*
 * Walks through the ideas for what to eat: scaling and logging a recipe, changing and logging a
 * combination, and finding the way back from addresses that lead to nothing. What an idea promises
 * is compared with what is then logged, and with what is left for the day. Combinations build on
 * earlier dinners, so that test first stores some.
 */
import { expect } from '@playwright/test';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { IDEAS_BUILD } from '../support/globalSetup';
import { test } from '../support/test';

// Applies to each test here: the service hands out the build that contains the ideas.
test.use({ serviceSettings: { WEB_DIR: IDEAS_BUILD } });

/** Gives targets of 2000 kcal and 126 g of protein. */
const BODY = { currentWeightKg: 70, heightCm: 170, birthYear: 1990, maintenanceKcal: 2000 };

test('a recipe scales to the table, and logs one portion', async ({ page, newPerson }) => {
  await (await newPerson({ settings: BODY })).open(page);
  await page.getByRole('link', { name: 'Ideas for what to eat' }).click();
  await expect(page.getByText('Left for today: 2000 kcal and 126 g of protein.')).toBeVisible();

  await button(page, 'Show 2 more').first().click();
  await button(page, 'From the pot').click();
  // Choosing the group has to scroll its recipes into view.
  await expect(button(page, 'Lentil soup')).toBeInViewport();

  await button(page, 'Greek village salad').click();
  const feta = page.getByRole('listitem').filter({ hasText: 'Feta' });
  await expect(feta).toContainText('120 g');
  await button(page, 'More portions').click();
  await expect(page.getByText('3 portions')).toBeVisible();
  // 120 g for two portions is 60 g each, so three need 180 g.
  await expect(feta).toContainText('180 g');
  // One portion takes 398 kcal and 12 g of protein. Scaling the recipe to three does not change
  // that, and the same figures return after logging.
  await expect(page.getByText('After this, 1602 kcal and 114 g protein are left for today.')).toBeVisible();

  await button(page, 'I ate a portion').click();
  await expect(page.getByTestId(/^food-row-/)).toHaveText([/Greek village salad.*450 g/]);
  await page.goBack();
  await expect(page.getByText('Left for today: 1602 kcal and 114 g of protein.')).toBeVisible();
});

test('a combination is logged as it was changed, and going back skips it', async ({ page, newPerson }) => {
  const usual = { 'staple:salmon-cooked': 160, 'staple:brown-rice-cooked': 150 };
  // The same dinner on the last three days, and none today, makes the pair a habit without using
  // up any of today's targets.
  const meals = [1, 2, 3].map((daysAgo) => mealFrom(usual, 'dinner', localDateDaysAgo(daysAgo)));
  const [salmon, rice] = meals[0]?.items ?? [];
  await (await newPerson({ settings: BODY, meals })).open(page, '/ideas');

  await button(page, 'See this idea')
    .filter({ hasText: `${salmon?.labelEn}${rice?.labelEn}` })
    .click();
  await expect(page.getByText('140 g', { exact: true })).toBeVisible();
  // One step adds 10 g, from 140 to the 150 that is logged below.
  await button(page, `More ${salmon?.labelEn}`).click();
  await button(page, `Remove ${rice?.labelEn}`).click();
  // The last food on the plate cannot be removed, so the logged meal is not empty.
  await expect(button(page, `Remove ${salmon?.labelEn}`)).toBeHidden();
  const kcal = await page.getByTestId('plate-kcal').innerText();

  await button(page, 'I ate this').click();
  await expect(page.getByTestId(/^food-row-/)).toHaveText([/Salmon.*150 g/]);
  await expect(page.getByTestId('meal-totals')).toHaveText(new RegExp(`^${kcal}kcal`));
  // Going back from the new meal passes over the idea that it came from and lands on the list.
  await page.goBack();
  await expect(page).toHaveURL('/ideas');
});

test('an idea lost in a reload and an unknown recipe lead back to the list', async ({ page, newPerson }) => {
  // This address alone carries no idea, just as after a reload. The person has no body data
  // either, so the list asks for it.
  await (await newPerson()).open(page, '/idea');
  await expect(page.getByText('This idea is no longer open.')).toBeVisible();
  await button(page, 'Back to ideas').click();
  await expect(page.getByText('Add current weight, height, and birth year')).toBeVisible();

  // Moussaka exists as a food, but not as a recipe.
  await page.goto('/recipe/moussaka');
  await expect(page.getByText('This recipe is not in the book.')).toBeVisible();
  await button(page, 'Back to ideas').click();
  await expect(page).toHaveURL('/ideas');
});
