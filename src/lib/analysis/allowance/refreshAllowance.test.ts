/*
 * Checks which replies may change the stored allowance: only a successful one that is JSON does,
 * even if it reports nothing.
 */
import { expect, test } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { useReadings } from './readings';
import { refreshReadingAllowance } from './refreshAllowance';

const resetsAt = '2025-03-15T00:00:00.000Z';

test.each([
  ['a report replaces the last one', Response.json({ readings: { left: 4, resetsAt } }), 4],
  ['a reply without one clears it', Response.json({}), null],
  ['a failure leaves it', refusal(500, { readings: { left: 4, resetsAt } }), 9],
  ['a page instead of JSON leaves it', new Response('<html>'), 9],
  ['no network leaves it', new Error('Failed to fetch'), 9],
])('%s', async (_, reply, left) => {
  // Starting from 9 tells an untouched store from a replaced one. The 500 reply carries a 4 that
  // must be ignored because of its status.
  useReadings.getState().setAllowance({ left: 9, resetsAt });
  scriptService(reply);
  await refreshReadingAllowance();
  expect(useReadings.getState().left).toBe(left);
});
