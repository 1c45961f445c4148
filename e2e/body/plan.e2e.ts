/*
 * Follows a person from the setup of a plan to the goal that it leads to. The first test fills in
 * the steps one by one and expects the same calorie target on Today, after a reload and in a
 * second browser. The others start from stored settings and look at single moments: the
 * celebration, an unfinished edit at a reload, and a press during which the layout moves. What is
 * typed has to reach the server, which is where the second browser gets it from.
 */
import { expect } from '@playwright/test';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { pressAgain } from '../support/drags';
import { button } from '../support/find';
import { test } from '../support/test';

/**
 * Counted back from this year, so that she is 35 whenever the test runs. The expected calories
 * rest on that age: 10 × 80 + 6.25 × 170 − 5 × 35 − 161 = 1526.5, the Mifflin-St Jeor formula for
 * a woman.
 */
const BIRTH_YEAR = new Date().getFullYear() - 35;

test('a plan gives Today its target, after a reload and in a second browser', async ({
  page,
  newPerson,
  openDevice,
}) => {
  const eleni = await newPerson();
  await eleni.open(page, '/progress');
  await button(page, 'Let’s begin').click();

  await page.getByRole('radio', { name: 'Female' }).click();
  await page.getByLabel('Birth year').fill(String(BIRTH_YEAR));
  await page.getByLabel('Height (cm)').pressSequentially('1700');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('That is not a height. Enter one from 120 to 230 cm.');
  // A refused height also blocks the step, so the setup cannot go on with a body that has no valid
  // height.
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByLabel('Height (cm)').fill('170');
  await button(page, 'Continue').click();

  await page.getByLabel('Current weight (kg)').fill('80');
  await page.getByRole('radio', { name: 'Moderate' }).click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Done')).toBeVisible();
  // Presses that follow the one on Continue must not finish the setup as well, so Done has to be
  // there still.
  await pressAgain(page);
  await pressAgain(page, 3);
  await expect(button(page, 'Done')).toBeVisible();

  // Opened afresh, the setup goes on with the first thing that it does not know.
  await page.reload();
  await page.getByLabel('Goal weight (kg)').fill('74');
  // Six kilograms in 30 days brings up the warning. The gentle pace then takes the place of the
  // date, which is why `goalTargetDate` is null on the server later.
  await button(page, '30 days').click();
  await expect(page.getByText('That date needs a faster loss than is safe')).toBeVisible();
  await button(page, 'At a gentle pace').click();
  await expect(page.getByText('Protein 144 g a day · 6 kg to go')).toBeVisible();

  // She burns 1526.5 × 1.55 kcal, and the gentle pace takes 440 off that.
  const target = '1926 kcal';
  // 1526.5 × 1.55 is 2366.1, and less 440 that leaves 1926.
  await expect(page.getByText(target)).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Edit goal')).toContainText('left to 74 kg');
  await button(page, 'Today').click();
  await expect(page.getByText(`${target} left`)).toBeVisible();
  await page.reload();
  await expect(page.getByText(`${target} left`)).toBeVisible();

  // The second browser starts with nothing of its own, so the plan has to be on the server before
  // it opens. The weight typed in the setup also counts as the first weigh-in.
  await expect
    .poll(async () => (await eleni.get('/api/sync')).body.settings)
    .toMatchObject({ goalWeightKg: 74, goalTargetDate: null, snapshots: [{ weightKg: 80 }] });
  const laptop = await openDevice();
  await eleni.open(laptop);
  await expect(laptop.getByText(`${target} left`)).toBeVisible();
});

test('reaching the goal is celebrated once, and not again after a reload', async ({ page, newPerson }) => {
  const person = { sex: 'female', heightCm: 170, birthYear: BIRTH_YEAR, currentWeightKg: 75 } as const;
  // The 84 days are the 12 weeks of the story. She stands at 75 kg, one above the goal, so the
  // goal is not reached before the test types 73.9.
  const goal = { goalWeightKg: 74, goalStartWeightKg: 80, goalStartDate: localDateDaysAgo(84) };
  await (await newPerson({ settings: { ...person, ...goal } })).open(page, '/settings');
  const confetti = page.getByTestId('confetti');
  const story = 'From 80 to 73.9 kg in 12 weeks.';

  await page.getByRole('button', { name: 'About you, 75 kg' }).click();
  await page.getByLabel('Current weight (kg)').fill('73,9');
  await page.keyboard.press('Enter');
  await page.goBack();
  await button(page, 'Progress').click();
  await expect(confetti).toBeVisible();
  // The confetti goes away by itself, without a press.
  await expect(confetti).toBeHidden();

  // Counted at once: `toBeHidden` would wait for a second celebration to end.
  await page.reload();
  await expect(button(page, 'Set a new goal')).toContainText(story);
  expect(await confetti.count()).toBe(0);

  // Opening the finished goal still congratulates her, but must not start the confetti again.
  await button(page, 'Set a new goal').click();
  await expect(page.getByRole('heading', { name: 'You did it!' })).toBeVisible();
  expect(await confetti.count()).toBe(0);
});

test('a weight that is still being typed at a reload is a weigh-in', async ({ page, newPerson }) => {
  const eleni = await newPerson({ settings: { currentWeightKg: 80 } });
  await eleni.open(page, '/about-you');
  // There is no Enter and no press elsewhere, so the reload itself has to save the edit, both as
  // the current weight and as a weigh-in.
  await page.getByLabel('Current weight (kg)').fill('79,4');
  await page.reload();
  await expect
    .poll(async () => (await eleni.get('/api/sync')).body.settings)
    .toMatchObject({ currentWeightKg: 79.4, snapshots: [{ weightKg: 79.4 }] });
});

test('a press that moves the choices still counts for the one it began on', async ({ page, newPerson }) => {
  await (await newPerson({ settings: { heightCm: 170 } })).open(page, '/about-you');
  const height = page.getByLabel('Height (cm)');
  const sitting = page.getByRole('radio', { name: 'Sitting' });
  // Close to the upper edge, so that the choice slips from under the pointer as soon as the
  // refusal pushes it down.
  const position = { x: 20, y: 4 };

  // Pressing elsewhere ends the edit, and the refusal takes up room above the choices.
  await height.fill('1700');
  await sitting.click({ position });
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(sitting).toBeChecked();

  // A valid height first, so that the refusal is gone and has to appear anew during the next
  // press.
  await height.fill('170');
  await height.fill('1700');
  await page.getByRole('radio', { name: 'Light' }).hover({ position });
  await page.mouse.down();
  // This press is let go far from the choice it began on, so it must choose nothing. Sitting stays
  // checked, though the edit has ended and the refusal shows.
  await page.mouse.move(0, 0);
  await page.mouse.up();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(sitting).toBeChecked();
});
