/*
 * Checks the goal screen from three sides: the warnings and options around a target date, the
 * limits and conversion of the weight field, and a change that arrives from another device. The
 * tests act on the page and then ask the server, through `expectSynced`, what was stored. Weights
 * are kept in kilograms whatever unit is shown, so the tests in pounds compare the field with a
 * converted value.
 */
import { expect, type Page } from '@playwright/test';
import { localDateDaysAgo } from '@/lib/time/localDate';
import type { Person } from '../support/people';
import { test } from '../support/test';
import { setVisibility } from '../support/webApp';

const NIKOS = { sex: 'male', heightCm: 180, birthYear: 1990, currentWeightKg: 90, goalWeightKg: 80 } as const;

/**
 * Asks again until the settings match, since a change reaches the server some time after the
 * press. Only the given keys are compared.
 */
async function expectSynced(person: Person, settings: Record<string, unknown>): Promise<void> {
  await expect.poll(async () => (await person.get('/api/sync')).body.settings).toMatchObject(settings);
}

async function chooseUnits(page: Page, units: string): Promise<void> {
  await page.getByRole('button', { name: 'Units' }).click();
  await page.getByRole('radio', { name: units }).click();
}

test('a date too near is warned of, and an offered option becomes the goal', async ({ page, newPerson }) => {
  const nikos = await newPerson({ settings: { ...NIKOS, currentBodyFatPct: 25, goalBodyFatPct: 12 } });
  await nikos.open(page, '/goal');
  const warning = page.getByRole('status').filter({ hasText: 'That date needs a faster loss than is safe' });
  await expect(page.getByRole('img', { name: 'How hard: Demanding, but it can be done' })).toBeVisible();
  await expect(warning).toBeHidden();

  // The picker opens on the earliest day allowed, a week from now.
  const earliest = localDateDaysAgo(-7);
  await page.getByRole('button', { name: 'Other date' }).click();
  await page.getByTestId(`pick-day-${earliest}`).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // With a date picked, the button no longer goes by this name.
  await expect(page.getByRole('button', { name: 'Other date' })).toBeHidden();
  await expect(warning).toBeVisible();
  await expect(page.getByRole('img', { name: 'How hard: A very hard goal' })).toBeVisible();
  await expect(page.getByText('The date is nearer than a safe pace allows')).toBeVisible();

  // At 25% fat, 90 kg holds 67.5 kg that is not fat. If that stays and fat falls to 12%, the
  // weight is 67.5 / 0.88, about 76.7 kg, which is offered as 77.
  await page.getByRole('button', { name: '77 kg, −13 kg fat, the muscle you have, about 29 weeks' }).click();
  await expect(page.getByLabel('Goal weight (kg)')).toHaveValue('77');
  await expect(page.getByRole('heading', { name: 'Ways to 12%' })).toBeHidden();

  await page.getByRole('button', { name: '6 months' }).click();
  await expect(warning).toBeHidden();
  await expect(page.getByText(/^To lose 13 kg by /)).toBeVisible();
  // Negative days lie ahead, so the six months of the button are 180 days from today.
  await expectSynced(nikos, { goalWeightKg: 77, goalTargetDate: localDateDaysAgo(-180) });
});

test('a weight out of range is refused, and pounds convert both ways', async ({ page, newPerson }) => {
  const nikos = await newPerson({ settings: NIKOS });
  await nikos.open(page, '/settings');
  await page.getByRole('button', { name: 'Your goal, 80 kg' }).click();

  const kilograms = page.getByLabel('Goal weight (kg)');
  await kilograms.fill('');
  // Typed key by key, the text passes through 78, which is in range and becomes the goal for the
  // moment. The whole 780 is refused, and Enter then brings back the 80 from before the edit.
  await kilograms.pressSequentially('780');
  await expect(page.getByRole('alert')).toHaveText('That is not a weight to aim for. Enter one from 49 to 145 kg.');
  await expect(page.getByText('goal 78 kg')).toBeVisible();
  await kilograms.press('Enter');
  await expect(page.getByText('goal 80 kg')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();

  await chooseUnits(page, 'lb / in');
  await page.getByRole('button', { name: 'Your goal, 176.4 lb' }).click();
  const pounds = page.getByLabel('Goal weight (lb)');
  await expect(pounds).toHaveValue('176.4');
  // The limits in pounds are rounded inwards: 49 kg is 108.03 lb, so 108 would be just too light
  // and 109 is the first allowed. At the top, 145 kg is 319.7 lb and gives 319.
  await pounds.fill('108');
  await expect(page.getByRole('alert')).toHaveText(/from 109 to 319 lb\.$/);
  await pounds.fill('170');
  await expect(page.getByRole('img', { name: 'Weight: You are at 198.4 lb, aiming for 170 lb' })).toBeVisible();
  // 170 lb is 77.1107 kg. `closeTo` allows a difference below 0.005 by default.
  await expectSynced(nikos, { goalWeightKg: expect.closeTo(77.11) });

  await page.reload();
  // The field is filled from the stored kilograms, so this shows that the conversion there and
  // back does not drift.
  await expect(pounds).toHaveValue('170');
  await page.goto('/settings');
  await chooseUnits(page, 'kg / cm');
  await expect(page.getByRole('button', { name: 'Your goal, 77.1 kg' })).toBeVisible();
});

test('an open goal page shows the goal that another device has set', async ({ page, newPerson, openDevice }) => {
  const nikos = await newPerson({ settings: NIKOS });
  // Installed before the page opens, so that the ten minutes below also pass for the app.
  await page.clock.install();
  await nikos.open(page, '/goal');
  const goal = page.getByLabel('Goal weight (kg)');
  await goal.fill('79');
  await goal.press('Enter');
  await expectSynced(nikos, { goalWeightKg: 79 });

  const phone = await openDevice();
  await nikos.open(phone, '/goal');
  await expect(phone.getByText('goal 79 kg')).toBeVisible();
  // A comma is accepted as the decimal sign.
  await phone.getByLabel('Goal weight (kg)').fill('84,5');
  await expectSynced(nikos, { goalWeightKg: 84.5 });

  // The page leaves view, ten minutes pass, and it comes back. Nothing is pressed or reloaded on
  // it, so it must fetch the new goal by itself.
  await setVisibility(page, 'hidden');
  await page.clock.fastForward('10:00');
  await setVisibility(page, 'visible');
  await expect(goal).toHaveValue('84.5');
});
