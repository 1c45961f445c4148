import { expect, test } from 'vitest';
import { DAY_MS } from '@/lib/time/instant';
import { aMeal, anItem } from '../../testing/meals';
import { gatherOutgoing } from './outgoing';

const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

test('only what changed after the cursor is sent, with its items, and without what holds on this device only', () => {
  const cursor = daysAgo(2);
  const changed = { updatedAt: daysAgo(1), status: 'analyzing', photoLocalUri: 'file:///own.jpg' } as const;
  const meals = [
    aMeal({ id: 'sent', updatedAt: cursor }),
    ...['filled', 'bare'].map((id) => aMeal({ id, ...changed })),
  ];
  const items = ['sent', 'filled'].map((mealId) => anItem({ id: mealId, mealId }));
  expect(gatherOutgoing({ meals, items }, cursor).batches).toMatchObject([
    {
      '2025-03': {
        meals: [
          { id: 'filled', status: 'logged', photoLocalUri: '' },
          { id: 'bare', status: 'needs_manual', photoLocalUri: '' },
        ],
        items: [{ id: 'filled' }],
      },
    },
  ]);
});

test('months go oldest first, six to a request', () => {
  const months = ['07', '03', '01', '06', '02', '05', '04'].map((month) => `2025-${month}`);
  const meals = months.map((month) => aMeal({ id: month, localDate: `${month}-01` }));
  const sorted = [...months].sort();
  const { batches } = gatherOutgoing({ meals, items: [] }, null);
  expect(batches.map(Object.keys)).toEqual([sorted.slice(0, 6), sorted.slice(6)]);
});

test.each([
  ['has reached the cloud', daysAgo(1), { sent: 0, purged: 1 }],
  ['is still unsent', daysAgo(100), { sent: 1, purged: 0 }],
  ['may be unsent', null, { sent: 1, purged: 0 }],
])('an old deletion that %s', (_state, cursor, expected) => {
  const meals = [aMeal({ deletedAt: daysAgo(91), updatedAt: daysAgo(91) })];
  const { batches, tombstones } = gatherOutgoing({ meals, items: [] }, cursor);
  expect({ sent: batches[0]?.['2025-03']?.meals.length, purged: tombstones.length }).toEqual(expected);
});
