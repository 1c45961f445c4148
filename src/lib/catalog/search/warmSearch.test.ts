/*
 * Checks how long the warm-up works before it pauses, and when two records share their search
 * forms. Reading a slow food for the first time moves the fake clock by 4 ms, so the count of
 * foods read tells how long a slice ran.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Food } from '../food';
import { aFood } from '../testing/foods';
import { foldedOf } from './foodForms';
import { searchReady, warmSearch } from './warmSearch';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** Foods that each take 4 ms when they are first read. */
function slowFoods(count: number): { foods: Food[]; read: Set<number> } {
  const read = new Set<number>();
  const foods = Array.from({ length: count }, (_, index) => ({
    ...aFood(),
    get nameEn() {
      if (!read.has(index)) vi.setSystemTime(Date.now() + 4);
      read.add(index);
      return `Food ${index}`;
    },
  }));
  return { foods, read };
}

async function nextSlice(): Promise<void> {
  vi.runOnlyPendingTimers();
  await Promise.resolve();
}

test('the warm-up pauses after 8 ms, and after 48 ms once a screen waits for it', async () => {
  const { foods, read } = slowFoods(30);

  const done = warmSearch(foods);
  expect(read.size).toBe(2);
  // The running warm-up is found by the identity of the list, so a copy has none to wait for and
  // hurries nothing.
  expect(searchReady([...foods])).toBeNull();
  await nextSlice();
  expect(read.size).toBe(4);

  expect(searchReady(foods)).toBe(done);
  await nextSlice();
  // The raised budget fits twelve more foods of 4 ms: 4 + 12 = 16.
  expect(read.size).toBe(16);

  await vi.runAllTimersAsync();
  await done;
  expect(read.size).toBe(30);
  expect(searchReady(foods)).toBeNull();
});

test('records with the same texts share their search forms', () => {
  const forms = foldedOf(aFood({ aliases: ['meze'] }));
  expect(foldedOf(aFood({ externalId: 'copy', aliases: ['meze'] }))).toBe(forms);
  expect(foldedOf(aFood({ cuisineTags: ['meze'] }))).not.toBe(forms);
});
