/*
 * Goes through what a person can do with their account: rename, export, erase, delete and sign
 * out. Each test makes its own person with newPerson, acts on the screen, and then mostly asks the
 * service too, because a screen can look right while the stored data is not.
 */
import { readFile } from 'node:fs/promises';
import { expect, type Page } from '@playwright/test';
import { believableDiary } from '../support/diary';
import { newEmail } from '../support/people';
import { signInOnScreen } from '../support/signIn';
import { test } from '../support/test';

/**
 * The match is exact because one name can begin another: 'Delete' would otherwise also find
 * 'Delete my data', and a click needs a single match.
 */
function button(page: Page, name: string) {
  return page.getByRole('button', { name, exact: true });
}

function openTab(page: Page, name: string): Promise<void> {
  return page.getByRole('navigation').getByRole('button', { name }).click();
}

async function openAccount(page: Page): Promise<void> {
  await openTab(page, 'Settings');
  await button(page, 'Account').click();
}

test('a person changes their name and exports their data', async ({ page, newPerson }) => {
  const eleni = await newPerson({ meals: believableDiary(1) });
  await eleni.open(page, '/account');

  await button(page, 'Change name').click();
  // The outer spaces must be gone once the name is stored. Only the export proves it, since
  // getByText ignores outer whitespace even when exact.
  await page.getByLabel('Your name').fill(' Eleni Pappa ');
  // Makes the first Save fail. The form has to stay open with the typed name, because the second
  // Save is clicked without filling anything in again.
  await page.route('/api/account', (route) => route.abort());
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toHaveText(/That did not work\./);
  await page.unrouteAll();
  await button(page, 'Save').click();
  await expect(page.getByText('Eleni Pappa', { exact: true })).toBeVisible();
  await expect(page.getByLabel('Your name')).toBeHidden();

  // Listening starts before the click, or a quick download could be over before anyone waits for
  // it.
  const downloading = page.waitForEvent('download');
  await button(page, 'Export my data').click();
  const download = await downloading;
  expect(download.suggestedFilename()).toBe(`velmaris-${eleni.id.slice(0, 8)}.json`);
  const exported = await readFile(await download.path(), 'utf8');
  // The line break and four spaces also hold the export to indented JSON.
  expect(exported).toContain('\n    "name": "Eleni Pappa"');
  expect(exported).toContain('Lentil soup');
});

test('erasing everything takes the word, and leaves the person signed in', async ({ page, newPerson }) => {
  // Both settings differ from the defaults on purpose: after erasing, the units must be metric
  // again while the screen stays Greek.
  const eleni = await newPerson({ settings: { uiLocale: 'el', units: 'imperial' }, meals: believableDiary(2) });
  await eleni.open(page);
  await expect(page.getByText('Φακές').first()).toBeVisible();
  await openTab(page, 'Ρυθμίσεις');
  // Locators search anew on each use, so these three serve both openings of the dialog.
  const dialog = page.getByRole('dialog');
  const word = dialog.getByRole('textbox');
  const confirm = dialog.getByRole('button', { name: 'Διαγραφή όλων' });

  await button(page, 'Διαγραφή όλων').click();
  // On a Greek screen the English word must not unlock the button.
  await word.fill('ERASE');
  await expect(confirm).toBeDisabled();
  await button(page, 'Άκυρο').click();
  await expect(dialog).toBeHidden();

  await button(page, 'Διαγραφή όλων').click();
  // What was typed before Cancel must not come back, or a half-made decision would carry over.
  await expect(word).toBeEmpty();
  await word.fill('διαγραφή');
  await confirm.click();
  await expect(page.getByText('Όλα διαγράφηκαν.')).toBeVisible();
  await expect(button(page, 'Μονάδες, kg / cm')).toBeVisible();
  await openTab(page, 'Σήμερα');
  await expect(page.getByText('Φακές')).toHaveCount(0);

  // The screen can be ahead of the service, so the service is asked until it has the new units.
  await expect.poll(async () => (await eleni.get('/api/sync')).body.settings).toMatchObject({ units: 'metric' });
  // This answer names the soup in English, while the screen check above looks for its Greek name.
  expect(JSON.stringify((await eleni.get('/api/account')).body)).not.toContain('Lentil soup');
  await page.goto('/settings');
  await expect(button(page, 'Λογαριασμός')).toBeVisible();
});

test('deleting the account signs out, here and everywhere', async ({ page, newPerson }) => {
  const eleni = await newPerson({ meals: believableDiary(1) });
  await eleni.open(page, '/account');

  await button(page, 'Delete my data').click();
  await button(page, 'Cancel').click();
  // The same request answers 401 after the deletion, so 200 here shows that Cancel ended nothing.
  expect((await eleni.get('/api/auth')).status).toBe(200);

  await button(page, 'Delete my data').click();
  await button(page, 'Delete').click();
  await expect(page.getByText('Cloud data deleted.')).toBeVisible();
  await expect(page).toHaveURL('/sign-in');
  expect((await eleni.get('/api/auth')).status).toBe(401);
});

test('after a sign-out the next person sees nothing of the first', async ({ page, service, newPerson }) => {
  const eleni = await newPerson({ settings: { units: 'imperial' }, meals: believableDiary(1) });
  const nikos = await newPerson({ name: 'Nikos' });
  const invitee = newEmail('sofia');
  // Gives the first person one more trace, next to a name, a meal and units, that must not reach
  // the next one.
  await eleni.post('/api/account', { action: 'invite', email: invitee, lang: 'en' });

  await eleni.open(page);
  await expect(page.getByText('Φακές').first()).toBeVisible();
  await openAccount(page);
  await expect(page.getByText(invitee)).toBeVisible();
  await button(page, 'Sign out').click();
  await expect(page).toHaveURL('/sign-in');

  await signInOnScreen(page, service, nikos.email);
  // From here on the screen can only show what the device still holds.
  await page.route('/api/account', () => {});
  await openAccount(page);
  await expect(page.getByText(nikos.email)).toBeVisible();
  // A count of 0 holds at once on a page that is still empty. The check above therefore waits for
  // the second person's address first.
  await expect(page.getByText(/Eleni|Φακές|lb \/ in|sofia/i)).toHaveCount(0);
  // Nor may the first person's meal or units have been sent into the second account.
  expect(JSON.stringify((await nikos.get('/api/account')).body)).not.toMatch(/Lentil soup|imperial/);
});
