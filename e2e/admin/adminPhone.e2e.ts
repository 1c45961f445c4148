/*
 * Runs the console in Greek at the width of a phone, where the menu is a drawer, a table row is a
 * single stacked cell and further actions sit behind a sheet. It ends by resetting a second
 * operator's password, and checks the effect on that operator's own session.
 */
import { expect } from '@playwright/test';
import { createAdmin, dialogButton, goToSection, rowWith, test } from '../support/admin';
import { button } from '../support/find';

test('in Greek on a phone, the drawer, stacked tables and the More sheet work', async ({ page, admin, service }) => {
  const other = await createAdmin(service, { name: 'Άλκης Παπαδόπουλος' });
  await admin.open(page, { settings: { uiLocale: 'el' } });

  await button(page, 'Μενού').click();
  await button(page, 'Κλείσιμο μενού').click();
  await expect(page.getByRole('navigation')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Αρχική' })).toBeVisible();
  await button(page, 'Μενού').click();
  await goToSection(page, 'Ρυθμίσεις');
  await expect(page.getByRole('navigation')).toBeHidden();

  const row = rowWith(page, other.email);
  await expect(row.getByRole('cell')).toHaveCount(1);
  await button(page, 'Τελευταία σύνδεση').click();
  // The operator of this page has just signed in, so sorting by the last sign-in puts her row on
  // top.
  await expect(page.getByRole('row').first()).toContainText(admin.email);

  await row.getByRole('button', { name: 'Περισσότερα' }).click();
  await dialogButton(page, 'Περισσότερα', 'Επαναφορά συνθηματικού').click();
  // The same words name two buttons: first the entry in the sheet, then the confirmation in the
  // dialog it opens.
  await dialogButton(page, 'Επαναφορά συνθηματικού', 'Επαναφορά συνθηματικού').click();
  await expect(page.getByText(`Δώσ’ τον ιδιωτικά στο ${other.email}.`)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(row).toContainText('Κωδικός μίας χρήσης');
  // The request goes out as the other operator, whose session must have ended with the reset.
  expect((await other.get('/api/admin/me')).status).toBe(401);
});
