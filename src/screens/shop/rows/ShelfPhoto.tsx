/*
 * Draws a product's photo from its id, by looking up its row and food in the shelf.
 */
import { View } from 'react-native';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { RowPhoto } from './RowPhoto';

interface ShelfPhotoProps {
  shelf: Shelf;
  id: string;
  size: number;
  opacity?: number;
}

export function ShelfPhoto({ shelf, id, size, opacity }: ShelfPhotoProps) {
  const row = shelf.rows.get(id);
  // An id that the shelf doesn't hold draws nothing.
  if (!row) return null;
  return (
    <View style={{ opacity }}>
      <RowPhoto product={{ row, food: shelf.foodOfRow.get(id) }} size={size} />
    </View>
  );
}
