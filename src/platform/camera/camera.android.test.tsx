/*
 * Swaps the barcode camera for the photo camera and checks that the two native views don't meet:
 * none is there right after the commit, and the new one appears once the timers have run.
 */
import { act, render, screen } from '@testing-library/react-native';
import { phoneCamera } from '../testing/expoCamera';
import { BarcodeCamera } from './BarcodeCamera';
import { PhotoCamera } from './PhotoCamera';

jest.useFakeTimers();

const CAMERA = { attempt: 0, torch: false, onStatus: () => {} };

test('a camera comes only after the commit in which the one before it went', () => {
  render(<BarcodeCamera {...CAMERA} paused={false} onRead={() => {}} />);
  act(() => jest.advanceTimersByTime(20));

  screen.rerender(<PhotoCamera {...CAMERA} ref={null} />);
  expect(phoneCamera.view).toBeNull();
  act(() => jest.advanceTimersByTime(20));
  expect(phoneCamera.view).not.toBeNull();
});
