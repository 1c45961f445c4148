/*
 * Logs meals from typed words, first with a scripted model and then from the catalog alone. The
 * model tests follow a meal through reading, a correction in words and its undoing, and script the
 * next answer before the button that asks for it. The rows on the meal screen are the common
 * check: an array of patterns must match them in number and order.
 */
import { expect, type Page } from '@playwright/test';
import { anAnswer, aVisionItem, modelValues } from '@/lib/analysis/testing/answers';
import { mealFrom } from '../support/diary';
import { testWithModel } from '../support/outside/model';
import { test } from '../support/test';

/**
 * The model returns this as a single item, yet the meal is expected to show three rows: coffee,
 * milk and sugar. The split happens in the app, not in the answer.
 */
const COFFEE = aVisionItem('Filter coffee with milk and sugar', { estimatedGrams: 235 });
const HONEY = aVisionItem('Honey', { nameEl: 'Μέλι', estimatedGrams: 7, ...modelValues(304, 0.3, 82, 0) });

const foodsOn = (page: Page) => page.getByTestId(/^food-row-/);

async function describeMeal(page: Page, words: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Describe what you ate' }).fill(words);
  await page.getByRole('button', { name: 'Log this' }).click();
}

testWithModel('a described meal is read, fixed in words, and restored', async ({ page, newPerson, model }) => {
  await (await newPerson()).open(page);
  await page.getByRole('button', { name: 'Describe it' }).click();
  model.answer(anAnswer([COFFEE]));
  await describeMeal(page, 'Coffee with milk and sugar');
  await expect(foodsOn(page)).toHaveText([/coffee/i, /milk/i, /sugar/i]);

  await page.getByRole('button', { name: 'Fix this meal' }).click();
  const note = page.getByRole('textbox', { name: 'What should change?' });
  await note.fill('honey, not sugar');
  // The first attempt must fail without losing the note: after recovery, Enter sends the field
  // again without its being refilled.
  model.goDown();
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('alert')).toContainText('Could not work out that change.');

  model.recover();
  // The correction has two halves: honey comes as a new item, and the dropped name takes out the
  // sugar row. Without the name, sugar would have no reason to leave.
  model.answer({ ...anAnswer([HONEY]), droppedNames: ['Ζάχαρη'] });
  await note.press('Enter');
  await expect(foodsOn(page)).toHaveText([/coffee/i, /milk/i, /honey/i]);
  // The last request is the one that counts, since the reading of the meal itself was asked for
  // earlier.
  expect(JSON.stringify(model.asked.at(-1)?.data)).toContain('honey, not sugar');

  // Undo brings back the rows from before the correction, so sugar returns and honey goes.
  await page.getByRole('button', { name: 'Undo' }).click();
  await expect(foodsOn(page)).toHaveText([/coffee/i, /milk/i, /sugar/i]);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL('/');
});

testWithModel('a fix that is left while it runs still lands, and moves nobody', async ({ page, newPerson, model }) => {
  const meal = mealFrom({ 'strained-yogurt': 200 });
  await (await newPerson({ meals: [meal] })).open(page);
  await page.getByTestId(`meal-card-${meal.id}`).click();
  await page.getByRole('button', { name: 'Fix this meal' }).click();
  // The stall keeps the correction running while the person leaves its screen; an immediate answer
  // would land before `goBack`.
  model.stall();
  model.answer({ ...anAnswer([HONEY]), droppedNames: [] });
  await page.getByRole('textbox', { name: 'What should change?' }).fill('with honey');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('button', { name: 'Working it in…' })).toBeDisabled();

  await page.goBack();
  await expect(page).toHaveURL(`/meal/${meal.id}`);
  model.recover();
  await expect(page.getByRole('alert')).toHaveText('Meal changed');
  await expect(foodsOn(page)).toHaveText([/yogurt/i, /honey/i]);
  // The address is checked a second time, after the change has landed, to show that the finished
  // correction doesn't navigate.
  await expect(page).toHaveURL(`/meal/${meal.id}`);
});

test('with no model, a description that was understood in part asks to be checked', async ({ page, newPerson }) => {
  await (await newPerson()).open(page, '/describe-food');
  await describeMeal(page, 'quince stew and feta');
  // The quince stew finds no match, so feta is the one row, and the text asking for a check tells
  // the person that the result may be incomplete.
  await expect(foodsOn(page)).toHaveText([/feta/i]);
  await expect(page.getByText('Check the foods and their amounts.')).toBeVisible();
});

// The pairs cover amounts given as pieces and as grams, and Greek words joined by και. The `s`
// flag lets the dot cross line breaks between a food's name and its amount.
for (const [words, foods] of [
  ['2 eggs and 50 g feta', [/egg.*2 pcs/is, /feta.*50 g/is]],
  ['μουσακάς και χωριάτικη', [/Μουσακάς/, /Χωριάτικη/]],
] as const) {
  test(`with no model, "${words}" logs its foods from the catalog`, async ({ page, newPerson }) => {
    await (await newPerson()).open(page, '/describe-food');
    await describeMeal(page, words);
    await expect(foodsOn(page)).toHaveText(foods);
  });
}
