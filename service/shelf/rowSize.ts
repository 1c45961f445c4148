import { type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { sizeMentions, wholeSizeOf } from '@/lib/catalog/shelf/sizes/sizeMentions';

const SIZE_TOLERANCE = 0.02;

/** Sold by the kilo or the litre, and not by the piece. */
export function isMeasured(row: ShelfRow): boolean {
  return ['kg', 'l'].includes(unitOfRow(row));
}

/** Whether the row's listed size, or one in its name, is this many grams or millilitres. */
export function hasSize(row: ShelfRow, quantity: number | null): boolean {
  const listed = row.q && isMeasured(row) ? [row.q * 1000] : [];
  const sizes = [...listed, ...sizeMentions(row.n).map(wholeSizeOf)];
  return quantity !== null && sizes.some((size) => Math.abs(size - quantity) <= SIZE_TOLERANCE * quantity);
}
