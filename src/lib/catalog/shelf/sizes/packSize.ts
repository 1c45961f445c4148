import { type ShelfRow, unitOfRow } from '../records';
import { airyGramsPerMl, airyUnitGrams } from './airy';
import { multipackPieceSize } from './sizeMentions';

/** A pack up to this weight is offered whole. */
const SINGLE_PACK_MAX_GRAMS = 400;
const DEFAULT_SERVING = 100;

/** Grams of one pack, or of one piece of a multipack. */
export function packGramsOfRow(row: ShelfRow): number | null {
  const unit = unitOfRow(row);
  const airyGrams = unit === 'kg' ? null : airyUnitGrams(row.n);
  const listedGrams = row.q && (unit === 'kg' || unit === 'l') ? row.q * 1000 : null;
  return airyGrams || multipackPieceSize(row.n) || listedGrams;
}

export function startingServing(row: ShelfRow): number {
  const grams = packGramsOfRow(row) ?? 0;
  if (grams > 0 && (grams <= SINGLE_PACK_MAX_GRAMS || multipackPieceSize(row.n) !== null)) return grams;

  const density = row.ms === 'ml' ? airyGramsPerMl(row.n) : null;
  return Math.round(DEFAULT_SERVING * (density ?? 1));
}
