/*
 * Sends feedback with a picture from the settings, once while the service can't be reached and
 * once when it can. The draft must survive the failure, and the mail that finally arrives is read
 * from the service's outbox to check text, sender and picture.
 */
import { expect, type Page } from '@playwright/test';
import { lastMailTo } from '../../service/testing/outbox';
import { test } from '../support/test';

const OPERATOR = 'team@example.com';

test.use({ serviceSettings: { FEEDBACK_EMAIL: OPERATOR } });

async function attach(page: Page, png: Buffer): Promise<void> {
  // The wait starts before the click, or the event could pass unnoticed.
  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add a screenshot or photo' }).click();
  await (await choosing).setFiles({ name: 'screenshot.png', mimeType: 'image/png', buffer: png });
}

test('feedback keeps its draft while the service is down, then reaches it', async ({ page, service, newPerson }) => {
  const eleni = await newPerson();
  await eleni.open(page, '/settings');
  await page.getByRole('button', { name: 'Send feedback' }).click();
  const message = page.getByRole('textbox', { name: 'What is it about?' });
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const removeImage = page.getByRole('button', { name: 'Remove the image' });

  // Blanks alone are no message. Those around real text stay in the draft and are gone only in the
  // mail.
  await message.fill('  ');
  await expect(send).toBeDisabled();
  await message.fill(' The feta is missing. ');

  // The small picture of 200 by 200 is refused, and the full screen after it is accepted.
  await attach(page, await page.screenshot({ clip: { x: 0, y: 0, width: 200, height: 200 } }));
  await expect(page.getByText('Could not add photo.')).toBeVisible();
  await attach(page, await page.screenshot());
  await expect(removeImage).toBeVisible();

  // Fails a single request, so the second click sends the same draft without anything being filled
  // in again.
  await page.route('/api/feedback', (route) => route.abort('connectionrefused'), { times: 1 });
  await send.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(message).toHaveValue(' The feta is missing. ');
  await expect(removeImage).toBeVisible();

  await send.click();
  await expect(page.getByText('Thank you — it has been sent.')).toBeVisible();
  const mail = lastMailTo(service.dataDir, OPERATOR);
  expect(mail.text).toContain('\nThe feta is missing.\n');
  expect(mail.text).toContain(`${eleni.email} · web · browser · 20`);
  expect(mail.picture?.byteLength).toBeGreaterThan(1000);

  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL('/settings');
});
