/*
 * Checks which rows the operators get, in what order and in which words. Each case starts from a
 * summary in which nothing waits and overrides the fields it is about. Labels are compared as
 * whole lists, so a row too many fails as well.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { waitingNotes } from './waitingNotes';
import type { CatalogHealth, ServiceSummary } from './wire';

const NOBODY = { people: 0, newPeople: 0, meals: 0, returned: 0 };
const QUIET: ServiceSummary = {
  totals: NOBODY,
  before: NOBODY,
  cost: { period: 0, before: 0 },
  waiting: { proposals: 0, auto: 0, failuresToday: 0 },
  days: [],
};
/**
 * Nine foods lack their label and there are no photos, yet the sample is expected to give no row,
 * because neither figure asks for one.
 */
const SAMPLE: CatalogHealth = { imported: null, photos: null, labels: { real: 0, lacking: 9 }, goneLinks: 0 };
const LATE = {
  latestDay: '2025-03-14',
  behindDays: 4,
  isLate: true,
  shelf: { active: 9, seenLatest: 9, newWeek: 0, gone: 0 },
};

function notesOf(fields: Partial<ServiceSummary>) {
  // The spread replaces whole fields, so a case that sets `waiting` has to give all three of its
  // counts.
  return waitingNotes({ ...QUIET, ...fields }, { t: EN, count: (value = 0) => value.toLocaleString('en-US') });
}

test.each<[string, Partial<ServiceSummary>, string[]]>([
  ['limits that are not reached', { limits: { readingsReached: 0, signupsPaused: false } }, ['Nothing needs you.']],
  [
    'work for the operators',
    { waiting: { proposals: 2, auto: 5, failuresToday: 1234 } },
    ['2 proposals waiting for you', '5 applied automatically, not looked at yet', '1,234 AI failures today'],
  ],
  [
    'limits that are reached',
    { limits: { readingsReached: 4, signupsPaused: true } },
    [`People who used up today’s AI readings: 4 · ${EN.admLimitSignups}`],
  ],
  ['the sample catalog', { freshness: SAMPLE }, ['Nothing needs you.']],
  [
    'a catalog that is late and has lost products',
    { freshness: { ...SAMPLE, imported: LATE, goneLinks: 3 } },
    ['Prices are 4 days behind', '3 barcode links point at products that left'],
  ],
])('the rows for %s', (_, fields, labels) => {
  expect(notesOf(fields).map(({ label }) => label)).toEqual(labels);
});

test('a failure comes with what the service said about it', () => {
  // The error stands in for the catalog's figures, and because it is a row, the one that says
  // nothing is needed stays out.
  expect(notesOf({ freshness: { error: 'No folder' } })).toEqual([
    { kind: 'unreadable', label: 'Could not read the shelf catalog', detail: 'No folder' },
  ]);
});
