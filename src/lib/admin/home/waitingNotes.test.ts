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
const CATALOG: CatalogHealth = {
  prices: { latestDay: '2025-03-14' },
  shelf: { active: 9, seenLatest: 9, newWeek: 0, gone: 0 },
  photos: { without: 0, waiting: 0 },
  labels: { matched: 0, none: 0, never: 9 },
  barcodes: { goneLinks: 0, queued: 0 },
};
const THREE_GONE = { ...CATALOG, barcodes: { goneLinks: 3, queued: 0 } };
const GONE = '3 barcode links point at products that left';

function notesOf(fields: Partial<ServiceSummary>) {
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
  ['gone links that are no problem', { freshness: THREE_GONE }, ['Nothing needs you.', GONE]],
  [
    'problems, in the order given',
    { freshness: { ...THREE_GONE, problems: ['links', 'unheard-of', 'import'] } },
    [GONE, 'Prices are 0 days behind'],
  ],
  ['missing prices', { freshness: { ...CATALOG, prices: {}, problems: ['import'] } }, ['No prices imported yet']],
])('the rows for %s', (_, fields, labels) => {
  expect(notesOf(fields).map(({ label }) => label)).toEqual(labels);
});

test('a failure comes with what the service said about it', () => {
  const night = { steps: { names: { error: 'Timed out' } } };
  expect(notesOf({ freshness: { ...CATALOG, night, problems: ['step:names', 'step:constructor'] } })).toEqual([
    { kind: 'failedStep', label: 'Last night’s step failed: English names', detail: 'Timed out' },
    { kind: 'failedStep', label: 'Last night’s step failed: constructor' },
  ]);
  expect(notesOf({ freshness: { error: 'No folder' } })).toEqual([
    { kind: 'failedStep', label: 'Could not read the shelf catalog', detail: 'No folder' },
  ]);
});
