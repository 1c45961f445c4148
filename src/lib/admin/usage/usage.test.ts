/*
 * Checks how screen views are grouped into areas and how raw event data is worded, above all for
 * names that no table knows.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { areaOf, byArea } from './areas';
import { eventLabel, platformLabel, propsLine, screenLabel } from './labels';

test('a path belongs to an area only as its exact pattern', () => {
  const paths = ['/meal/[id]', '/shop/basket', '/meal/12', '/pack', 'constructor'];
  expect(paths.map(areaOf)).toEqual(['diary', 'prices', 'other', 'other', 'other']);
});

// The diary's views add up, 10 + 40 = 50, but its people are the larger of 5 and 3, as the same
// person may be in both. Settings and prices tie at 20, and prices wins by the fixed order
// although settings came first.
test('screens add up by area, the most viewed first and equals in the fixed order', () => {
  const areas = byArea([
    { path: '/settings', n: 20, people: 1, guests: false },
    { path: '/log', n: 10, people: 5, guests: true },
    { path: '/shop', n: 20, people: 2, guests: false },
    { path: '/', n: 40, people: 3, guests: false },
  ]);
  expect(areas.map(({ area }) => area)).toEqual(['diary', 'prices', 'settings']);
  expect(areas[0]).toMatchObject({ n: 50, people: 5, guests: true, screens: [{ path: '/' }, { path: '/log' }] });
});

test('an event’s properties read as one line, without ids and empty values', () => {
  const props = { mealId: 'm1', query: 'feta', results: 0, ok: false, kind: 'photo', note: '', dish: null };
  expect(propsLine(props, EN)).toBe('search “feta” · results 0 · worked no · kind Meal photo');
});

// A plain lookup of these names would find members of Object.prototype instead of nothing.
test('a name that every object inherits finds no label', () => {
  expect(eventLabel('constructor', EN)).toBe('Other event');
  expect([screenLabel('__proto__', EN), platformLabel('valueOf', EN)]).toEqual(['__proto__', 'valueOf']);
  expect(propsLine({ constructor: 1, kind: 'toString' }, EN)).toBe('constructor 1 · kind toString');
});
