/*
 * Draws the part of a food row that stays the same while the portion is dragged. It takes the item
 * alone and is memoized, so it is skipped as long as the very same item object comes in. A copy of
 * the item made on each render would undo that.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { itemQuality } from '@/lib/meal/itemQuality';
import { pictureKindFromItem } from '@/lib/meal/pictureKind';
import type { MealItem } from '@/lib/meal/records';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { useLiveScores } from '@/ui/food/quality/useLiveScores';
import { radius, space } from '@/ui/theme/tokens';
import { FoodNameRow } from './FoodNameRow';

interface FoodHeadProps {
  item: MealItem;
}

/** Picture, names and score: all that the portion does not change, so a drag need not draw it again. */
export const FoodHead = memo(function FoodHead({ item }: FoodHeadProps) {
  // Memo does not hold back a redraw that a hook inside asks for. The call therefore belongs in
  // here: the score below is worked out from the item, which need not change when the scores do.
  useLiveScores();

  return (
    <View style={styles.head}>
      <FoodPicture packId={item.packId} foodId={item.foodId} kind={pictureKindFromItem(item)} style={styles.picture} />
      <FoodNameRow item={item} />
      <QualityPill quality={itemQuality(item)} testID={`quality-${item.id}`} />
    </View>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  picture: { width: 48, height: 48, borderRadius: radius.sm },
});
