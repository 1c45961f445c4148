/*
 * Draws a combo as one pressable card: a small picture and a one-line name for each food, then the
 * energy and protein of the whole combo. It only displays what it is given and reports a press
 * through onPress, leaving the parent to decide what opening means.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import { nameIn } from '@/i18n/locale';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Combo } from '@/lib/ideas/combos/combo';
import { Touchable } from '@/ui/controls/Touchable';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

interface ComboCardProps {
  combo: Combo;
  onPress: () => void;
}

/**
 * The totals come ready-made with the combo and are not summed from the items here.
 */
export function ComboCard({ combo: { items, macros }, onPress }: ComboCardProps) {
  const t = useT();
  const locale = useUiLocale();
  // The whole card is a single button with one general label. Foods are keyed by id, so a combo
  // must not list the same food twice.
  return (
    <Touchable aria-label={t.ideaOpen} pressedOpacity={0.7} onPress={onPress} style={styles.card}>
      <View style={styles.lines}>
        {items.map(({ food }) => (
          <View key={food.id} style={styles.food}>
            <FoodPicture food={food} style={styles.picture} />
            <Text numberOfLines={1} style={styles.name}>
              {nameIn(locale, food)}
            </Text>
          </View>
        ))}
        <Text style={styles.total}>{t.ideaTotal(formatKcal(macros.kcal), formatMacroG(macros.proteinG))}</Text>
      </View>
      <Icon name="chevron-forward" size={18} color={colors.muted} />
    </Touchable>
  );
}

/**
 * Both lines and name take flex: 1: the first pushes the chevron to the right edge, the second
 * makes a long name truncate beside its picture.
 */
const styles = StyleSheet.create({
  card: { ...raised, flexDirection: 'row', alignItems: 'center', gap: space.sm, padding: 14, borderRadius: radius.md },
  lines: { flex: 1, gap: space.xs },
  food: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 28, height: 28, borderRadius: radius.xs },
  name: { ...sans(16, 'semibold'), flex: 1 },
  total: { ...sans(14), color: colors.muted },
});
