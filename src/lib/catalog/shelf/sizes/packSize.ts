import { type ShelfRow, unitOfRow } from '../records';
import { airyUnitGrams } from './airy';
import { multipackPieceSize } from './sizeMentions';

/** Grams of one pack, or of one piece of a multipack. */
export function packGramsOfRow(row: ShelfRow): number | null {
  const unit = unitOfRow(row);
  const airyGrams = unit === 'kg' ? null : airyUnitGrams(row.n);
  const listedGrams = row.q && (unit === 'kg' || unit === 'l') ? row.q * 1000 : null;
  return airyGrams || multipackPieceSize(row.n) || listedGrams;
}
