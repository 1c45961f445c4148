import { beforeEach, expect, test } from 'vitest';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS } from '@/state/stored/settingsState';
import { applyCloudSettings, isApplyingCloudSettings, joinCloudSettings, settingsSlice } from './settings';
import { SYNCED_SETTINGS } from './wire';

const EARLY = '2025-03-14T12:00:00.000Z';
const LATE = '2025-03-14T13:00:00.000Z';

const basket = (id: string) => ({ id, name: id, lines: [] });
const basketIds = () => useSettings.getState().baskets.map(({ id }) => id);

beforeEach(() => useSettings.setState(DEFAULT_SETTINGS));

test('nothing but the synced settings leaves the device', () => {
  expect(Object.keys(settingsSlice())).toEqual(SYNCED_SETTINGS);
});

test.each([
  [EARLY, LATE, 60],
  [null, EARLY, 60],
  [EARLY, EARLY, 70],
  [LATE, EARLY, 70],
  [null, 'some time', 70],
])('with the stamp %s here and %s in the cloud, the goal is %d', (here, there, goalWeightKg) => {
  useSettings.setState({ goalWeightKg: 70, settingsUpdatedAt: here });
  applyCloudSettings({ settings: { goalWeightKg: 60 }, settingsUpdatedAt: there });
  expect(useSettings.getState()).toMatchObject({ goalWeightKg, settingsUpdatedAt: goalWeightKg === 60 ? there : here });
});

test('only the synced keys are taken, and only values that can be read', () => {
  useSettings.setState({ heightCm: 170, celebratedGoal: 'ours' });
  const before = useSettings.getState();
  const foreign = { tabBar: [], celebratedGoal: 'theirs', forceNextAnalysisFail: true, setSettings: null, extra: 1 };
  const settings = { ...foreign, sex: 'female', heightCm: 'tall', uiLocale: 'xx', scoreCare: ['unknown'] };
  applyCloudSettings({ settings, settingsUpdatedAt: LATE });
  expect(useSettings.getState()).toEqual({ ...before, sex: 'female', settingsUpdatedAt: LATE });
});

test.each([
  [EARLY, [basket('theirs')], ['theirs']],
  [null, [basket('theirs')], ['theirs', 'ours']],
  [EARLY, undefined, ['ours']],
])('with the stamp %s here and the baskets %j in the cloud, %j stay', (settingsUpdatedAt, baskets, kept) => {
  useSettings.setState({ baskets: [basket('ours')], settingsUpdatedAt });
  applyCloudSettings({ settings: { baskets }, settingsUpdatedAt: LATE });
  expect(basketIds()).toEqual(kept);
});

test('a watcher can tell what came from the cloud from what has to be pushed', () => {
  const seen: boolean[] = [];
  const stop = useSettings.subscribe(() => seen.push(isApplyingCloudSettings()));
  applyCloudSettings({ settings: {}, settingsUpdatedAt: EARLY });
  joinCloudSettings({ settings: null });
  stop();
  expect(seen).toEqual([true, false]);
});

test('a first meeting keeps what was changed here, and takes the rest from the cloud', () => {
  useSettings.setState({ heightCm: 171, baskets: [basket('ours')], settingsUpdatedAt: LATE });
  const settings = { heightCm: 170, goalWeightKg: 60, baskets: [basket('theirs')] };
  joinCloudSettings({ settings, settingsUpdatedAt: EARLY });
  expect(useSettings.getState()).toMatchObject({ heightCm: 171, goalWeightKg: 60 });
  expect(basketIds()).toEqual(['theirs', 'ours']);
});
