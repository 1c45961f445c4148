/*
 * Drives the undo bar on a simulated phone under fake time. Each test offers a step, through the
 * store's `show` or straight to `UndoBar`, moves the clock with `passTime`, then looks at the
 * screen, the store or the mock handlers. The store is shared by the tests, so it is emptied
 * before each one; otherwise an offer left standing would appear in the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useUndo } from '@/state/undo';
import { passTime, renderOnPhone } from '../testing/phone';
import { UndoBar } from './UndoBar';
import { UndoOffer } from './UndoOffer';

jest.useFakeTimers();

const { show, clear } = useUndo.getState();
beforeEach(clear);

test('a second offer with the same words gets its own six seconds', async () => {
  await renderOnPhone(<UndoOffer />);
  act(() => show('Meal deleted', jest.fn()));
  await passTime(5000);
  act(() => show('Meal deleted', jest.fn()));

  // The second offer came at 5000, so this reaches 10999, far past the first one's end at 6000.
  // The new `offer.id` is the bar's key, which mounts a fresh bar although the words are equal.
  await passTime(5999);
  expect(screen.getByText('Meal deleted')).toBeOnTheScreen();
  await passTime(1);
  expect(screen.queryByText('Meal deleted')).toBeNull();
});

test('the action takes only the latest step, and ends the offer', async () => {
  const [earlier, latest] = [jest.fn(), jest.fn()];
  await renderOnPhone(<UndoOffer />);
  act(() => show('Feta removed', earlier));
  act(() => show('Bread removed', latest));

  fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  expect(earlier).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
  await passTime(500);
  expect(useUndo.getState().offer).toBeNull();
});

test('the second half of a double tap meets the unseen bar, and does nothing', async () => {
  const undo = jest.fn();
  // The search that is drawn ahead has a bar with the same offer.
  await renderOnPhone(
    <>
      <UndoOffer />
      <UndoOffer />
    </>,
  );
  act(() => show('Meal deleted', undo));
  // Leaves 100 ms of the six seconds, so the second press, at 6200, falls after the bar's ordinary
  // end.
  await passTime(5900);
  function pressFirst() {
    for (const button of screen.getAllByText('Undo').slice(0, 1)) fireEvent.press(button);
  }
  pressFirst();
  await passTime(300);
  pressFirst();
  expect(undo).toHaveBeenCalledTimes(1);
  await passTime(200);
  expect(screen.queryByTestId('undo-offer')).toBeNull();
});

test('an offer made by the step itself survives the end of the old one', async () => {
  await renderOnPhone(<UndoOffer />);
  act(() => show('Not sent', () => show('Still not sent', jest.fn()), 'Retry'));
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('Still not sent')).toBeOnTheScreen();
});

test('a render of its owner does not restart the time, and the latest handler hears its end', async () => {
  const [stale, latest] = [jest.fn(), jest.fn()];
  await renderOnPhone(<UndoBar message="Feta removed" onUndo={jest.fn()} onDone={stale} />);
  await passTime(5000);
  // Only `onDone` matters here: 5000 + 1000 makes the full six seconds only if this render leaves
  // the running time alone.
  screen.rerender(<UndoBar message="Feta removed" onUndo={jest.fn()} onDone={latest} />);
  await passTime(1000);
  expect(stale).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
});
