/**
 * The items in the order of a stable sort, worked out only as far as they are read: the first few of many cost about
 * two comparisons an item.
 */
export function* lazySort<Item extends object>(
  items: readonly Item[],
  compare: (a: Item, b: Item) => number,
): Generator<Item, void> {
  // A binary heap: the entry at `at` goes before those at `2 * at + 1` and `2 * at + 2`.
  const heap = items.map((item, index) => ({ item, index }));

  function goesBefore(at: number, other: number): boolean {
    const a = heap[at];
    const b = heap[other];
    return a !== undefined && b !== undefined && (compare(a.item, b.item) || a.index - b.index) < 0;
  }

  function sink(at: number): void {
    const left = 2 * at + 1;
    const below = goesBefore(left + 1, left) ? left + 1 : left;
    const [upper, lower] = [heap[at], heap[below]];
    if (!upper || !lower || !goesBefore(below, at)) return;
    heap[at] = lower;
    heap[below] = upper;
    sink(below);
  }

  for (let at = Math.floor(heap.length / 2); at >= 0; at--) sink(at);
  for (let last = heap.pop(); last; last = heap.pop()) {
    const first = heap[0];
    yield (first ?? last).item;
    if (first) heap[0] = last;
    sink(0);
  }
}
