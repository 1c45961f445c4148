/*
 * Takes one mail domain through its whole life in the console's settings: refused, added, used,
 * changed and removed. Two browsers share one service: the operator works in `page`, while a guest
 * with an address at the domain signs up on a device of her own. What she does there comes back as
 * the count in the operator's table, so the steps depend on their order.
 */
import { expect } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import { dialogButton, goToSection, rowWith, test } from '../support/admin';
import { button } from '../support/find';
import { askForCode, codeField, expectToday } from '../support/signIn';

const OPERATOR = 'operator@example.com';

test.use({
  serviceSettings: { LOCAL_SIGN_UP: 'closed', FIRST_USER_EMAIL: OPERATOR },
  viewport: { width: 900, height: 800 },
});

test('an address at an opened domain makes its own account', async ({ page, admin, service, openDevice }) => {
  await admin.open(page, { email: OPERATOR });
  await goToSection(page, 'Settings');
  await expect(page.getByText('No domains yet')).toBeVisible();

  await button(page, 'Add domain').click();
  await page.getByLabel('Domain, like').fill('not a domain');
  await page.keyboard.press('Enter');
  // The reason for the refusal is looked for only after Details has been opened. The dialog stays
  // up, so the same field is then filled again.
  await dialogButton(page, 'Add domain', 'Details').click();
  await expect(page.getByText('Invalid domain')).toBeVisible();
  await page.getByLabel('Domain, like').fill(' School.Example ');
  await page.getByRole('textbox', { name: 'Invitations each' }).fill('2x');
  await dialogButton(page, 'Add domain', 'Add domain').click();
  // The input ' School.Example ' with '2x' is expected as 'school.example' and '2': blanks,
  // capitals and the stray letter are gone. The list is matched in order and may skip cells, so
  // the one with the buttons needs no entry.
  const cells = rowWith(page, 'school.example').getByRole('cell');
  await expect(cells).toContainText(['school.example', '0', '2']);

  const email = 'maria@school.example';
  const guest = await openDevice();
  await guest.goto('/');
  await askForCode(guest, email);
  await expect(codeField(guest)).toBeVisible();
  await codeField(guest).fill(lastMailTo(service.dataDir, email).code ?? '');
  await guest.getByLabel('Your name').fill('Maria');
  await button(guest, 'Create my account').click();
  await expectToday(guest);

  await cells.getByRole('button', { name: 'Change' }).click();
  await page.getByRole('textbox', { name: 'Invitations each' }).fill('7');
  await dialogButton(page, 'school.example', 'Save').click();
  // The locator is looked up anew here, and the count has gone from 0 to 1 through Maria's
  // account.
  await expect(cells).toContainText(['school.example', '1', '7']);

  await cells.getByRole('button', { name: 'Remove' }).click();
  await dialogButton(page, 'Remove', 'Remove').click();
  await expect(page.getByText('No domains yet')).toBeVisible();
});
