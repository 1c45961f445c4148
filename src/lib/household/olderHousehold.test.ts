/*
 * Runs the move of the older household against fake storage, with the settings in three starting
 * states.
 */
import { expect, test } from 'vitest';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { useSettings } from '@/state/settings';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import { adoptOlderHousehold } from './olderHousehold';

const KEY = 'velmaris.household';
const COUPLE = { ...FAMILY_OF_FOUR, children: 0 };
const STORED = JSON.stringify({ state: { household: COUPLE } });

test.each([
  { name: 'is taken when none is chosen', text: STORED, chosen: null, expected: COUPLE },
  { name: 'yields to a chosen one', text: STORED, chosen: FAMILY_OF_FOUR, expected: FAMILY_OF_FOUR },
  { name: 'is ignored when it is damaged', text: '{"state":', chosen: null, expected: null },
])('the older household $name, and its key goes', async ({ text, chosen, expected }) => {
  // Waits first, since a load that ended later could replace the household set next.
  await useSettings.loaded;
  useSettings.setState({ household: chosen });
  storedValues.set(KEY, text);

  await adoptOlderHousehold();
  expect(useSettings.getState().household).toEqual(expected);
  // The key goes in all three cases, even when its text was damaged or not used.
  expect(storedValues.has(KEY)).toBe(false);
});
