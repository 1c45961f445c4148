/*
 * Shows a shelf row's photo, adding the food found under the row's id; without a shelf, food is
 * undefined.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { RowPhoto } from '../rows/RowPhoto';

interface PickPhotoProps {
  row: ShelfRow;
  size: number;
}

export function PickPhoto({ row, size }: PickPhotoProps) {
  return <RowPhoto product={{ row, food: useShelf().data?.foodOfRow.get(row.id) }} size={size} />;
}
