/*
 * Renders the pill and checks its spoken label, which press handler wins, and what the dialog
 * remembers between openings. The last test depends on the dialog staying mounted while hidden,
 * because the fold is state inside it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { Scored } from '@/lib/catalog/quality/records';
import { passTime, renderOnPhone } from '../../testing/phone';
import { QualityPill } from './QualityPill';

jest.useFakeTimers();

/**
 * The band matters here: "ok" is the one band that `bandName` words differently for a day.
 */
const QUALITY: Scored = { score: 52, band: 'ok', reasons: ['highSodium'] };

test('an estimate is marked, and a day is never "sometimes"', async () => {
  await renderOnPhone(<QualityPill quality={QUALITY} estimate withLabel day />);
  expect(screen.getByLabelText('Quality score 52, estimated from its kind of product')).toHaveTextContent('≈ 52SO-SO');
});

test("the caller's press goes before the pill's own dialog", async () => {
  const onPress = jest.fn();
  await renderOnPhone(<QualityPill quality={QUALITY} name="Feta" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The heading would show this name if the dialog had opened, so its absence proves that
  // `onPress` replaced the pill's own action.
  expect(screen.queryByText('Feta')).toBeNull();
});

test('the explanation stays unfolded after Close, and folds when the dialog is dismissed', async () => {
  // Without an element to press, as on the first call, this only opens the dialog.
  async function reopenAfter(closing: ReturnType<typeof screen.getByTestId> | undefined) {
    if (closing) fireEvent.press(closing);
    await passTime(1000);
    fireEvent.press(screen.getByTestId('pill'));
    await passTime(1000);
  }
  await renderOnPhone(<QualityPill quality={QUALITY} name="Feta" testID="pill" />);
  await reopenAfter(undefined);
  expect(screen.getByText('Salty.')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('quality-how'));

  await reopenAfter(screen.getByTestId('quality-close'));
  expect(screen.getByText(/^Every food starts at 50/)).toBeOnTheScreen();

  // More than one element can carry this label; the last is taken, and pressing it has to go
  // through the dialog's `dismiss` for the text to fold.
  const backdrop = screen.getAllByLabelText('Close').at(-1);
  await reopenAfter(backdrop);
  expect(screen.queryByText(/^Every food starts at 50/)).toBeNull();
});
