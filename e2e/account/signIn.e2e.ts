/*
 * Signs in with mailed codes, which lastMailTo reads from the service's data directory. The tests
 * cover the whole way to a new account, too many wrong codes, and a sign-up that expires before
 * the name is sent. After each refusal the person must be able to go on from the same screen.
 */
import { expect } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import { newEmail } from '../support/people';
import { askForCode, codeField, expectToday } from '../support/signIn';
import { test } from '../support/test';

test('a new person signs in with the mailed code, and stays signed in', async ({ page, service }) => {
  // Without a session each path ends at the sign-in page, even one that does not exist.
  for (const path of ['/score-care', '/welcome', '/no/such/page', '/']) {
    await page.goto(path);
    await expect(page).toHaveURL('/sign-in');
  }

  await askForCode(page, 'eleni@example');
  await expect(page.getByText('Enter a valid email address.')).toBeVisible();

  const email = newEmail();
  await askForCode(page, ` ${email} `);
  await expect(page.getByText(`Enter the 6-digit code sent to ${email}`)).toBeVisible();
  await expect(page.getByRole('button', { name: /^New code in \d+ s$/ })).toBeDisabled();
  const { code = '' } = lastMailTo(service.dataDir, email);

  await expect(codeField(page)).toBeFocused();
  // The keys go to whatever has the focus, hence the check above. Enter with four digits must give
  // a message.
  await page.keyboard.type('1234\n');
  await expect(page.getByText('Enter all 6 digits.')).toBeVisible();
  // The guess must be wrong for certain, so it changes if the real code happens to be 000000.
  await codeField(page).fill(code === '000000' ? '111111' : '000000');
  await expect(page.getByText('That code is not right')).toBeVisible();
  await expect(codeField(page)).toBeEmpty();

  // Arrives in one piece, as a paste would, with a space in the middle: 123456 becomes '123 456'.
  // No button is pressed, so the complete code has to submit itself.
  await page.keyboard.insertText(`${code.slice(0, 3)} ${code.slice(3)}`);
  await page.getByLabel('Your name').fill('Eleni');
  await page.getByRole('button', { name: 'Create my account' }).click();
  await expectToday(page);

  await page.reload();
  await expectToday(page);
  // The path that was turned away at the start now opens.
  await page.goto('/score-care');
  await expect(page.getByText('What you care about')).toBeVisible();
  await expect(page).toHaveURL('/score-care');
});

test('a new code is what helps after five wrong ones, and can be asked for after a minute', async ({
  page,
  service,
}) => {
  const email = newEmail();
  // The clock has to be replaced before the page loads, so that the page's countdown runs on it.
  await page.clock.install();
  await page.goto('/');
  await askForCode(page, email);
  await expect(codeField(page)).toBeVisible();

  const wrong = lastMailTo(service.dataDir, email).code === '000000' ? '111111' : '000000';
  // Runs six times, from 0 to 5: five wrong codes and one more. The emptied field shows that the
  // answer has come, so no try overtakes the one before.
  for (let tries = 0; tries <= 5; tries++) {
    await codeField(page).fill(wrong);
    await expect(codeField(page)).toBeEmpty();
  }
  await expect(page.getByText('Too many wrong codes. Ask for a new one.')).toBeVisible();

  // Only the browser's minute passes, so the service still refuses.
  await page.clock.fastForward('01:00');
  await page.getByRole('button', { name: 'Send a new code' }).click();
  await expect(page.getByText('A code was sent a moment ago.')).toBeVisible();
});

test('a sign-up that took too long starts again, with the address kept', async ({ page, service }) => {
  const email = newEmail();
  await page.goto('/');
  await askForCode(page, email);
  await expect(codeField(page)).toBeVisible();
  await codeField(page).fill(lastMailTo(service.dataDir, email).code ?? '');
  await page.getByLabel('Your name').fill('Eleni');

  // Swaps only the sign-up ticket and sends the rest as it was, so the service meets a ticket it
  // does not know. The route is set after the code was accepted, because that step uses the same
  // address.
  await page.route('/api/auth', (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), signup: 'a-ticket-that-is-gone' } }),
  );
  // Filling in the name left the focus there, so Enter submits the form.
  await page.keyboard.press('Enter');
  await expect(page.getByText('That took a while')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(email);
});
