/*
 * Checks that adding a photo goes back by one screen only, even if the user cancels while the copy
 * is still running.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { keepProgressPhoto } from '@/lib/body/keepProgressPhoto';
import { launchApp } from '@/shell/testing/app';
import { passTime } from '@/ui/testing/phone';

jest.mock('@/lib/body/keepProgressPhoto');
jest.mock('@/platform/photos/samplePicture', () => ({ loadSamplePicture: async () => 'file:///sample.png' }));

/**
 * Long enough for Cancel to be pressed before the copy is done.
 */
const COPY_MS = 2000;

test.each([
  ['waits', ['Use sample pose']],
  ['cancels meanwhile', ['Use sample pose', 'Cancel']],
])('somebody who adds a photo and %s goes back one screen', async (_, presses) => {
  jest.mocked(keepProgressPhoto).mockImplementation(() => new Promise((resolve) => setTimeout(resolve, COPY_MS)));
  await launchApp({ path: '/progress' });
  // Two screens are pushed so that going back twice would show: it would leave the comparison as
  // well.
  for (const path of ['/progress-compare', '/progress-photo'] as const) {
    act(() => router.push(path));
    await passTime(100);
  }

  for (const name of presses) {
    fireEvent.press(screen.getByRole('button', { name }));
    await passTime(100);
  }
  await passTime(COPY_MS);
  expect(screen.queryByText('Add Front photo')).toBeNull();
  // The comparison was opened without ids, so its notice of missing photos proves that it is the
  // screen in front.
  expect(screen.getByText('Photos missing')).toBeOnTheScreen();
});
