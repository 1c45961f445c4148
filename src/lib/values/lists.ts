/** Each item once, where it first occurs. */
export function unique<T>(items: Iterable<T>): T[] {
  return [...new Set(items)];
}

/** Of the items that share a key, the first. */
export function uniqueBy<T>(items: Iterable<T>, keyOf: (item: T) => unknown): T[] {
  return [...groupBy(items, keyOf).values()].flatMap((group) => group.slice(0, 1));
}

/** Reads no further than it needs to. */
export function firstOf<T>(items: Iterable<T>, count: number): T[] {
  const first: T[] = [];
  for (const item of items) {
    if (first.length >= count) break;
    first.push(item);
  }
  return first;
}

export function sumBy<T>(items: Iterable<T>, amountOf: (item: T) => number): number {
  let sum = 0;
  for (const item of items) sum += amountOf(item);
  return sum;
}

export function addToGroup<T, Key>(groups: Map<Key, T[]>, key: Key, item: T): void {
  const group = groups.get(key);
  if (group) group.push(item);
  else groups.set(key, [item]);
}

/** Groups in order of first occurrence. */
export function groupBy<T, Key>(items: Iterable<T>, keyOf: (item: T) => Key): Map<Key, T[]> {
  const groups = new Map<Key, T[]>();
  for (const item of items) addToGroup(groups, keyOf(item), item);
  return groups;
}

export function isOneOf<const T>(options: readonly T[], value: unknown): value is T {
  return options.some((option) => option === value);
}

/** Consecutive slices of the given size; the last may be shorter. */
export function chunk<T>(items: readonly T[], size: number): T[][] {
  const starts = Array.from({ length: Math.ceil(items.length / size) }, (_, index) => index * size);
  return starts.map((start) => items.slice(start, start + size));
}

/** The list with `key` added or removed, sorted as `order` is. */
export function toggled<Key>(list: readonly Key[], key: Key, order: readonly Key[]): Key[] {
  return order.filter((each) => (each === key ? !list.includes(each) : list.includes(each)));
}

/** By code unit, which is the order of time for days, months and ISO instants. Names are sorted with `collate`. */
export function compareText(a: string, b: string): number {
  return Number(a > b) - Number(a < b);
}
