/*
 * Ends the meal page with a way to the fix screen, offered only when there is something to fix,
 * and a way to delete the meal, offered in every state. Deleting is left to the caller, while the
 * fix screen is opened here with just the meal's id.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { visibleItems } from '@/lib/meal/itemList';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { Meal } from '@/lib/meal/records';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

interface MealLinksProps {
  meal: Meal;
  onDelete: () => void;
}

/** What can be done to the meal as a whole, at the foot of its page. */
export function MealLinks({ meal, onDelete }: MealLinksProps) {
  const t = useT();
  // A fix needs a photo or at least one visible food to start from. A meal with neither gets no
  // button, and a meal under analysis gets none whatever it holds.
  const canFix = meal.status !== 'analyzing' && (mealHasPhoto(meal) || visibleItems(meal).length > 0);
  return (
    <View style={styles.links}>
      {canFix ? (
        <Button
          label={t.fixTitle}
          variant="secondary"
          icon="create-outline"
          onPress={() => router.push({ pathname: '/meal-fix', params: { id: meal.id } })}
          testID="meal-fix-open"
        />
      ) : null}
      <Touchable onPress={onDelete} hitSlop={8} style={styles.delete} testID="delete-meal">
        <Text style={styles.deleteLabel}>{t.deleteMeal}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  links: { gap: space.md },
  delete: { alignSelf: 'center', paddingVertical: space.xxs },
  deleteLabel: { ...sans(15, 'semibold'), color: colors.danger, textDecorationLine: 'underline' },
});
