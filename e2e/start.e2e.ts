/*
 * Opens the root page and waits for the app's name to show.
 */
import { expect } from '@playwright/test';
import { test } from './support/test';

test('the service serves the app', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Velmaris').first()).toBeVisible();
});
