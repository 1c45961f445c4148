/*
 * Checks what a meal can be read from again, when it may be, and which status goes to the cloud.
 */
import { expect, test } from 'vitest';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { analysisSourceKind, canRetryAnalysis, statusForCloud } from './status';

// A photo goes before notes, and a blank path is no photo. Notes count by their trimmed length: "
// ab " is too short, "tea" is enough. Items or a running reading rule out a retry.
test.each<[Partial<Meal>, string | null, boolean]>([
  [{ status: 'queued', photoLocalUri: 'file:///a.jpg', notes: 'toast' }, 'photo', true],
  [{ status: 'failed', photoRemotePath: 'meal-1' }, 'photo', true],
  [{ status: 'needs_manual', photoLocalUri: '  ', notes: 'tea' }, 'description', true],
  [{ status: 'needs_manual', notes: ' ab ' }, null, false],
  [{ status: 'needs_manual', notes: 'tea', items: [anItem()] }, 'description', false],
  [{ status: 'analyzing', notes: 'tea' }, 'description', false],
])('case %#: the source of a meal, and whether it can be read again', (fields, source, canRetry) => {
  expect([analysisSourceKind(aMeal(fields)), canRetryAnalysis(aMeal(fields))]).toEqual([source, canRetry]);
});

test.each([
  ['analyzing', true, 'logged'],
  ['analyzing', false, 'needs_manual'],
  ['queued', true, 'queued'],
] as const)('a meal in %s (with items: %s) goes to the cloud as %s', (status, hasItems, sent) => {
  expect(statusForCloud({ status }, hasItems)).toBe(sent);
});
