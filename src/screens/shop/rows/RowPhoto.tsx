/*
 * Picks a product's picture and sizes it as a square or a full-width band. The drawing is prepared
 * first and handed to `ProductPhoto` as its fallback.
 */
import { StyleSheet, View } from 'react-native';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { aisleIcon } from '@/lib/prices/aisles/aisleIcon';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { ProductPhoto } from '@/ui/food/ProductPhoto';
import { Icon } from '@/ui/icon/Icon';
import { colors, radius } from '@/ui/theme/tokens';
import type { ProductProps } from './shownProduct';

interface RowPhotoProps {
  /**
   * Asks for just these two fields, so that a caller without a full `ShownProduct` can use it, as
   * `ShelfPhoto` does.
   */
  product: Pick<ProductProps['product'], 'row' | 'food'>;
  size: number;
  /** Stretches over the whole width. */
  band?: boolean;
}

/** A product without a photo gets the drawing of its kind or, if it isn't food, its aisle's icon. */
export function RowPhoto({ product: { row, food }, size, band }: RowPhotoProps) {
  // Later styles win, so a band is 100% wide while `size` remains its height.
  const box = [styles.box, { width: size, height: size }, band && styles.band];
  // The icon takes two fifths of the box: a size of 100 gives 40. Without a `food`, the picture is
  // drawn with no kind.
  const drawing = food?.nonFood ? (
    <View style={[box, styles.iconGround]}>
      <Icon name={aisleIcon(food.nonFood.section)} size={size * 0.4} color={colors.oliveMid} />
    </View>
  ) : (
    <FoodPicture kind={food && pictureKindFromFood(food)} style={box} />
  );
  return <ProductPhoto id={row.id} size={size} style={band && [styles.band, styles.packBand]} fallback={drawing} />;
}

const styles = StyleSheet.create({
  box: { borderRadius: radius.sm },
  band: { width: '100%', borderRadius: 0 },
  packBand: { backgroundColor: colors.packBand },
  iconGround: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.oliveSoft },
});
