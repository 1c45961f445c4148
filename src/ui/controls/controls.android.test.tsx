/*
 * Checks what the shared controls promise beyond their looks: a loading button is inert but still
 * named, a quick second tap does not fall through to another button, and a field's error displaces
 * its hint. The taps run on fake time, so their spacing is exact.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { passTime, renderOnPhone } from '../testing/phone';
import { Button } from './Button';
import { Field } from './Field';

jest.useFakeTimers();

test('a loading button keeps its name but takes no second press', async () => {
  const onPress = jest.fn();
  await renderOnPhone(<Button label="Save" loading onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Save', busy: true, disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

// `at` is the milliseconds since the first tap and `x` the distance from it. Only a tap on another
// button that is both soon and near is dropped: 10 away after 450 is ignored, while 550 is late
// enough and 40 is far enough. The same button may be tapped again at once.
test.each([
  { second: 'Next', at: 450, x: 10, counts: false },
  { second: 'Next', at: 550, x: 0, counts: true },
  { second: 'Next', at: 100, x: 40, counts: true },
  { second: 'First', at: 100, x: 0, counts: true },
])('a double tap presses one button, and not the next one that came in its place: %j', async ({ counts, ...tap }) => {
  const onPress = jest.fn();
  const { second, at, x } = tap;
  await renderOnPhone(
    <>
      <Button label="First" onPress={onPress} />
      <Button label="Next" onPress={onPress} />
    </>,
  );
  // Long after the taps of the case before.
  await passTime(2000);
  const start = Date.now();
  for (const [name, timestamp, pageX] of [
    ['First', start, 0],
    [second, start + at, x],
  ] as const) {
    const button = screen.getByRole('button', { name });
    // `pressIn` carries the time and place that the cases vary, and has to come before the press
    // it is to judge.
    fireEvent(button, 'pressIn', { currentTarget: button, nativeEvent: { timestamp, pageX, pageY: 0 } });
    fireEvent.press(button);
  }
  expect(onPress).toHaveBeenCalledTimes(counts ? 2 : 1);
});

test('a field is named by its hidden label, and its error replaces its hint', async () => {
  await renderOnPhone(<Field label="Weight" labelHidden hint="In kilograms" error="Too low" />);
  // The hidden label has to reach the input twice, as its accessible name and as its placeholder.
  expect(screen.getByLabelText('Weight')).toHaveProp('placeholder', 'Weight');
  expect(screen.getByRole('alert')).toHaveTextContent('Too low');
  expect(screen.queryByText('In kilograms')).toBeNull();
});
