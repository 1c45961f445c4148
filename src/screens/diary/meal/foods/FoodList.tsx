/*
 * Lists the foods of a meal as rows, or offers to add one when there are none. It keeps which row
 * has its amount editor open, and passes edits and removals on to its parent. Adding a food leaves
 * for the search screen, with the meal's id in the link.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { isQueued } from '@/lib/analysis/status';
import type { MealEditor } from '@/lib/diary/edit/mealEditor';
import type { FoodOf } from '@/lib/diary/queries/mealFoods';
import { visibleItems } from '@/lib/meal/itemList';
import type { Meal, MealItem } from '@/lib/meal/records';
import { searchForMeal } from '@/shell/navigation/searchLinks';
import { OffCredit } from '@/ui/food/OffCredit';
import { EmptyState } from '@/ui/notices/EmptyState';
import { space } from '@/ui/theme/tokens';
import { FoodRow } from './FoodRow';

interface FoodListProps {
  meal: Meal;
  /**
   * The meal without a drag in progress, for the details that should not move under the finger.
   */
  settled: Meal;
  foodOf: FoodOf;
  editor: MealEditor;
  onRemove: (item: MealItem) => void;
}

export function FoodList({ meal, settled, foodOf, editor, onRemove }: FoodListProps) {
  const t = useT();
  // One id for the whole list, so at most one editor is open: with A open, pressing B closes A and
  // opens B, and pressing B again sets null.
  const [editedId, setEditedId] = useState<string | null>(null);

  function openAdd() {
    router.push(searchForMeal(meal.id, t.addIngredient));
  }

  // A queued meal has yet to be read, so its empty list comes without the explaining text.
  if (meal.items.length === 0) {
    return (
      <EmptyState
        icon="nutrition-outline"
        title={t.noFoodsTitle}
        body={isQueued(meal) ? undefined : t.noFoodsBody}
        action={{ label: t.addIngredient, onPress: openAdd }}
      />
    );
  }
  // Macros per food are shown from two visible foods on; with one they would only repeat the
  // meal's totals.
  return (
    <View style={styles.list}>
      {meal.items.map((item) => (
        <FoodRow
          key={item.id}
          item={item}
          food={foodOf(item)}
          portion={meal.userPortion}
          settled={settled}
          editor={editor}
          withMacros={visibleItems(meal).length > 1}
          editing={item.id === editedId}
          onToggleEditing={() => setEditedId(item.id === editedId ? null : item.id)}
          onRemove={onRemove}
        />
      ))}
      <OffCredit foods={meal.items.map(foodOf)} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.sm },
});
