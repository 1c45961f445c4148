/*
 * Lays out a food's picture and pack name as a raised row, with an optional note below the name.
 * It handles no presses itself, so a list can wrap it in a touchable while another page shows it
 * as plain information.
 */
import { StyleSheet, View } from 'react-native';
import { packName } from '@/lib/barcode/packName';
import type { Food } from '@/lib/catalog/food';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { radius, raised, sans, space } from '@/ui/theme/tokens';

interface ProductRowProps {
  food: Food;
  /**
   * Null leaves the line out, as for a suggestion of the same size.
   */
  note: string | null;
}

export function ProductRow({ food, note }: ProductRowProps) {
  return (
    <View style={styles.row}>
      <FoodPicture food={food} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.name}>
          {packName(food)}
        </Text>
        {note ? <Muted>{note}</Muted> : null}
      </View>
    </View>
  );
}

/**
 * The text column takes the width that the fixed picture leaves, so a long name wraps, up to three
 * lines, instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.sm,
    borderRadius: radius.md,
  },
  picture: { width: 56, height: 56, borderRadius: radius.sm },
  texts: { flex: 1 },
  name: { ...sans(16, 'semibold'), lineHeight: 21 },
});
