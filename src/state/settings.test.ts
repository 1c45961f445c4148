/*
 * Tests the settings store together with the parser of its stored form. Before each test the
 * shared store is filled with IN_USE, whose stamp is EARLIER, and the clock is set to NOW, so the
 * stamp left by an action tells whether it counts as a change to sync. The rest covers stored data
 * that is old or damaged, the two ways to clear settings, and the scoring that follows them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { scoreCare } from '@/lib/catalog/quality/care';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { useSettings } from './settings';
import { FAMILY_OF_FOUR } from './stored/household';
import { DEFAULT_SETTINGS, parseSettings, type SettingsState } from './stored/settingsState';

const EARLIER = '2025-01-01T00:00:00.000Z';
const NOW = '2025-06-01T09:00:00.000Z';
const PHOTO = { uri: 'file:a.jpg', pose: 'front', capturedAt: EARLIER, weightKg: 80, bodyFatPct: null } as const;

/**
 * The fields that must survive both a reset and a change of person.
 */
const DEVICE = {
  uiLocale: 'el',
  themePref: 'dark',
  tabBar: ['settings', 'index'],
  celebratedGoal: '70|2025-01-01',
} as const;
const IN_USE: SettingsState = {
  ...DEFAULT_SETTINGS,
  ...DEVICE,
  sex: 'female',
  goalWeightKg: 70,
  goalTargetDate: '2025-12-01',
  settingsUpdatedAt: EARLIER,
  snapshots: [{ id: 's', asOf: EARLIER, weightKg: 80, bodyFatPct: null, heightCm: 170, source: 'manual' }],
  progressPhotos: [{ id: 'p', ...PHOTO }],
  chains: ['lidl'],
  household: FAMILY_OF_FOUR,
  baskets: [{ id: 'b', name: 'Week', lines: [{ id: 'milk', qty: 2 }] }],
  scoreCare: ['sugar'],
  avoid: ['meat'],
};

const settings = useSettings.getState;

beforeEach(async () => {
  // A load that ended later could lay stored fields over the ones set here.
  await useSettings.loaded;
  // setState stamps nothing, so EARLIER stays until an action replaces it.
  useSettings.setState(IN_USE);
  vi.setSystemTime(NOW);
});
afterEach(() => void vi.useRealTimers());

test('everything that is saved is read back', () => {
  const { state } = JSON.parse(storedValues.get('velmaris.settings') ?? '');
  expect(state).toEqual(IN_USE);
  expect(parseSettings(state)).toEqual(IN_USE);
});

test('settings that were stored under one stamp give it to all but the defaults, and count as unsent', () => {
  // A null household equals the default, so it gets no stamp; a basket is stamped as an entry of
  // its own, by its id.
  const stored = { sex: 'male', household: null, baskets: IN_USE.baskets, settingsUpdatedAt: EARLIER };
  expect(parseSettings(stored)).toMatchObject({
    settingStamps: { sex: Date.parse(EARLIER), 'baskets/b': Date.parse(EARLIER) },
    unsentSettings: ['sex', 'baskets/b'],
  });
});

test('a damaged field or list item costs only itself', () => {
  const parsed = parseSettings({
    heightCm: 'tall',
    birthYear: 1990,
    uiLocale: 'gr',
    themePref: 'Dark',
    celebratedGoal: 70,
    snapshots: [null, ...IN_USE.snapshots],
    chains: ['lidl', '', 'ab', 'lidl', 4],
  });
  // From chains, the empty text, the 4 and the second 'lidl' go, and the order of the rest stays.
  expect({ ...DEFAULT_SETTINGS, ...parsed }).toEqual({
    ...DEFAULT_SETTINGS,
    birthYear: 1990,
    snapshots: IN_USE.snapshots,
    chains: ['lidl', 'ab'],
  });
});

// Only setSettings writes the time; the bar and the photos are set directly.
test.each<[string, string, () => void]>([
  ['a change', NOW, () => settings().setSettings({ units: 'imperial' })],
  ['a new bar', EARLIER, () => settings().setTabBar(['index', 'settings'])],
  ['a new photo', EARLIER, () => settings().addProgressPhoto(PHOTO)],
  ['a removed photo', EARLIER, () => settings().removeProgressPhoto('p')],
])('after %s the stamp is %s', (_, stamp, change) => {
  change();
  expect(settings().settingsUpdatedAt).toBe(stamp);
});

test.each([
  ['resetToDefaults', NOW, expect.arrayContaining(['sex', 'snapshots/s', 'baskets/b'])],
  ['forgetPerson', null, []],
] as const)('%s keeps only what belongs to the device', (action, settingsUpdatedAt, unsentSettings) => {
  settings()[action]();
  expect(settings()).toMatchObject({ ...DEFAULT_SETTINGS, ...DEVICE, settingsUpdatedAt, unsentSettings });
});

test('scores follow what the user cares about', () => {
  settings().setSettings({ scoreCare: ['protein'] });
  // The listener on the store passes the new set on within setSettings, so there is nothing to
  // await.
  expect([...scoreCare()]).toEqual(['protein']);
});
