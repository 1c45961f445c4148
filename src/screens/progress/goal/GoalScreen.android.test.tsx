/*
 * Runs the goal page inside the launched app with given settings, types and presses as a user
 * would, and reads both the screen and the settings store. Much of it checks when an edit reaches
 * the store and what happens then to the rest of the goal: its start date, start weight and target
 * date.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { localDateDaysAgo, localDateOf } from '@/lib/time/localDate';
import { launchApp } from '@/shell/testing/app';
import { useSettings } from '@/state/settings';

const START = { goalStartDate: localDateDaysAgo(60), goalStartWeightKg: 92 };
/**
 * A negative count of days ago lies ahead, so the target date is 120 days from today. The start,
 * 60 days back, can be told from one that was set today.
 */
const GOAL = { goalWeightKg: 80, goalTargetDate: localDateDaysAgo(-120), ...START };
const PERSON = { sex: 'male', heightCm: 180, birthYear: 1990, currentWeightKg: 90, ...GOAL } as const;
const WEIGHT = 'Goal weight (kg)';
const FAT = 'Goal body fat %';

const stored = () => useSettings.getState();
const leave = (label: string) => fireEvent(screen.getByLabelText(label), 'blur');

function type(label: string, ...texts: string[]): void {
  fireEvent(screen.getByLabelText(label), 'focus');
  for (const text of texts) fireEvent.changeText(screen.getByLabelText(label), text);
}

test('a refused number is told once it is left, and changes nothing', async () => {
  await launchApp({ path: '/goal', settings: { ...PERSON, goalBodyFatPct: 20 } });
  // A second write of the same 20 would not show in the number, so this stamp is compared as well.
  const { settingsUpdatedAt } = stored();
  type(FAT, '2');
  expect(screen.queryByText('Enter a body fat from 3 to 60%.')).toBeNull();
  leave(FAT);

  expect(screen.getByText('Enter a body fat from 3 to 60%.')).toBeOnTheScreen();
  expect(stored()).toMatchObject({ goalBodyFatPct: 20, settingsUpdatedAt });
});

test('a changed goal keeps its start and date, and an emptied field removes it', async () => {
  await launchApp({ path: '/goal', settings: PERSON });
  // The edit passes 95, which is above the current 90 kg, and 7 before it ends on 78,5, read as
  // 78.5. The start and the date must survive all of it.
  type(WEIGHT, '95', '7', '78,5');
  expect(stored()).toMatchObject({ ...GOAL, goalWeightKg: 78.5 });
  type(WEIGHT, '');
  expect(stored().goalWeightKg).toBeNull();
});

test('the old goal stands, whole, until a new one is entered for good', async () => {
  // With new=1 the field opens empty. Neither an edit that is emptied again nor one left on the
  // refused 750 touches the old goal. Leaving the field on 75 replaces it as a whole: no target
  // date, and a start of today at the current 79 kg.
  await launchApp({ path: '/goal?new=1', settings: { ...PERSON, currentWeightKg: 79 } });
  expect(screen.getByLabelText(WEIGHT)).toHaveDisplayValue('');
  type(WEIGHT, '7', '');
  expect(stored()).toMatchObject(GOAL);

  type(WEIGHT, '75', '750');
  leave(WEIGHT);
  expect(stored()).toMatchObject(GOAL);

  type(WEIGHT, '75');
  leave(WEIGHT);
  expect(screen.getByLabelText(WEIGHT)).toHaveDisplayValue('75');
  expect(stored()).toMatchObject({
    goalWeightKg: 75,
    goalTargetDate: null,
    goalStartDate: localDateOf(),
    goalStartWeightKg: 79,
  });
});

test('a goal that is reached by typing it is not celebrated', async () => {
  await launchApp({ path: '/goal', settings: PERSON });
  // 90 is also the current weight, so the card appears at once while `celebratedGoal` stays null.
  type(WEIGHT, '90');
  expect(screen.getByText('You did it!')).toBeOnTheScreen();
  expect(stored().celebratedGoal).toBeNull();
});

test('an own daily target is taken from the floor upwards, and Automatic gives it up', async () => {
  await launchApp({ path: '/goal', settings: { ...PERSON, goalTargetDate: null } });
  fireEvent.press(screen.getByRole('button', { name: 'Change it' }));
  expect(screen.getByRole('radio', { name: /From your diary/ })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: /My own number/ }));
  type('kcal a day', '1400');
  expect(stored().maintenanceKcal).toBeNull();
  // What is typed is a daily target, but what is stored is the maintenance: 2295 for 1800, which
  // is 495 higher. The 1400 before it was not taken and left null.
  type('kcal a day', '1800');
  expect(stored().maintenanceKcal).toBe(2295);

  fireEvent.press(screen.getByRole('radio', { name: /Automatic/ }));
  expect(stored().maintenanceKcal).toBeNull();
  expect(screen.queryByLabelText('kcal a day')).toBeNull();
});

test('starting over keeps the goal and counts from today', async () => {
  await launchApp({ path: '/goal', settings: PERSON });
  fireEvent.press(screen.getByRole('button', { name: 'More detail' }));
  fireEvent.press(screen.getByRole('button', { name: 'Start over from today' }));

  // The start weight becomes the current 90 kg in place of 92. The button goes away because the
  // start date is now today.
  expect(stored()).toMatchObject({ ...GOAL, goalStartDate: localDateOf(), goalStartWeightKg: 90 });
  expect(screen.queryByText('Start over from today')).toBeNull();
});
