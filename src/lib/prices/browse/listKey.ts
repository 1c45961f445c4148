export type KeyOutcome =
  | { kind: 'pick'; id: string | null }
  /** The pick has reached the last row. */
  | { kind: 'end' }
  | { kind: 'add' | 'takeOne' | 'open'; id: string };

const ROW_KEYS = new Map<string, 'add' | 'takeOne' | 'open'>([
  ['ArrowRight', 'add'],
  ['+', 'add'],
  ['=', 'add'],
  ['ArrowLeft', 'takeOne'],
  ['-', 'takeOne'],
  ['Enter', 'open'],
]);

/** What a key does in a list of products; null leaves it to the search field. */
export function keyOutcome(key: string, ids: readonly string[], picked: string | null): KeyOutcome | null {
  const position = picked === null ? -1 : ids.indexOf(picked);
  if (key === 'ArrowDown' && ids.length > 0) {
    const next = ids[position + 1];
    return next ? { kind: 'pick', id: next } : { kind: 'end' };
  }

  const id = ids[position];
  if (!id) return null;
  if (key === 'ArrowUp') return { kind: 'pick', id: ids[position - 1] ?? null };
  if (key === 'Escape') return { kind: 'pick', id: null };
  const kind = ROW_KEYS.get(key);
  return kind ? { kind, id } : null;
}
