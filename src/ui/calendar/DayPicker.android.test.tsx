/*
 * Renders the day picker against a fake clock and checks that paging moves the month without
 * selecting, that reopening goes back to the selected day, and that a pick reports one date and
 * closes once. The two mocks are shared between the tests, so their calls are cleared after each
 * one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderOnPhone } from '../testing/phone';
import { DayPicker } from './DayPicker';

// Built from local parts, where month 5 is June, so today is 2025-06-15 in whatever time zone the
// tests run.
jest.useFakeTimers({ now: new Date(2025, 5, 15, 12) });

const onSelect = jest.fn();
const onClose = jest.fn();
afterEach(() => jest.clearAllMocks());

function picker(visible: boolean) {
  return <DayPicker visible={visible} selected="2025-01-31" marked={new Set()} onSelect={onSelect} onClose={onClose} />;
}

test('paging skips no short month and picks nothing, and reopening returns to the selected day', async () => {
  await renderOnPhone(picker(true));
  fireEvent.press(screen.getByLabelText('Next month'));
  expect(screen.getByText('February 2025')).toBeOnTheScreen();
  expect(onSelect).not.toHaveBeenCalled();

  // The anchor still stands in February here; going from hidden to visible is what sets it back.
  screen.rerender(picker(false));
  screen.rerender(picker(true));
  expect(screen.getByRole('button', { selected: true, name: 'Pick a day 2025-01-31' })).toBeOnTheScreen();
});

test.each([
  ['Pick a day 2025-01-31', '2025-01-31'],
  ['Jump to today', '2025-06-15'],
])('"%s" picks %s and closes', async (name, date) => {
  await renderOnPhone(picker(true));
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onSelect.mock.calls).toEqual([[date]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});
