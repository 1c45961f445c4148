/*
 * Runs the plan hook against the real settings and health stores, to check what it writes back as
 * well as what it returns. The stores are shared between tests, so each test starts from a reset.
 */
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { renderHook } from '@/lib/diary/testing/renderHook';
import { localDateDaysAgo, localDateOf } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { useHealth } from './health/useHealth';
import { usePlan } from './usePlan';

/**
 * Read at each call, because a state object that was kept would not show later updates.
 */
const settings = () => useSettings.getState();

beforeEach(async () => {
  // Resetting before the stores have loaded could let the stored state arrive afterwards.
  await Promise.all([useSettings.loaded, useHealth.loaded]);
  settings().forgetPerson();
  useHealth.getState().clear();
});

test('the start is recorded once, at the first weigh-in, however many screens show the plan', async () => {
  useSettings.setState({ goalWeightKg: 80 });
  await renderHook(() => [usePlan(), usePlan()], null);
  expect(settings().settingsUpdatedAt).toBeNull();

  const changed = vi.fn();
  const unsubscribe = useSettings.subscribe(changed);
  act(() => useSettings.setState({ currentWeightKg: 90 }));
  act(() => useSettings.setState({ currentWeightKg: 88 }));
  unsubscribe();
  expect(settings()).toMatchObject({ goalStartDate: localDateOf(), goalStartWeightKg: 90 });
  // Two changes come from the test and one from recording the start. The second hook finds the
  // start already stored and writes nothing.
  expect(changed).toHaveBeenCalledTimes(3);
});

test('a goal that is cleared as implausible leaves no start behind', async () => {
  // 25 kg is under the limit of 30. The clearing effect is declared before the recording one and
  // runs first, so the latter finds no goal.
  useSettings.setState({ goalWeightKg: 25, currentWeightKg: 90 });
  await renderHook(usePlan, null);
  expect(settings()).toMatchObject({ goalWeightKg: null, goalStartDate: null, goalStartWeightKg: null });
});

test('weigh-ins come from the health store too, and what the user entered wins its day', async () => {
  const lastWeek = { date: localDateDaysAgo(7), value: 91 };
  const weightKg = [lastWeek, { date: localDateOf(), value: 89 }];
  useHealth.setState(({ series }) => ({ series: { ...series, weightKg } }));
  useSettings.setState({ goalWeightKg: 80, goalBodyFatPct: 20, currentWeightKg: 90 });

  const { results } = await renderHook(usePlan, null);
  // Today's 90 replaces the 89 from the health store, so 91 − 90 leaves 1 kg done.
  expect(results.at(-1)).toMatchObject({
    weighIns: [lastWeek, { date: localDateOf(), value: 90 }],
    progress: { startKg: 91, doneKg: 1 },
    fat: { goalPct: 20, progress: null },
  });
});
