/*
 * Takes a household's typical basket from the shop page to its explanation, its options and a
 * basket of one's own, first on a narrow screen and then on a wide one. Prices are read from the
 * page and checked against each other, while the numbers of chains and items are fixed here.
 */
import { expect, type Page } from '@playwright/test';
import { button } from '../support/find';
import { test } from '../support/test';

/**
 * Finds chains with the whole basket and those with estimated items. A text such as 'Has 30 of 34'
 * does not match by itself.
 */
const rankedChains = (page: Page) => page.getByRole('button', { name: /Has all \d+|items? estimated/ });
/**
 * Matches the start of the name, whatever follows it. The need goes into the pattern unescaped, so
 * a bracket or plus sign in it would act as one.
 */
const line = (page: Page, need: string) => page.getByRole('button', { name: new RegExp(`^${need}`) });

test("a family's typical basket is ranked, explained, made gluten-free and taken over", async ({ page, newPerson }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await (await newPerson()).open(page, '/shop');
  await page.getByText('Empty basket · See a typical basket').click();
  await expect(page.getByRole('radio', { name: /^Family of four/ })).toBeChecked();
  await expect(rankedChains(page)).toHaveCount(8);
  await expect(page.getByRole('button', { name: /Has \d+ of 34/ })).toHaveCount(2);
  // Takes the first euro amount in each row. A row without one becomes NaN, which then spoils the
  // minimum and fails the check of the daily price.
  const totals = (await rankedChains(page).allInnerTexts()).map((text) => Number(text.match(/€([\d.]+)/)?.[1]));
  expect(totals).toEqual(totals.toSorted((a, b) => a - b));
  // The cheapest basket is shared by four people over seven days: €140 / 4 / 7 would read €5.00.
  await expect(page.getByText(`about €${(Math.min(...totals) / 4 / 7).toFixed(2)} a person a day`)).toBeVisible();

  await rankedChains(page).first().click();
  await line(page, 'Fresh milk').click();
  const why = page.getByRole('dialog');
  // The children need 2 × 1.5 = 3 l, half of the 6 l checked next.
  await expect(why).toContainText('2 children × 1.5 l a week');
  await expect(why).toContainText('For a week: 6 l');
  await expect(why).toContainText(/the cheapest per litre of the \d+ products that fit, .* \(900 ml–2 l\)/);
  await button(page, 'See the product').click();
  await expect(page).toHaveURL(/\/price\//);
  await page.goBack();
  await expect(why).toBeHidden();

  // Biscuits must be there first, or their absence further down would prove nothing.
  await expect(line(page, 'Biscuits')).toBeVisible();
  await button(page, 'Customise').click();
  await page.getByRole('checkbox', { name: 'Gluten-free' }).click();
  await expect(page.getByText('so left out: Breakfast cereal, Biscuits.')).toBeVisible();
  await expect(line(page, 'Biscuits')).toBeHidden();
  await expect(line(page, 'Gluten-free spaghetti')).toBeVisible();

  await button(page, 'Make it your own basket').click();
  await expect(page).toHaveURL('/shop/basket');
  await expect(
    page
      .getByText(/gluten.free/i)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
});

test('the side panel asks for a household and leads to it, where a preset keeps the options', async ({
  page,
  newPerson,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await (await newPerson()).open(page, '/shop');
  await button(page, 'Couple').click();
  await page.getByRole('link', { name: /^Typical basket, Couple\. Cheapest: / }).click();
  await expect(button(page, 'One fewer: Children (4–12)')).toBeDisabled();

  // A couple plus one baby equals another preset, which must then become the chosen one.
  await button(page, 'One more: Babies (0–3)').click();
  await expect(page.getByRole('radio', { name: /^Couple with a baby/ })).toBeChecked();
  // No preset picked here sets the cat, so it has to survive the change to one adult.
  await button(page, 'One more: Cats').click();
  await page.getByRole('radio', { name: /^Living alone/ }).click();
  await expect(page.getByText('1 adult · 1 cat · one week · 36 items')).toBeVisible();
});
