/*
 * Runs the describe screen inside the launched app, from its address to the messages a user would
 * see. One test follows the composer through its refusals, the other through the moment the
 * readings run out. Both check that text already written is not lost.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { getRepository } from '@/lib/diary/store/openRepository';
import { launchApp } from '@/shell/testing/app';
import { passTime } from '@/ui/testing/phone';

/**
 * A query that gives null when nothing matches, since the last test asserts that the field is
 * gone.
 */
const field = () => screen.queryByPlaceholderText(/^e\.g\. a Greek salad/);
const submit = () => screen.getByRole('button', { name: 'Log this' });
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Describe what you ate'), text);

test('a description that is too short, not stored or too soon says so, and stays in its field', async () => {
  await launchApp({ path: '/describe-food' });
  // Four characters, but two once trimmed, which is below the minimum; "egg" with three passes.
  write(' ab ');
  expect(submit()).toBeDisabled();
  expect(screen.getByRole('alert')).toHaveTextContent(/^Write a bit more/);

  // Rejects a single call. The first press meets the full disk, and the second, 100 ms later, is
  // told to wait.
  jest.spyOn(getRepository(), 'createMeal').mockRejectedValueOnce(new Error('The disk is full'));
  write('egg');
  for (const message of [/^Could not log that description/, /^Wait a moment/]) {
    fireEvent.press(submit());
    await passTime(100);
    expect(screen.getByRole('alert')).toHaveTextContent(message);
  }
  expect(field()).toHaveDisplayValue('egg');
});

test('when the readings run out, the composer stays until it is emptied', async () => {
  await launchApp({ path: '/describe-food' });
  write('two eggs');
  // A reset date this far ahead keeps the readings used up whatever the clock says.
  act(() => useReadings.getState().usedUp('2999-01-01T00:00:00Z'));
  expect(screen.getByText('Today’s AI readings are used up')).toBeOnTheScreen();
  expect(field()).toBeOnTheScreen();
  write('');
  expect(field()).toBeNull();
});
