/*
 * Follows an invitation until it is used, withdrawn, or found missing from its link. The inviting
 * person and the guest use separate browsers, and the link travels between them in the mail that
 * lastMailTo reads from the service's data directory.
 */
import { expect, type Page } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import { newEmail } from '../support/people';
import { expectToday } from '../support/signIn';
import { test } from '../support/test';

const DEAD_LINK = 'This invitation has expired or was already used.';

async function invite(page: Page, email: string): Promise<void> {
  await page.getByLabel('Their email').fill(email);
  await page.getByRole('button', { name: 'Send invitation' }).click();
}

test('an invitation lets one person join, once', async ({ page, service, newPerson, openDevice }) => {
  const eleni = await newPerson();
  await eleni.open(page, '/account');

  await invite(page, eleni.email);
  await expect(page.getByRole('alert')).toHaveText(/Someone has that email already\./);

  const email = newEmail('nikos');
  // Capitals and outer spaces are dropped: both the message and the mail use the plain address.
  await invite(page, ` ${email.toUpperCase()} `);
  await expect(page.getByText(`Invitation sent to ${email}.`)).toBeVisible();
  // The refused invitation above took no place, so 5 − 1 = 4 are left.
  await expect(page.getByText('You can invite 4 more people (of 5).')).toBeVisible();
  const { link = '' } = lastMailTo(service.dataDir, email);

  const signedOut = await openDevice();
  await signedOut.goto('/sign-in');
  await expect(signedOut.getByRole('textbox', { name: 'Email' })).toBeVisible();
  // This tab shares its context, and so its storage, with the waiting sign-in page. Opening the
  // link here makes that page give way.
  const guest = await signedOut.context().newPage();
  await guest.goto(link);
  await expect(guest.getByText(`You are invited as ${email}.`)).toBeVisible();
  await expect(signedOut.getByText('Velmaris was opened in another tab')).toBeVisible();
  // Spaces alone do not count as a name.
  await guest.getByLabel('Your name').fill('  ');
  await expect(guest.getByRole('button', { name: 'Create my account' })).toBeDisabled();
  await guest.getByLabel('Your name').fill('Nikos');
  await guest.getByRole('button', { name: 'Create my account' }).click();
  await expectToday(guest);

  // The used link still leads its new owner to Today. The device opened next has no session and is
  // told that the link is dead.
  await guest.goto(link);
  await expectToday(guest);

  const stranger = await openDevice();
  await stranger.goto(link);
  await expect(stranger.getByText(DEAD_LINK)).toBeVisible();
  await stranger.getByRole('button', { name: 'Sign in with my email' }).click();
  await expect(stranger).toHaveURL('/sign-in');

  // This page was loaded before the guest joined, so it needs a reload to show it.
  await page.reload();
  await expect(page.getByRole('group', { name: email })).toHaveText(`${email}Joined`);
});

test('a withdrawn invitation frees its place and stops working', async ({ page, service, newPerson, openDevice }) => {
  await (await newPerson()).open(page, '/account');
  const email = newEmail('nikos');
  await invite(page, email);
  // Sending again is refused this soon after the first mail, and the first link stays valid.
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByRole('alert')).toHaveText(/An invitation went to that email a moment ago\./);

  const guest = await openDevice();
  // The guest has the form open before the withdrawal. The refusal must therefore come when the
  // account is created, not when the link is opened.
  await guest.goto(lastMailTo(service.dataDir, email).link ?? '');
  await guest.getByLabel('Your name').fill('Nikos');

  await page.getByRole('button', { name: 'Withdraw' }).click();
  // The withdrawn invitation gives its place back, from 4 to 5.
  await expect(page.getByText('You can invite 5 more people (of 5).')).toBeVisible();

  await guest.getByRole('button', { name: 'Create my account' }).click();
  await expect(guest.getByText(DEAD_LINK)).toBeVisible();
});

test('a link without an invitation says so', async ({ page }) => {
  // The parameter is present but holds only a space, which counts as no invitation.
  await page.goto('/join?invite=%20');
  await expect(page.getByText('This link has no invitation in it.')).toBeVisible();
});
