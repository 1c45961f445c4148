/*
 * Checks the build without ideas: Today does not mention them, and their addresses redirect to
 * screens that exist.
 */
import { expect } from '@playwright/test';
import { mealFrom } from '../support/diary';
import { test } from '../support/test';

const REDIRECTS = { '/ideas': '/', '/recipe/horiatiki': '/', '/suggest': '/progress' };

test('the usual build offers no ideas, and their addresses lead elsewhere', async ({ page, newPerson }) => {
  const meal = mealFrom({ dakos: 200 });
  await (await newPerson({ meals: [meal] })).open(page);
  // The page has to be drawn first, or the missing text would prove nothing.
  await expect(page.getByTestId(`meal-card-${meal.id}`)).toBeVisible();
  await expect(page.getByText('Ideas')).toHaveCount(0);

  for (const [path, target] of Object.entries(REDIRECTS)) {
    await page.goto(path);
    await expect(page).toHaveURL(target);
  }
});
