/*
 * Checks how settings are merged with the cloud's, entry by entry, by their stamps. Most tests
 * prepare the device, let a cloud copy arrive through the real merge, and then look at the values
 * and at what is noted as unsent. A list such as the baskets is stamped per member, so members of
 * both sides can live together.
 */
import { beforeEach, expect, test } from 'vitest';
import { stampedAlike, type WireSettings } from '@/lib/cloud/syncedSettings';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS } from '@/state/stored/settingsState';
import { mergeCloudSettings, outgoingSettings } from './settings';

const settings = useSettings.getState;
const basket = (id: string) => ({ id, name: id, lines: [] });
/**
 * All that arrives in one call bears the same stamp, 2 unless the test says otherwise.
 */
const receive = (held: WireSettings, stamp = 2) =>
  mergeCloudSettings({ settings: held, settingStamps: stampedAlike(held, stamp) });

beforeEach(() => useSettings.setState(DEFAULT_SETTINGS));

test('nothing leaves the device but the synced entries that were changed on it', () => {
  receive({ heightCm: 170, baskets: [basket('kept'), basket('gone')] });
  // The height is set to the value it already has and celebratedGoal isn't synced, so neither may
  // be sent.
  settings().setSettings({
    heightCm: 170,
    sex: 'male',
    celebratedGoal: 'ours',
    baskets: [basket('kept'), basket('new')],
  });

  const sent = outgoingSettings(settings().unsentSettings);
  expect(sent.settings).toEqual({ sex: 'male', baskets: [basket('new')], snapshots: [] });
  // A removed basket travels as a stamp without a value, which is how its deletion is told.
  expect(Object.keys(sent.settingStamps).sort()).toEqual(['baskets/gone', 'baskets/new', 'sex']);
});

// On equal stamps the cloud's value wins and nothing is left to send; only a later stamp here
// keeps the 70 and marks it unsent.
test.each([
  [1, 60, []],
  [2, 60, []],
  [3, 70, ['goalWeightKg']],
])('with the stamp %d here and 2 in the cloud, the goal is %d', (here, goalWeightKg, unsentSettings) => {
  useSettings.setState({ goalWeightKg: 70, settingStamps: { goalWeightKg: here } });
  receive({ goalWeightKg: 60 });
  expect(settings()).toMatchObject({ goalWeightKg, unsentSettings });
});

test('only the synced keys are taken, and only values that can be read', () => {
  useSettings.setState({ heightCm: 170, celebratedGoal: 'ours' });
  const before = settings();
  const foreign = { tabBar: [], celebratedGoal: 'theirs', forceNextAnalysisFail: true, setSettings: null, extra: 1 };
  receive({ ...foreign, sex: 'female', heightCm: 'tall', uiLocale: 'xx', scoreCare: ['unknown'] });
  // The unreadable height leaves the 170 in place. The stamps may differ, since the accepted sex
  // brings one.
  expect(settings()).toEqual({ ...before, sex: 'female', settingStamps: expect.anything() });
  // The very same array must remain, not an equal copy.
  expect(settings().baskets).toBe(before.baskets);
});

test("what a visitor set joins the account's settings, and replaces none", () => {
  // Set directly in the store, these values get no stamp, so they count as 0 and lose to the
  // cloud's 2. The chains are one entry and are replaced whole; the basket has an id of its own,
  // so it stays and becomes unsent.
  useSettings.setState({ chains: ['lidl'], baskets: [basket('ours')] });
  receive({ chains: ['ab'], baskets: [basket('theirs')] });
  expect(settings()).toMatchObject({
    chains: ['ab'],
    baskets: [{ id: 'theirs' }, { id: 'ours' }],
    unsentSettings: ['baskets/ours'],
  });
});
