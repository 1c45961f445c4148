/*
 * Signs in through the English screens, taking the emailed code from the service's data folder.
 * The steps run in order: ask for a code, wait for its field, fill it in, and expect Today at the
 * root path.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import type { RunningService } from './service';

export function codeField(page: Page): Locator {
  return page.getByRole('textbox', { name: 'The 6-digit code from the email' });
}

export async function askForCode(page: Page, email: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('button', { name: 'Email me a code' }).click();
}

export async function expectToday(page: Page): Promise<void> {
  await expect(page.getByRole('navigation').getByRole('button', { name: 'Today' })).toBeVisible();
  await expect(page).toHaveURL('/');
}

/** Through the English sign-in screen, for a test in which the page must not be loaded anew. Else use `open`. */
export async function signInOnScreen(page: Page, service: RunningService, email: string): Promise<void> {
  await askForCode(page, email);
  await expect(codeField(page)).toBeVisible();
  // The mail is read only once the field shows, as it may not exist before. No button follows:
  // filling the field has to submit the code.
  await codeField(page).fill(lastMailTo(service.dataDir, email).code ?? '');
  await expectToday(page);
}
