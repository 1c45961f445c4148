/*
 * Runs the capture route inside the launched app against a fake phone camera, with the logging of
 * meals mocked. The tests cover a failed and a repeated shot, declined and blocked permission, and
 * used-up readings. The fake camera and the stores are shared between tests, so the permission and
 * the allowance are reset before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { EN } from '@/i18n/strings';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { logPhotoAsMeal } from '@/lib/diary/actions/logCapture';
import { ASKABLE, BLOCKED, phoneCamera, resetPhoneCamera } from '@/platform/testing/expoCamera';
import { launchApp } from '@/shell/testing/app';
import { useCapture } from '@/state/capture';
import { passTime } from '@/ui/testing/phone';

jest.mock('@/lib/diary/actions/logCapture');

const button = (name: string) => screen.getByRole('button', { name });
const launch = () => launchApp({ path: '/capture', routes: { 'meal/[id]': () => null } });

async function press(name: string): Promise<void> {
  fireEvent.press(button(name));
  await passTime(0);
}

beforeEach(() => {
  resetPhoneCamera();
  useReadings.setState(useReadings.getInitialState());
});

test('a failed shot says why, and the next one is logged and brings the diary back to today', async () => {
  const { currentPath } = await launch();
  // The shutter works only once the camera is live, so the fake view has to report that it is
  // ready.
  act(() => phoneCamera.view?.onCameraReady?.());
  // Rejects a single time, so the second press of the shutter gets a picture from the same camera.
  jest.spyOn(phoneCamera, 'takePicture').mockRejectedValueOnce(new Error('Camera is busy'));
  await press('Shutter');
  expect(screen.getByText(EN.cameraOpenFail)).toBeOnTheScreen();

  // Sets a turned day first; otherwise the null expected at the end would prove nothing about the
  // reset.
  act(() => useCapture.getState().turnToday('2026-01-05'));
  jest.mocked(logPhotoAsMeal).mockResolvedValue({ mealId: 'lunch' });
  await press('Shutter');
  expect(logPhotoAsMeal).toHaveBeenCalledWith(expect.objectContaining({ uri: 'file:///cache/shot.jpg', width: 1600 }));
  expect(currentPath()).toBe('/meal/lunch');
  expect(useCapture.getState().turned).toBeNull();
});

test('a user who declines is not asked again, and keeps the library', async () => {
  // The answer leaves the permission as it was, which plays a user who declines the question.
  Object.assign(phoneCamera, { permission: ASKABLE, answer: ASKABLE });
  await launch();
  // One question was asked, and no camera view was mounted after it.
  expect(phoneCamera).toMatchObject({ timesAsked: 1, view: null });
  expect(button('Shutter')).toBeDisabled();
  expect(button('Library')).toBeEnabled();
});

test('a camera that is refused for good leads to the system’s settings', async () => {
  phoneCamera.permission = BLOCKED;
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await launch();
  await press('Open Settings');
  expect(openSettings).toHaveBeenCalled();
  // A blocked permission must lead to the settings button without a question being put first.
  expect(phoneCamera.timesAsked).toBe(0);
});

test('with the readings used up, the camera is not asked for', async () => {
  phoneCamera.permission = ASKABLE;
  // The date lies far ahead so that the allowance still counts as used up whenever the test runs.
  useReadings.setState({ left: 0, usedUpUntil: '2999-01-01T00:00:00.000Z' });
  await launch();
  expect(screen.getByText('Today’s AI readings are used up')).toBeOnTheScreen();
  expect(phoneCamera.timesAsked).toBe(0);
});
