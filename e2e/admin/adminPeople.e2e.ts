/*
 * Manages people from the operator's side and checks each action from the other side as well, on
 * the device or in the mailbox of the person concerned. The first test follows an invitation until
 * it is withdrawn, the second an account until it is deleted, and the third the browser's Back
 * through the console. The mails are read from the service's data directory, so a mail can be
 * checked without a real mailbox.
 */
import { expect, type Page } from '@playwright/test';
import { lastMailTo, mailsTo } from '../../service/testing/outbox';
import { dialogButton, goToSection, rowWith, test } from '../support/admin';
import { mealFrom } from '../support/diary';
import { button } from '../support/find';
import { newEmail } from '../support/people';
import { askForCode, codeField } from '../support/signIn';

test.use({ viewport: { width: 1280, height: 900 } });

/**
 * Needs the People list on the screen and an address that fits exactly one person. It returns once
 * the person's own page is showing.
 */
async function openPerson(page: Page, email: string): Promise<void> {
  await page.getByLabel('Search by name or email').fill(email);
  // The heading and the one match: until then the rows are still moving.
  await expect(page.getByRole('row')).toHaveCount(2);
  await rowWith(page, email).click();
  await expect(page.getByRole('heading', { name: 'Access' })).toBeVisible();
}

test('an operator invites somebody, sends it again and withdraws it', async ({ page, service, admin, openDevice }) => {
  const email = newEmail('nikos');
  await admin.open(page);
  await goToSection(page, 'People');

  await button(page, 'Add').click();
  // An address without a dot in its domain keeps the button disabled, so nothing is sent yet.
  await page.getByLabel('Their email').fill('nikos@example');
  await expect(button(page, 'Send invitation')).toBeDisabled();
  // The tab sets the language of the mail and not that of the console: the Greek words are looked
  // for in the mail further down.
  await page.getByRole('tab', { name: 'Ελληνικά' }).click();
  await page.getByLabel('Their email').fill(email);
  await page.getByLabel('Their email').press('Enter');
  await expect(page.getByText(`Invitation sent to ${email}.`)).toBeVisible();
  await button(page, 'Done').click();

  await page.getByRole('button', { name: /not accepted yet/ }).click();
  const invitation = rowWith(page, email);
  await invitation.getByRole('button', { name: 'Send again' }).click();
  // One mail came from the first sending and one from 'Send again'. Polling is needed since the
  // second may be written after the click has returned.
  await expect.poll(() => mailsTo(service.dataDir, email)).toHaveLength(2);
  const { text, link = '' } = lastMailTo(service.dataDir, email);
  expect(text).toContain('σε προσκαλεί');
  const guest = await openDevice();
  await guest.goto(link);
  await expect(guest.getByText(`You are invited as ${email}.`)).toBeVisible();

  await invitation.getByRole('button', { name: 'Withdraw' }).click();
  await dialogButton(page, 'Withdraw', 'Withdraw').click();
  await expect(invitation).toBeHidden();
  // The guest opened the link while it was still good, so the same page must now turn down what it
  // accepted before.
  await guest.reload();
  await expect(guest.getByText('This invitation has expired or was already used.')).toBeVisible();
});

test('a person is trusted, shut out and deleted', async ({ page, service, admin, newPerson, openDevice }) => {
  const nikos = await newPerson({ name: 'Nikos', meals: [mealFrom({ feta: 50 })] });
  const phone = await openDevice();
  await nikos.open(phone);
  // Proves that the phone is signed in and has the diary, without which being shut out below would
  // show nothing.
  await expect(phone.getByText('Φέτα').first()).toBeVisible();
  await admin.open(page);
  await goToSection(page, 'People');
  await openPerson(page, nikos.email);

  await page.getByRole('switch', { name: 'Trusted' }).click();
  await expect(page.getByRole('switch', { name: 'Trusted' })).toBeChecked();
  await button(page, 'Inactivate').click();
  await expect(page.getByText('Inactive — cannot sign in')).toBeVisible();

  await phone.reload();
  await askForCode(phone, nikos.email);
  // The screen asks for a code as it would for anybody. Only the mail says that there is no active
  // account.
  await expect(codeField(phone)).toBeVisible();
  expect(lastMailTo(service.dataDir, nikos.email).text).toContain('no active account');

  // Answers one request in the browser, so the service never sees the first deletion and the
  // person is still there. The second attempt passes through, as the route is used up after one
  // time.
  await page.route('/api/admin', (route) => route.fulfill({ status: 503, json: { error: 'Not now' } }), { times: 1 });
  await button(page, 'Delete').click();
  await dialogButton(page, 'Delete', 'Delete').click();
  await expect(page.getByText('The server did not accept that.')).toBeVisible();
  // The dialog closes on a failure too, which is why Delete has to be pressed again from the
  // start.
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, 'Delete').click();
  await dialogButton(page, 'Delete', 'Delete').click();
  await page.getByLabel('Search by name or email').fill(nikos.email);
  await expect(page.getByText('No one yet.')).toBeVisible();
});

test('Back leads from a person to the list, then to the console’s home, and only then out', async ({
  page,
  admin,
  newPerson,
}) => {
  const { email } = await newPerson();
  await admin.open(page);
  await goToSection(page, 'People');
  await openPerson(page, email);

  await page.goBack();
  await expect(page.getByLabel('Search by name or email')).toBeVisible();
  // The next Back relies on a history entry marked `spare`. Going back before it is in place could
  // leave the console instead of reaching its home.
  await page.waitForFunction(() => history.state.spare);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Home', exact: true })).toBeVisible();
  await page.goBack();
  // This is the page that came before the console in the tab's history, so the last Back has
  // really left it.
  await expect(page).toHaveURL('/api/blank');
});
