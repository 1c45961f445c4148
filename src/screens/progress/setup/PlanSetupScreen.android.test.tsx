/*
 * Walks through the plan setup in the running app and checks what ends up in the settings. The
 * main concern is a field that is still being edited when a button is pressed: its value must be
 * either stored or refused before the step turns. The helpers type without leaving the field,
 * press a button by its name and let time pass for the step to change. Double taps and starting
 * over from another screen are covered too.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useHealth } from '@/lib/body/health/useHealth';
import { recordManualSnapshot } from '@/lib/body/progress/recordSnapshots';
import { localDateOf } from '@/lib/time/localDate';
import { launchApp } from '@/shell/testing/app';
import { useSettings } from '@/state/settings';
import { passTime } from '@/ui/testing/phone';

/**
 * Enough to get past the first step; the tests add or remove what they are about.
 */
const PERSON = { sex: 'female', heightCm: 170, birthYear: 1990 } as const;

/**
 * Finds a step by the name of its progress bar, or gives null when another step is shown.
 */
const step = (number: number) => screen.queryByRole('progressbar', { name: `Step ${number} of 3` });

/** As on a phone, the field keeps the focus when a button is pressed afterwards. */
function type(label: string, ...texts: string[]): void {
  fireEvent(screen.getByLabelText(label), 'focus');
  // Several texts stand for successive states of the field, as when one digit too many is typed.
  for (const text of texts) fireEvent.changeText(screen.getByLabelText(label), text);
}

async function press(name: string): Promise<void> {
  fireEvent.press(screen.getByRole('button', { name }));
  await passTime(500);
}

test('Continue stays on the step when a refused height leaves none', async () => {
  await launchApp({ path: '/plan-setup', settings: { ...PERSON, heightCm: null } });
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // The 170 is accepted first, and the extra digit then makes it 1700, which is refused and must
  // not leave the 170 behind in the settings.
  type('Height (cm)', '170', '1700');
  await press('Continue');

  expect(step(1)).toBeOnTheScreen();
  expect(screen.getByText(/^That is not a height/)).toBeOnTheScreen();
  expect(useSettings.getState().heightCm).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Height (cm)'), '170');
  await press('Continue');
  expect(step(2)).toBeOnTheScreen();
});

test('Continue records the weight being typed as a weigh-in, and the first goal starts from it', async () => {
  await launchApp({ path: '/plan-setup', settings: { ...PERSON, units: 'imperial' } });
  // The comma is read as a decimal sign: 176.4 lb is about 80.01 kg.
  type('Current weight (lb)', '176,4');
  await press('Continue');
  type('Goal weight (lb)', '190');
  await press('30 days');

  // Conversion from pounds leaves a long fraction, so the weights are compared to two decimals.
  const kg = expect.closeTo(80.01);
  expect(useSettings.getState()).toMatchObject({
    snapshots: [{ weightKg: kg }],
    goalWeightKg: expect.closeTo(86.18),
    goalStartWeightKg: kg,
    goalStartDate: localDateOf(),
  });
  expect(screen.getByText('Protein 144 g a day · 13.6 lb to go')).toBeOnTheScreen();
  expect(screen.getByText(/^The date asks for a faster gain/)).toBeOnTheScreen();
});

test('the goal step warns of an unhealthy goal, and Done stays on a refused one', async () => {
  // The birth year is counted back from the current one, so the person stays under 18 whenever the
  // test runs.
  const child = { ...PERSON, heightCm: 165, birthYear: new Date().getFullYear() - 13, currentWeightKg: 47.5 };
  await launchApp({ path: '/plan-setup', settings: child });
  type('Goal weight (kg)', '41');
  await press('30 days');
  expect(screen.getByText(/^Under 18/)).toBeOnTheScreen();
  expect(screen.getByText(/under the healthy range/)).toBeOnTheScreen();
  // No sentence about the goal may use the word, not even next to a warning.
  expect(screen.queryByText(/safe/)).toBeNull();

  // Ten times the earlier goal, refused only while Done is being pressed from within the field.
  type('Goal weight (kg)', '410');
  await press('Done');
  expect(screen.getByText(/^That is not a weight to aim for/)).toBeOnTheScreen();
});

test('a double tap on Back or Continue turns to the next step, and does nothing there', async () => {
  await launchApp({ path: '/plan-setup', settings: { ...PERSON, currentWeightKg: 80 } });
  // Each row holds the button to tap and the step expected afterwards. The first Back leads to
  // step 2, so with these settings the setup opens on step 3.
  for (const [name, number] of [
    ['Back', 2],
    ['Back', 1],
    ['Continue', 2],
  ] as const) {
    // Both land on one spot, where the second finds what the first has brought.
    for (const label of [name, 'Continue']) {
      // There may be more than one match, and the first is taken.
      const [button] = screen.getAllByRole('button', { name: label });
      if (button) await userEvent.press(button);
      // Far shorter than the wait after the pair, so the second tap lands while the step has only
      // just turned.
      await passTime(150);
    }
    // Lets the turn finish, so the next pair starts from a step at rest.
    await passTime(500);
    expect(step(number)).toBeOnTheScreen();
  }
});

test('starting again from About you forgets the plan and opens the first step', async () => {
  const settings = { ...PERSON, units: 'imperial', currentWeightKg: 80, maintenanceKcal: 2400 } as const;
  const { currentPath } = await launchApp({ path: '/about-you', settings });
  // Adds a health connection and a weigh-in, so that there is something to forget beyond the
  // settings given at launch.
  act(() => {
    useHealth.setState({ connected: true });
    recordManualSnapshot('weightKg');
  });
  await press('Start again from the beginning');
  // The first press only asks for confirmation; this one carries it out.
  await press('Start again');

  expect(currentPath()).toBe('/plan-setup');
  expect(step(1)).toBeOnTheScreen();
  // The answers and the weigh-ins are gone, but the choice of units is a preference and stays.
  expect(useSettings.getState()).toMatchObject({
    sex: 'unspecified',
    currentWeightKg: null,
    maintenanceKcal: null,
    snapshots: [],
    units: 'imperial',
  });
  // The health connection lives in a store of its own, so it is checked apart from the settings.
  expect(useHealth.getState().connected).toBe(false);
});
