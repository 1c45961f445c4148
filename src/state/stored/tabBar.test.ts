/*
 * Pins down the rules of the tab bar: what a stored bar loads as, which tabs can be hidden, where
 * a hidden one comes back, and how far a move can go. The expected bars hold only while the ideas
 * feature is off.
 */
import { expect, test } from 'vitest';
import { BAR_TABS, moveTab, parseTabBar, toggleTab } from './tabBar';

test.each([
  [undefined, BAR_TABS],
  [[], ['index', 'settings']],
  [
    ['log', 'ideas', 'settings', 'log', 'x'],
    ['log', 'settings', 'index'],
  ],
])('the stored bar %j loads as %j', (stored, bar) => {
  // The repeated "log" and the unknown "x" go, and a missing kept tab is added at the end.
  expect(parseTabBar(stored)).toEqual(bar);
});

test('a tab can be hidden unless it is kept', () => {
  expect(toggleTab(BAR_TABS, 'log')).toEqual(['index', 'progress', 'shop', 'settings']);
  expect(toggleTab(BAR_TABS, 'settings')).toEqual(BAR_TABS);
});

test('a hidden tab returns before the first tab that usually follows it', () => {
  // Shop is the first shown tab that usually comes after progress, so progress lands before it,
  // although log now stands further right.
  expect(toggleTab(['index', 'shop', 'log', 'settings'], 'progress')).toEqual([
    'index',
    'progress',
    'shop',
    'log',
    'settings',
  ]);
});

test('a tab swaps with its neighbour and stops at the ends', () => {
  expect(moveTab(['index', 'log', 'settings'], 'log', 1)).toEqual(['index', 'settings', 'log']);
  expect(moveTab(BAR_TABS, 'index', -1)).toEqual(BAR_TABS);
  expect(moveTab(BAR_TABS, 'settings', 1)).toEqual(BAR_TABS);
  // A tab that is not in the bar has index -1, and one step on is 0, a real place; without the
  // check on `from`, this would overwrite the first tab.
  expect(moveTab(BAR_TABS, 'ideas', 1)).toEqual(BAR_TABS);
});
