/*
 * Drives the amount editor by touch, screen reader action and typing, and checks the grams it
 * reports. The eggs are estimated at 110 g and stand at 80 g. The mocked callback stores nothing,
 * so they stay at 80 g whatever is chosen.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderOnPhone } from '../../testing/phone';
import { AmountEditor } from './AmountEditor';

/**
 * Jest lifts the mock call below above the imports and lets its factory use outer variables only
 * if their names begin with `mock`.
 */
const mockSetOptions = jest.fn();
jest.mock('expo-router', () => ({ useNavigation: () => ({ setOptions: mockSetOptions }) }));
jest.useFakeTimers();

async function editEggs() {
  const onChangeGrams = jest.fn();
  await renderOnPhone(
    <AmountEditor nameEn="Boiled egg" estimatedGrams={110} grams={80} onChangeGrams={onChangeGrams} />,
  );
  return onChangeGrams;
}

function openField() {
  fireEvent.press(screen.getByRole('button', { name: 'Custom amount' }));
  return screen.getByLabelText('Change amount');
}

test('a tap on the track takes its amount, and holds the swipe back only while the finger is down', async () => {
  const onChangeGrams = await editEggs();
  const track = screen.getByRole('slider');
  // Tests run no layout, so the track gets its width by hand; 290 of 300 then falls at the top
  // multiple, 2 × 110 = 220 g.
  fireEvent(track, 'layout', { nativeEvent: { layout: { width: 300 } } });

  fireEvent(track, 'responderGrant', { nativeEvent: { locationX: 290 } });
  expect(mockSetOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  fireEvent(track, 'responderRelease');
  expect(mockSetOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });
  expect(onChangeGrams.mock.calls).toEqual([[220]]);
});

test('a screen reader steps from stop to stop', async () => {
  const onChangeGrams = await editEggs();
  const track = screen.getByRole('slider', { value: { text: '1.5 pcs · 80 g' } });
  fireEvent(track, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  // 80 / 110 is about 0.73, the next stop down is 0.5, and 0.5 × 110 = 55.
  expect(onChangeGrams.mock.calls).toEqual([[55]]);
});

test('a typed count is taken when the field is left, and a field that was only opened changes nothing', async () => {
  const onChangeGrams = await editEggs();
  fireEvent(openField(), 'blur');
  // Pasting also blurs the field, which takes the amount: 2.5 pieces of 55 g are 137.5 g.
  await userEvent.paste(openField(), '2,5');

  expect(onChangeGrams.mock.calls).toEqual([[137.5]]);
  expect(screen.getByRole('slider')).toBeOnTheScreen();
});

test('the slider names an amount that lies beyond its end', async () => {
  await renderOnPhone(<AmountEditor nameEn="Feta" estimatedGrams={100} grams={2.5} onChangeGrams={jest.fn()} />);
  expect(screen.getByRole('slider', { value: { text: '2.5 g' } })).toBeOnTheScreen();
});
