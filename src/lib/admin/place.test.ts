/*
 * Follows an admin through the console by chaining the pure functions that turn one `Place` into
 * the next. The counters matter as much as the sections, since a new one makes a tab open afresh.
 */
import { expect, test } from 'vitest';
import { FIRST_PLACE, toPerson, toSection, toWaiting } from './place';

test('the filter to failed readings lasts only until another section is chosen', () => {
  const failed = toWaiting(FIRST_PLACE, 'failures');
  expect(toSection(failed, 'analyses').analysesStart).toEqual({ outcome: 'failed', counter: 1 });
  // Going home resets the filter and raises the counter from 1 to 2; opening the analyses after
  // that changes neither.
  expect(toSection(toSection(failed, 'home'), 'analyses').analysesStart).toEqual({ outcome: 'all', counter: 2 });
});

test('the review tab keeps opening on the list that was last asked for', () => {
  const back = toSection(toSection(toWaiting(FIRST_PLACE, 'auto'), 'home'), 'review');
  expect(back.reviewStart.list).toBe('auto');
  expect(toWaiting(back, 'proposals').reviewStart).toEqual({ list: 'pending', counter: 2 });
});

test('an open person stays open until another section is chosen', () => {
  const open = toPerson(FIRST_PLACE, 'eleni');
  expect([toSection(open, 'people').personId, toSection(open, 'home').personId]).toEqual(['eleni', null]);
});
