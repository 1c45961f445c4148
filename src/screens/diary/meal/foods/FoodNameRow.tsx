/*
 * Shows an ingredient's title with an optional muted second name beneath it, both taken from
 * ingredientCardCopy. The second name is left out when it is empty, or when hidesOtherName, asked
 * about the title and not the subtitle, says so for the interface locale.
 */
import { StyleSheet, View } from 'react-native';
import { hidesOtherName } from '@/i18n/locale';
import { useUiLocale } from '@/i18n/useT';
import { ingredientCardCopy } from '@/lib/diary/items/cardCopy';
import type { MealItem } from '@/lib/meal/records';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface FoodNameRowProps {
  item: MealItem;
}

export function FoodNameRow({ item }: FoodNameRowProps) {
  const locale = useUiLocale();
  const { title, subtitle } = ingredientCardCopy(item);

  return (
    <View style={styles.names}>
      <Text style={styles.title}>{title}</Text>
      {subtitle && !hidesOtherName(locale, title) ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flex: 1 },
  title: { ...sans(17, 'bold'), lineHeight: 21 },
  subtitle: { ...sans(14), lineHeight: 18, color: colors.muted },
});
