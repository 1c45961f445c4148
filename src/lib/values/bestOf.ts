/**
 * The first so many items in the order of a stable sort. The others are let go at once, so thousands can be passed
 * through: most cost one comparison.
 */
export function bestOf<Item>(items: Iterable<Item>, count: number, compare: (a: Item, b: Item) => number): Item[] {
  const best: Item[] = [];
  for (const item of items) {
    const worst = best[count - 1];
    if (worst !== undefined && compare(item, worst) >= 0) continue;
    let [from, to] = [0, best.length];
    while (from < to) {
      const middle = (from + to) >> 1;
      const other = best[middle];
      if (other !== undefined && compare(item, other) < 0) to = middle;
      else from = middle + 1;
    }
    best.splice(from, 0, item);
    if (best.length > count) best.pop();
  }
  return best;
}
