/*
 * Checks the sentence that says when readings return, on either side of midnight.
 */
import { expect, test } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { readingsBackText } from './readingsBackText';

// Built from local date parts, so the expected hours hold in whatever time zone the test runs.
test.each([
  [new Date(2025, 2, 3, 23, 5).toISOString(), 'They come back today at 23:05.'],
  [new Date(2025, 2, 4, 0, 0).toISOString(), 'They come back tomorrow at 00:00.'],
  ['soon', ''],
])('readings that come back at %s say "%s"', (at, text) => {
  expect(readingsBackText(stringsFor('en'), at, new Date(2025, 2, 3, 12))).toBe(text);
});
