import { createHash } from 'node:crypto';

/** Shaped like the observatory's ids. Baskets and diaries keep them, so an id depends on nothing but its key. */
export function sampleId(key: string): string {
  return createHash('md5').update(key).digest('hex');
}

/**
 * A number from 0 up to 1 that is always the same for the same words. Unlike a seeded sequence, it leaves every other
 * product as it was when the tables gain one.
 */
export function chance(...words: string[]): number {
  return Number.parseInt(sampleId(words.join('|')).slice(0, 8), 16) / 2 ** 32;
}

/** A factor that lies within the given share of 1. */
export function spread(share: number, ...words: string[]): number {
  return 1 + share * (2 * chance(...words) - 1);
}

export function pickSome<Item>(items: readonly Item[], count: number, keyOf: (item: Item) => string): Item[] {
  return items
    .map((item) => ({ item, lot: chance('pick', keyOf(item)) }))
    .sort((a, b) => a.lot - b.lot)
    .slice(0, count)
    .map(({ item }) => item);
}
