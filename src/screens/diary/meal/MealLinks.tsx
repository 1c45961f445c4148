import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Meal } from '@/lib/diary/records';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

interface MealLinksProps {
  meal: Meal;
  onDelete: () => void;
}

/** What can be done to the meal as a whole, at the foot of its page. */
export function MealLinks({ onDelete }: MealLinksProps) {
  const t = useT();
  return (
    <View style={styles.links}>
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
