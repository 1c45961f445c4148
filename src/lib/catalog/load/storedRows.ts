import { isRecord } from '@/lib/values/json';
import { chunk } from '@/lib/values/lists';
import { giveTurn } from '@/platform/launch/turn';
import { records } from '@/platform/storage/records';

/** A piece is read, and written, in a few milliseconds. A whole catalog at once would freeze the page. */
const ROWS_IN_A_PIECE = 1000;

export interface StoredRows {
  /** What the rows belong to. Other code, or another catalog, has another key. */
  key: string;
  heading: Record<string, unknown>;
  rows: readonly unknown[];
}

const pieceKey = (storageKey: string, piece: number) => `${storageKey}.${piece}`;

/** Null when nothing whole is stored under that key. */
export async function readRows(storageKey: string, key: string): Promise<StoredRows | null> {
  const heading = await records.get(storageKey).catch(() => null);
  if (!isRecord(heading) || heading.key !== key) return null;

  const pieceCount = Math.ceil(Number(heading.rowCount) / ROWS_IN_A_PIECE);
  const pieces = Array.from({ length: pieceCount }, (_, piece) => records.get(pieceKey(storageKey, piece)));
  const rows: unknown[] = [];
  for (const stored of await Promise.all(pieces).catch(() => [null])) {
    // Each piece names its key too, since a write may have been cut short.
    if (!Array.isArray(stored) || stored[0] !== key) return null;
    for (let index = 1; index < stored.length; index++) rows.push(stored[index]);
    await giveTurn();
  }
  return { key, heading, rows };
}

/** A failed write costs only the next launch's time. */
export async function writeRows(storageKey: string, { key, heading, rows }: StoredRows): Promise<void> {
  const pieces = chunk(rows, ROWS_IN_A_PIECE);
  try {
    for (const [piece, some] of pieces.entries()) {
      await records.set(pieceKey(storageKey, piece), [key, ...some]);
      await giveTurn();
    }
    await records.set(storageKey, { ...heading, key, rowCount: rows.length });
    for (let rest = pieces.length; await records.get(pieceKey(storageKey, rest)); rest++) {
      await records.remove(pieceKey(storageKey, rest));
    }
  } catch (failure) {
    console.warn('catalog not stored', failure);
  }
}
