/** Remembers a pure function's results by its text argument. A memo that has reached its capacity starts afresh. */
export function memoize<Result extends object | string | number>(
  compute: (text: string) => Result,
  capacity = Number.POSITIVE_INFINITY,
): (text: string) => Result {
  const results = new Map<string, Result>();
  return (text) => {
    const known = results.get(text);
    if (known !== undefined) return known;
    const result = compute(text);
    if (results.size >= capacity) results.clear();
    results.set(text, result);
    return result;
  };
}

/** Remembers a pure function's results for as long as their argument lives. The argument must not change. */
export function memoizeByIdentity<Key extends object, Result extends object | string | number | boolean>(
  compute: (key: Key) => Result,
): (key: Key) => Result {
  const results = new WeakMap<Key, Result>();
  return (key) => {
    const known = results.get(key);
    if (known !== undefined) return known;
    const result = compute(key);
    results.set(key, result);
    return result;
  };
}
