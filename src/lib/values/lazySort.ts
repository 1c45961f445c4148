/**
 * The items in the order of a stable sort, worked out only as far as they are read: the first few of many cost about
 * two comparisons an item.
 */
export function* lazySort<Item extends object>(
  items: readonly Item[],
  compare: (a: Item, b: Item) => number,
): Generator<Item, void> {
  // A binary heap of the items' places in the list: the one at `at` goes before those at `2 * at + 1` and `2 * at + 2`.
  const heap = items.map((_, place) => place);

  function goesBefore(place: number, other: number): boolean {
    const a = items[place];
    const b = items[other];
    return a !== undefined && b !== undefined && (compare(a, b) || place - other) < 0;
  }

  /** Moves the place down from `at` to where it belongs. */
  function sink(place: number, from: number): void {
    let at = from;
    for (let below = 2 * at + 1; below < heap.length; below = 2 * at + 1) {
      const [left = 0, right] = [heap[below], heap[below + 1]];
      const isRight = right !== undefined && goesBefore(right, left);
      const next = isRight ? right : left;
      if (!goesBefore(next, place)) break;
      heap[at] = next;
      at = isRight ? below + 1 : below;
    }
    heap[at] = place;
  }

  for (let at = Math.floor(heap.length / 2) - 1; at >= 0; at--) sink(heap[at] ?? 0, at);
  for (let first = heap[0]; first !== undefined; first = heap[0]) {
    const item = items[first];
    if (item) yield item;
    const last = heap.pop() ?? 0;
    if (heap.length > 0) sink(last, 0);
  }
}
