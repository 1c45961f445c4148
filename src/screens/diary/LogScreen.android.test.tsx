/*
 * Drives the Log page inside the launched app, with the clock under test control: press a control,
 * let time pass, check what is drawn. The cases cover the date behind a change of period, a slow
 * read, and when the diary may be called empty.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { getRepository } from '@/lib/diary/store/openRepository';
import type { Meal } from '@/lib/meal/records';
import { launchApp } from '@/shell/testing/app';
import { useAccount } from '@/state/account';
import { passTime } from '@/ui/testing/phone';

jest.mock('@/lib/diary/actions/analysisQueue', () => ({ watchAnalysisQueue: () => () => {} }));

test.each([
  ['turning back and forth', ['Previous period', 'Next period']],
  ['looking at its year from another month', ['Previous period', 'Year']],
  ['opening its month from the year', ['Year', 'March 2026: No meals']],
])('%s returns to today', async (_way, steps) => {
  await launchApp();
  // February has no 31st, so a month back and forth cannot be relied on to end on the same date.
  // The week of 31 March opens because a period that holds today resets the page to today.
  jest.setSystemTime(new Date('2026-03-31T10:00'));
  act(() => router.navigate('/log'));
  await passTime(1000);
  for (const step of [...steps, 'Week']) {
    fireEvent.press(screen.queryByRole('radio', { name: step }) ?? screen.getByLabelText(step));
    await passTime(1000);
  }
  expect(screen.getByTestId('week-day-2026-03-31')).toBeOnTheScreen();
});

test('a period stays whole until the meals of the next have been read', async () => {
  await launchApp({ path: '/log' });
  await passTime(1000);
  const slowRead = new Promise<Meal[]>((resolve) => setTimeout(resolve, 5000, []));
  // Just the next read is slow, at 5000 ms: after 1000 the page must still speak of the month,
  // after 6000 of the year.
  jest.spyOn(getRepository(), 'listMealsInRange').mockReturnValueOnce(slowRead);
  fireEvent.press(screen.getByRole('radio', { name: 'Year' }));
  await passTime(1000);
  expect(screen.getByText(/^No meals this Month/)).toBeOnTheScreen();

  await passTime(5000);
  expect(screen.getByText(/^No meals this Year/)).toBeOnTheScreen();
});

test('a diary that is still arriving is not said to be empty', async () => {
  await launchApp({ path: '/log' });
  await passTime(1000);
  expect(screen.getByText(/^No meals/)).toBeOnTheScreen();
  act(() => useAccount.getState().setAccount({ firstPull: 'due' }));
  expect(screen.queryByText(/^No meals/)).toBeNull();
});
