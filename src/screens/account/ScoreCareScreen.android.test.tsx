/*
 * Checks the score care screen against the real settings store, both what gets stored and what is
 * shown. The store outlives a test, so the choices are emptied before each render; otherwise the
 * first test's keys would still be chosen in the second.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { stringsFor } from '@/i18n/strings';
import { useSettings } from '@/state/settings';
import { ScoreCareScreen } from './ScoreCareScreen';

const { careLabelNote } = stringsFor('en');

function press(name: string): void {
  fireEvent.press(screen.getByRole('checkbox', { name }));
}

beforeEach(() => {
  useSettings.setState({ uiLocale: 'en', scoreCare: [], avoid: [] });
  render(<ScoreCareScreen />);
});

test('a choice is stored in its fixed order and moves the examples at once', async () => {
  press('Sugar');
  press('Protein');

  // Sugar was pressed first, yet protein leads: the order of presses doesn't matter.
  expect(useSettings.getState().scoreCare).toEqual(['protein', 'sugar']);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  expect(within(screen.getByTestId('care-example-yogurt')).getByText('90')).toBeOnTheScreen();
});

test('choosing lactose brings a note that stays when it is chosen off again', async () => {
  press('Meat');
  expect(screen.queryByText(careLabelNote)).toBeNull();

  press('Lactose');
  press('Lactose');
  // The two presses cancel out in the store, but the note was raised by the first one and nothing
  // takes it back.
  expect(useSettings.getState().avoid).toEqual(['meat']);
  expect(screen.getByText(careLabelNote)).toBeOnTheScreen();
});
