/*
 * Sends proposals as an ordinary person through the service's API and decides on them as an
 * operator in the review console. Each test covers another way a decision can go: approved and
 * undone, overtaken by another decision, clicked twice, or made for a product that is gone. Where
 * it matters, the result is read back as the sender, on the sender's phone or through the sender's
 * requests.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { labelProposal, linkProposal, shelfProposal } from '../../service/testing/proposals';
import { dataUrlOf } from '../../service/testing/records';
import { goToSection, rowWith, test } from '../support/admin';
import { button } from '../support/find';
import { readOnDevice } from '../support/people';
import { sampleProduct } from '../support/shelf';

test.use({ viewport: { width: 1280, height: 800 } });

const MILK = sampleProduct('Koudouneli Fresh Whole Milk 3.5% 1L');
const YOGURT = sampleProduct('Asprorachi Strained Yogurt 2% 1kg');
/**
 * The values are for 100 ml, by the unit sent along with them. The 71 kcal is what both the review
 * sheet and the phone are checked for.
 */
const TABLE = { kcal: '71', fat: '3.9', satFat: '2.4', carbs: '4.8', sugars: '4.8', protein: '3.6', salt: '0.1' };

/**
 * Exact, since 'Approve' would otherwise also match 'Approve anyway'.
 */
const press = (within: Locator, name: string) => within.getByRole('button', { name, exact: true }).click();
const showList = (page: Page, name: string) => page.getByRole('tab', { name }).click();

test('a table is judged by its evidence, approved for its sender, and undone', async ({
  page,
  admin,
  newPerson,
  openDevice,
}) => {
  const [eleni, phone] = [await newPerson(), await openDevice()];
  const typical = phone.getByText('No label found for this pack yet');
  await eleni.open(phone, `/price/${MILK.id}`);
  // The phone must show the typical values first, or their going after the approval and their
  // return after the undo would prove nothing.
  await expect(typical).toBeVisible();
  const photos = [
    dataUrlOf(await phone.screenshot({ type: 'jpeg', scale: 'css', clip: { x: 0, y: 0, width: 400, height: 400 } })),
  ];
  await eleni.post('/api/proposals', { ...shelfProposal(MILK.id, { ...TABLE, unit: 'ml' }), photos });

  await admin.open(page);
  await goToSection(page, 'To review');
  await rowWith(page, MILK.n).getByText('Shelf product’s table').click();
  const sheet = page.getByRole('dialog');
  // The `s` flag lets `.*` run across line breaks, so one pattern checks both the parts and their
  // order.
  await expect(sheet).toContainText(/Eleni.*Numbers typed by hand.*Per 100 ml.*Typical for its aisle.*71/s);
  await expect(sheet.getByRole('img', { name: 'Photo 1 of the pack' })).toHaveJSProperty('naturalWidth', 400);
  await press(sheet, 'Approve');
  await expect(rowWith(page, MILK.n)).toBeHidden();

  await phone.reload();
  await expect(phone.getByText('71 kcal').first()).toBeVisible();
  await expect(typical).toBeHidden();
  // The product's page learns of the table before the whole catalog has arrived, under a stamp with a revision.
  await expect.poll(() => readOnDevice(phone, 'velmaris.catalog.stamp')).toMatch(/\+[\w-]{10}$/);

  await showList(page, 'History');
  await press(rowWith(page, MILK.n), 'Undo');
  // Undoing asks for a reason as a rejection does, and the proposal ends as rejected and not as
  // open again.
  await press(sheet, 'Numbers do not match the pack');
  await expect(rowWith(page, MILK.n)).toContainText('Rejected: Numbers do not match the pack');

  await phone.reload();
  await expect(typical).toBeVisible();
});

test('a label shows every name its sender chose, and a decision that comes second is refused', async ({
  page,
  admin,
  newPerson,
}) => {
  const label = labelProposal('5200000000061', { name: 'Μανούρι', nameEn: 'Whey cheese', ingredients: 'Τυρόγαλα' });
  const { id } = (await (await newPerson()).post('/api/proposals', label)).body;

  await admin.open(page);
  await goToSection(page, 'To review');
  await rowWith(page, 'Μανούρι').getByText('New pack').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText(/Μανούρι · Whey cheese · Πίνδος.*264.*Τυρόγαλα/s);

  // The whole row must be on the screen at this window size without scrolling, not merely be
  // present in the sheet.
  await expect(sheet.getByText('Salt', { exact: true })).toBeInViewport({ ratio: 1 });

  // The proposal is approved past the page while its sheet stays open. The page still offers
  // Reject, and the service answers that late decision with 409.
  await admin.post('/api/admin/proposals', { action: 'approve', id });
  await press(sheet, 'Reject');
  await press(sheet, 'Cannot be confirmed');
  await expect(sheet.getByText('That did not go through (409).')).toBeVisible();
});

test('a double click approves one proposal, and not the next as well', async ({ page, admin, newPerson }) => {
  const [eleni, codes] = [await newPerson(), ['5200000000085', '5200000000092']];
  for (const code of codes) await eleni.post('/api/proposals', labelProposal(code));
  // Locators are looked up only when used, so they can be made before the page is open.
  const [first, second] = codes.map((code) => rowWith(page, code)) as [Locator, Locator];

  await admin.open(page);
  await goToSection(page, 'To review');
  // The raw mouse stays where it is and presses again at the same spot, whatever has moved there.
  // A second `click()` would look for its button anew and miss the case.
  await first.getByRole('button', { name: 'Approve' }).hover();
  await page.mouse.down();
  await page.mouse.up();
  // As slow as a double click can be.
  await page.waitForTimeout(400);
  await page.mouse.down();
  await page.mouse.up();
  await expect(first).toBeHidden();
  // This press works only if the second proposal is still waiting. Had the double click approved
  // it too, there would be no button left.
  await press(second, 'Approve');
  await expect(second).toBeHidden();
});

test('a link to a product that left is approved after a question, then repointed', async ({
  page,
  admin,
  newPerson,
}) => {
  const [eleni, code] = [await newPerson(), '5200000000078'];
  // The target names no product on the shelf, while the name sent along is the yogurt's. That
  // gives the Gone list a product to suggest for 'Use this'.
  await eleni.post('/api/proposals', { ...linkProposal(code, 'pk:left'), name: YOGURT.n });

  await admin.open(page);
  await goToSection(page, 'To review');
  await press(rowWith(page, code), 'Approve');
  await button(page, 'Approve anyway').click();

  await showList(page, 'Gone');
  await press(rowWith(page, code), 'Use this');
  await expect(page.getByText('Every taught barcode points at a product on the shelf.')).toBeVisible();
  // Asked as the sender: the barcode now leads to the yogurt and no longer to 'pk:left'.
  expect((await eleni.get(`/api/barcodes?code=${code}`)).body).toMatchObject({ link: { target: `pk:${YOGURT.id}` } });
});
