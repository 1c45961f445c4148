import { isRecord } from '@/lib/values/json';
import { giveTurn } from '@/platform/launch/turn';
import { records } from '@/platform/storage/records';

/** Something large, in pieces that are each read and written in a few milliseconds. As a whole it would freeze the page. */
export interface StoredPieces {
  /** What they belong to. Other code, or another catalog, has another key. */
  key: string;
  heading: Record<string, unknown>;
  pieces: readonly unknown[];
}

const pieceKey = (storageKey: string, index: number) => `${storageKey}.${index}`;

/** Null when nothing whole is stored under that key. */
export async function readPieces(storageKey: string, key: string): Promise<StoredPieces | null> {
  const stored = await records.get(storageKey).catch(() => null);
  if (!isRecord(stored) || stored.key !== key) return null;

  const read = (index: number) => records.get(pieceKey(storageKey, index)).catch(() => null);
  const pieces: unknown[] = [];
  let coming = read(0);
  while (pieces.length < Number(stored.pieceCount)) {
    const piece = await coming;
    // Each piece names its key too, since a write may have been cut short.
    if (!isRecord(piece) || piece.key !== key) return null;
    pieces.push(piece.piece);
    // The next one is fetched while the screens have their turn.
    coming = read(pieces.length);
    await giveTurn();
  }
  return { key, heading: stored, pieces };
}

/** A failed write costs only the next launch's time. */
export async function writePieces(storageKey: string, { key, heading, pieces }: StoredPieces): Promise<void> {
  try {
    for (const [index, piece] of pieces.entries()) {
      await records.set(pieceKey(storageKey, index), { key, piece });
      await giveTurn();
    }
    await records.set(storageKey, { ...heading, key, pieceCount: pieces.length });
    for (let rest = pieces.length; await records.get(pieceKey(storageKey, rest)); rest++) {
      await records.remove(pieceKey(storageKey, rest));
    }
  } catch (failure) {
    console.warn('catalog not stored', failure);
  }
}
