/** Remembers a pure function's results by its text argument. A memo that has reached its capacity starts afresh. */
export function memoize<Result extends object | string>(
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
