import { isRecord, parseJson } from '@/lib/values/json';
import { chunk } from '@/lib/values/lists';
import { keyValue } from '@/platform/storage/keyValue';
import { runSliced, type Work } from '../slices';

/** So many take a few milliseconds to write or read, and the interface gets a turn in between. */
const ROWS_IN_A_LINE = 250;

export interface StoredRows {
  /** What the rows belong to. Other code, or another catalog, has another key. */
  key: string;
  heading: Record<string, unknown>;
  rows: readonly unknown[];
}

function* textOf({ key, heading, rows }: StoredRows): Work<string> {
  const lines = [JSON.stringify({ ...heading, key, rowCount: rows.length })];
  for (const some of chunk(rows, ROWS_IN_A_LINE)) {
    yield;
    lines.push(JSON.stringify(some));
  }
  return lines.join('\n');
}

function* rowsIn(text: string, key: string): Work<StoredRows | null> {
  const [first, ...lines] = text.split('\n');
  const heading = parseJson(first);
  if (!isRecord(heading) || heading.key !== key) return null;

  const rows: unknown[] = [];
  for (const line of lines) {
    yield;
    const some = parseJson(line);
    if (Array.isArray(some)) for (const row of some) rows.push(row);
  }
  return rows.length === heading.rowCount ? { key, heading, rows } : null;
}

/** Null when nothing whole is stored under that key. */
export async function readRows(storageKey: string, key: string): Promise<StoredRows | null> {
  const text = await keyValue.get(storageKey).catch(() => null);
  return text ? runSliced(rowsIn(text, key)) : null;
}

/** A failed write costs only the next launch's time. */
export async function writeRows(storageKey: string, stored: StoredRows): Promise<void> {
  await keyValue.set(storageKey, await runSliced(textOf(stored))).catch(() => undefined);
}
