export interface Random {
  /** A whole number from 0 up to, but not including, the limit. */
  below(limit: number): number;
  pick<Item>(items: ArrayLike<Item>): Item;
}

/** The same seed gives the same numbers, so that every run measures the same work. */
export function seededRandom(seed: number): Random {
  let state = seed;

  function below(limit: number): number {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * limit);
  }

  function pick<Item>(items: ArrayLike<Item>): Item {
    const item = items[below(items.length)];
    if (item === undefined) throw new Error('Nothing to pick from');
    return item;
  }

  return { below, pick };
}
