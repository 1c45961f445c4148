/*
 * Checks that an admin session does not outlive a sign-out from the app. The first test lets the
 * sign-out reach the service. The second cuts it off, so that the cookie survives, and follows it
 * until the next person has signed in.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/admin';
import { button } from '../support/find';
import { signInOnScreen } from '../support/signIn';

/** Asks with the browser's cookies, and past the app. */
async function cookieOpensConsole(page: Page): Promise<boolean> {
  return (await page.request.get(new URL('/api/admin/me', page.url()).href)).ok();
}

test('signing out of the app ends the admin session', async ({ page, admin }) => {
  await admin.open(page);
  await page.goto('/account');
  expect(await cookieOpensConsole(page)).toBe(true);

  await button(page, 'Sign out').click();
  await expect.poll(() => cookieOpensConsole(page)).toBe(false);
});

test('after a sign-out that the service never heard of, the next person is no admin', async ({
  page,
  admin,
  service,
  newPerson,
}) => {
  await admin.open(page);
  await page.goto('/account');
  // Only POST requests are cut off, so pages still load while the sign-out itself is lost.
  await page.route(/\/api\/(auth|admin\/logout)/, (route) =>
    route.request().method() === 'POST' ? route.abort() : route.continue(),
  );
  await button(page, 'Sign out').click();
  await expect(page).toHaveURL('/sign-in');
  await page.reload();
  await expect(button(page, 'Email me a code')).toBeVisible();
  expect(await cookieOpensConsole(page)).toBe(true);
  // The cookie is still good when sent past the app, yet the browser's own visit to the same
  // address is refused.
  expect((await page.goto('/api/admin/me'))?.status()).toBe(401);
  await page.goto('/sign-in');

  // The service has to be reachable again for Nikos to sign in, and after that the old cookie no
  // longer works.
  await page.unrouteAll();
  await signInOnScreen(page, service, (await newPerson({ name: 'Nikos' })).email);
  await expect.poll(() => cookieOpensConsole(page)).toBe(false);
  await page.goto('/admin');
  await expect(page.getByLabel('Password', { exact: true }).first()).toBeVisible();
});
