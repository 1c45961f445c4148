/*
 * Draws a shelf product's photo from its id alone, optionally faded.
 */
import { View } from 'react-native';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { RowPhoto } from '../../rows/RowPhoto';

interface LinePhotoProps {
  shelf: Shelf;
  id: string;
  size: number;
  opacity?: number;
}

export function LinePhoto({ shelf, id, size, opacity }: LinePhotoProps) {
  // An id that the shelf doesn't list renders nothing, not even an empty space of the given size.
  const row = shelf.rows.get(id);
  if (!row) return null;
  return (
    <View style={{ opacity }}>
      <RowPhoto product={{ row, food: shelf.foodOfRow.get(id) }} size={size} />
    </View>
  );
}
