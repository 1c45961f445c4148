/*
 * Follows a service without admins through one long test, as each step needs the one before: set
 * up the first admin, add a second, disable the second, change a password and fall back on the
 * server password. The first admin works in one browser and the second in another, so what one
 * does must show in the other's open session.
 */
import { expect, type Page } from '@playwright/test';
import { goToSection, rowWith } from '../support/admin';
import { button } from '../support/find';
import { test } from '../support/test';

const ADMIN_PASSWORD = 'a server without admins';
const DESKTOP = { width: 1280, height: 800 };

// Settings of its own give this file a fresh service.
test.use({ serviceSettings: { ADMIN_PASSWORD }, viewport: DESKTOP });

async function fillIn(page: Page, values: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(values)) {
    // The label alone may fit other elements too, so the match is narrowed to inputs. Fields that
    // are not named keep what they hold.
    await page.getByLabel(label, { exact: true }).and(page.locator('input')).fill(value);
  }
}

/**
 * The repetition equals the password unless a second value is given to make them differ.
 */
function newPassword(password: string, again = password): Record<string, string> {
  return { 'New password': password, 'New password again': again };
}

test('the first admin is set up, and a second must replace a one-time password', async ({
  page,
  newPerson,
  openDevice,
}) => {
  // An ordinary person's session does not count here: '/admin' still shows the setup form.
  await (await newPerson()).open(page, '/admin');
  const sent: string[] = [];
  // Counts the setup requests. Only one may have gone out by the end, so both refused forms below
  // must be stopped in the browser.
  page.on('request', (request) => request.url().endsWith('/api/admin/setup') && sent.push(request.url()));

  const zoe = { 'Server password': ADMIN_PASSWORD, 'Your name': 'Zoe Nikolaou', Email: 'zoe@example.com' };
  // 'too short' has 9 characters, one fewer than needed.
  await fillIn(page, { ...zoe, ...newPassword('too short') });
  await page.keyboard.press('Enter');
  await expect(page.getByText('At least 10 characters.')).toBeVisible();
  await expect(button(page, 'Create the admin and sign in')).toBeDisabled();
  await fillIn(page, newPassword('olives and oregano', 'olives and thyme'));
  await page.keyboard.press('Enter');
  await expect(page.getByText('The two passwords are not the same.')).toBeVisible();
  await fillIn(page, newPassword('olives and oregano'));
  await page.keyboard.press('Enter');
  await expect(page.getByRole('navigation')).toContainText('Zoe Nikolaou');
  expect(sent).toHaveLength(1);

  await page.reload();
  await goToSection(page, 'Settings');
  await expect(rowWith(page, 'Zoe Nikolaou')).toContainText('You');
  await button(page, 'Add an admin').click();
  // The outer spaces and the capital in the address are dropped, as the next dialog shows.
  await fillIn(page, { Name: ' Nikos ', Email: 'Nikos@example.com' });
  await page.keyboard.press('Enter');
  const handOver = page.getByRole('dialog', { name: 'One-time password, shown only now' });
  await expect(handOver).toContainText('Give it to nikos@example.com privately.');
  // Four groups of four characters, like 'ab12-cd34-ef56-gh78'. A triple click selects them all,
  // hyphens included, and the selection is read before Done closes the dialog for good.
  await handOver.getByText(/^(\w{4}-){3}\w{4}$/).click({ clickCount: 3 });
  const oneTime = await page.evaluate(() => String(getSelection()).trim());
  await button(page, 'Done').click();
  await expect(rowWith(page, 'Nikos')).toContainText('Never signed in');

  const second = await openDevice({ viewport: DESKTOP });
  await (await newPerson({ name: 'Nikos' })).open(second, '/admin');
  await fillIn(second, { Email: 'nikos@example.com', Password: 'a guess' });
  await button(second, 'Sign in').click();
  await expect(second.getByText('Wrong email or password')).toBeVisible();
  await expect(second.getByLabel('Password', { exact: true })).toBeEmpty();
  // Only the password is filled in again: the failed try emptied it but kept the address.
  await fillIn(second, { Password: oneTime });
  await button(second, 'Sign in').click();
  await expect(second.getByRole('heading', { name: 'Choose your own password' })).toBeVisible();
  // A reload must not get round the forced change. The form is still there and asks for the
  // one-time password once more.
  await second.reload();
  await fillIn(second, { 'Current password': oneTime, ...newPassword('thyme and honey') });
  await button(second, 'Save the new password').click();
  await expect(second.getByRole('heading', { name: 'Home' })).toBeVisible();

  await rowWith(page, 'Nikos').getByRole('button', { name: 'Disable' }).click();
  // The first click only opened a dialog. Its button has the same name, so the search is limited
  // to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Disable' }).click();
  await expect(rowWith(page, 'Nikos')).toContainText('Disabled');
  // The second admin's page is still open, but its next step must find the session ended.
  await goToSection(second, 'To review');
  await expect(second.getByText('Your admin session has ended. Sign in again.')).toBeVisible();

  await button(page, 'Change password').click();
  await fillIn(page, { 'Current password': 'olives and oregano', ...newPassword('figs and walnuts') });
  await button(page, 'Save the new password').click();
  await expect(page.getByText('Password changed.')).toBeVisible();

  await page.getByRole('link', { name: 'Sign out' }).click();
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.reload();
  // The server password still opens the admin pages after admins exist.
  await button(page, 'Use the server password').click();
  await fillIn(page, { 'Server password': ADMIN_PASSWORD });
  await page.keyboard.press('Enter');
  await goToSection(page, 'Settings');
  await expect(page.getByText('Signed in with the server password.')).toBeVisible();
  // This session belongs to no admin, so there is no password of its own to change.
  await expect(button(page, 'Change password')).toBeHidden();
});
