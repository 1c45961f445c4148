/*
 * Checks who gets to see the statistics: an admin opens them from the settings and goes on to the
 * full admin, while another person is neither offered the button nor served the numbers by
 * address. The admin's requests are recorded along the way, to show when the script of the full
 * admin is fetched.
 */
import { expect } from '@playwright/test';
import { createAdmin } from '../support/admin';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { test } from '../support/test';

const CONSOLE_SCRIPT = /\/admin-\w+\.js/;

test('statistics are offered to a person who is an admin, and refused to another', async ({
  page,
  service,
  newPerson,
  openDevice,
}) => {
  const zoe = await newPerson({ name: 'Zoe', meals: [mealFrom({ 'cafe-freddo-espresso': 250 })] });
  await createAdmin(service, { email: zoe.email });
  const fetched: string[] = [];
  // Listening starts before the app opens, so the requests of its start are in the list as well.
  page.on('request', (request) => fetched.push(request.url()));
  await zoe.open(page, '/settings');
  await page.getByRole('button', { name: 'Statistics' }).click();

  // Other tests share this service, and their meals count too.
  await expect(page.getByRole('group', { name: 'Meals logged' })).toHaveText(/^MEALS LOGGED[1-9]/);
  await page.getByRole('tab', { name: 'Last 7 days' }).click();
  await expect(page.getByLabel(/ \d{4}: [\d,]+$/)).toHaveCount(7);
  await expect(page.getByText('Shelf catalog: the made-up sample')).toBeVisible();

  expect(fetched.join()).not.toMatch(CONSOLE_SCRIPT);
  await button(page, 'Open the full admin').click();
  await expect(page.getByText('Velmaris Admin')).toBeVisible();
  expect(fetched.join()).toMatch(CONSOLE_SCRIPT);

  const other = await openDevice();
  const answered = other.waitForResponse('/api/stats/access');
  await (await newPerson()).open(other, '/settings');
  // Before this answer the button could be missing merely because nothing was known yet, so its
  // absence is checked afterwards.
  expect(await (await answered).json()).toEqual({ allowed: false });
  await expect(other.getByRole('button', { name: 'Send feedback' })).toBeVisible();
  await expect(other.getByRole('button', { name: 'Statistics' })).toHaveCount(0);
  await other.goto('/stats');
  await expect(other.getByText('The numbers could not be loaded.')).toBeVisible();
  await expect(other.getByRole('group', { name: 'Meals logged' })).toHaveCount(0);
});
