/*
 * Lays out one food of a meal as a swipeable row: a head that opens the product page, a trash
 * button, the analysis and the amount controls. The row holds no state and deletes nothing itself.
 * Swiping, long-pressing and the trash button all end in the same call to onRemove, and the parent
 * decides what follows.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Plate } from '@/lib/diary/edit/plate';
import { foodOfItem } from '@/lib/diary/items/foodOfItem';
import { gramsUserOf } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { useProductView } from '@/state/productView';
import { longPressProps } from '@/ui/controls/longPressProps';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { SwipeableRow } from '@/ui/swipe/SwipeableRow';
import { colors, space } from '@/ui/theme/tokens';
import { FoodAmount, type FoodAmountProps } from './FoodAmount';
import { FoodAnalysis } from './FoodAnalysis';
import { FoodHead } from './FoodHead';

/**
 * The food goes into the product view store before the route is pushed, so the store already holds
 * it when the product screen mounts. The route itself carries only the id, the mode and whole
 * grams: 82.6 g travels as 83.
 */
function openDetails(item: MealItem, portion: number): void {
  const food = foodOfItem(item);
  const grams = Math.round(gramsUserOf(item, portion));
  useProductView.getState().show(food);
  router.push({ pathname: '/product/[id]', params: { id: food.id, mode: 'view', grams } });
}

interface FoodRowProps extends FoodAmountProps {
  settled: Plate;
  withMacros: boolean;
  onRemove: (item: MealItem) => void;
}

/**
 * What is not named here stays together in `amount` and goes to FoodAmount whole, so a prop added
 * to FoodAmountProps reaches it without a change in this component.
 */
export function FoodRow({ settled, withMacros, onRemove, ...amount }: FoodRowProps) {
  const t = useT();
  const { item, portion } = amount;
  const remove = () => onRemove(item);

  return (
    <SwipeableRow onDelete={remove} onLongPress={remove}>
      <View style={[styles.row, !item.visible && styles.hidden]} testID={`food-row-${item.id}`}>
        <View style={styles.top}>
          <Touchable
            aria-label={t.productDetails(item.label)}
            onPress={() => openDetails(item, portion)}
            {...longPressProps(remove)}
            style={styles.head}
            testID={`food-details-${item.id}`}
          >
            <FoodHead item={item} />
          </Touchable>
          <Touchable
            aria-label={t.deleteFoodA11y}
            onPress={remove}
            hitSlop={8}
            style={styles.trash}
            testID={`food-remove-${item.id}`}
          >
            <Icon name="trash-outline" size={20} color={colors.muted} />
          </Touchable>
        </View>
        <FoodAnalysis item={item} portion={portion} macros={withMacros} settled={settled} />
        <FoodAmount {...amount} />
      </View>
    </SwipeableRow>
  );
}

/**
 * A food that is not visible is faded but keeps its place, and its buttons still work.
 */
const styles = StyleSheet.create({
  row: { gap: 10, padding: 14 },
  hidden: { opacity: 0.45 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  head: { flex: 1 },
  trash: { padding: space.xxs },
});
