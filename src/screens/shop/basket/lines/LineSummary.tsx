import { View } from 'react-native';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { dotted } from '@/lib/values/text/dotted';
import { Text } from '@/ui/text/Text';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { shared } from '../basketStyles';

interface LineSummaryProps {
  shelf: Shelf;
  id: string;
  /** Null when none of the chosen chains sells it. */
  price: string | null;
  photo: number;
}

/** A line's photo, name, pack and price, for a row to lay out. */
export function LineSummary({ shelf, id, price, photo }: LineSummaryProps) {
  const { t, productName, pack } = useWording(shelf);
  return (
    <>
      <ShelfPhoto shelf={shelf} id={id} size={photo} />
      <View style={shared.fill}>
        <Text numberOfLines={2} style={shared.name}>
          {productName(id)}
        </Text>
        <Text style={shared.detail}>
          {shelf.rows.has(id) ? dotted(pack(id), price ?? t.basketNotAtChains) : t.basketUnlisted}
        </Text>
      </View>
    </>
  );
}
