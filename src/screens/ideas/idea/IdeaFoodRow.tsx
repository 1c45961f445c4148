/*
 * Shows one food of an idea with its picture, localised name, energy and protein, and lets the
 * user step its weight up or down. The row holds no state: it works out the next weight in grams
 * and hands it to onWeigh, and the parent is expected to pass back an item with the new grams and
 * macros. If onRemove is given, a close button appears beside the details.
 */
import { StyleSheet, View } from 'react-native';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import { nameIn } from '@/i18n/locale';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatMeasured } from '@/lib/amounts/convert';
import { measureOf } from '@/lib/amounts/measure';
import { type ComboItem, gramsStep } from '@/lib/ideas/combos/combo';
import { Touchable } from '@/ui/controls/Touchable';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { Stepper } from '../Stepper';

interface IdeaFoodRowProps {
  item: ComboItem;
  /**
   * Receives the new absolute weight, not the difference from the old one.
   */
  onWeigh: (grams: number) => void;
  /** Without it the food cannot be dropped. */
  onRemove?: () => void;
}

export function IdeaFoodRow({ item: { food, grams, macros }, onWeigh, onRemove }: IdeaFoodRowProps) {
  const t = useT();
  const name = nameIn(useUiLocale(), food);
  // The measure affects only how the amount is worded; the stepping below stays in grams.
  const measure = measureOf({ nameEn: food.nameEn, nameEl: food.nameEl, tags: food.cuisineTags });
  // The step is worked out again from the current weight on each render, so its size may change as
  // the weight does. Less is disabled once grams is at or below the step, so a press cannot reach
  // zero: with a step of 10, a weight of 10 is blocked and 15 goes to 5.
  const step = gramsStep(grams);

  return (
    <View style={styles.row}>
      <FoodPicture food={food} style={styles.picture} />
      <View style={styles.details}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.macros}>
          {`${formatKcal(macros.kcal)} ${t.kcalUnit} · ${t.macroLetters.protein} ${formatMacroG(macros.proteinG)}`}
        </Text>
        <Stepper
          value={formatMeasured(grams, measure)}
          less={{ label: t.ideaLess(name), onPress: () => onWeigh(grams - step), disabled: grams <= step }}
          more={{ label: t.ideaMore(name), onPress: () => onWeigh(grams + step) }}
        />
      </View>
      {onRemove ? (
        <Touchable aria-label={t.ideaRemove(name)} hitSlop={8} onPress={onRemove} style={styles.remove}>
          <Icon name="close" size={20} color={colors.muted} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.sm },
  picture: { width: 48, height: 48, borderRadius: 12 },
  details: { flex: 1, gap: 2 },
  name: sans(17, 'semibold'),
  macros: { ...sans(14), color: colors.muted, marginBottom: 6 },
  remove: { padding: space.xxs },
});
