/*
 * Draws one food of the search results, with two separate targets: the wide part opens the food,
 * the round button logs it straight away. The names, the serving and the quality are derived from
 * the food on render, and the query decides which words are marked. Presses go through a shared
 * ref of actions, so the row itself holds no state.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import type { StringTable } from '@/i18n/strings';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatMeasured } from '@/lib/amounts/convert';
import { measureOfFood } from '@/lib/amounts/measure';
import { foodServingMacros } from '@/lib/amounts/serving';
import type { Food } from '@/lib/catalog/food';
import { hasEstimatedValues } from '@/lib/catalog/foodMarks';
import { qualityOf } from '@/lib/catalog/quality/foodQuality';
import { resultNames } from '@/lib/catalog/search/resultNames';
import { dotted } from '@/lib/values/text/dotted';
import { Touchable } from '@/ui/controls/Touchable';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { useScoreCare } from '@/ui/food/quality/useScoreCare';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, rule, sans, space } from '@/ui/theme/tokens';
import { HighlightedText } from './HighlightedText';
import type { RowActions } from './useRowActions';

/** "150 g · ≈146 kcal · P 14" */
function servingText(food: Food, t: StringTable): string {
  // Weight and macros come from the same call, so the energy shown is that of the amount shown
  // next to it.
  const { grams, macros } = foodServingMacros(food);
  // The sign for estimated values stands before the energy alone; the protein is written without
  // it, even when the food's values are estimates.
  return dotted(
    formatMeasured(grams, measureOfFood(food)),
    `${hasEstimatedValues(food) ? '≈' : ''}${formatKcal(macros.kcal)} ${t.kcalUnit}`,
    `${t.macroLetters.protein} ${formatMacroG(macros.proteinG)}`,
  );
}

interface ResultRowProps {
  food: Food;
  /** The query whose words are marked. */
  highlight: string;
  actions: RowActions;
}

/**
 * The actions come as a ref, whose identity stays the same between renders. The rows can thus skip
 * the renders of the list as it grows, and a press still reads the latest action from `current`.
 * Passing the functions themselves would undo this whenever they were made anew.
 */
export const ResultRow = memo(function ResultRow({ food, highlight, actions }: ResultRowProps) {
  const t = useT();
  // The query is passed along with the language, so what was typed can bear on which name leads.
  // Without a second name its line is left out.
  const { name, otherName } = resultNames(food, highlight, useUiLocale());
  const serving = servingText(food, t);
  const care = useScoreCare();

  // The targets are siblings, not nested, so adding a food does not open it too. A label replaces
  // the texts inside for a screen reader, which is why the serving and the note on sample products
  // are repeated in the hint.
  return (
    <View style={styles.row}>
      <Touchable
        aria-label={t.productDetails(name)}
        accessibilityHint={dotted(food.sample && t.sampleProduct, serving)}
        onPress={() => actions.current.open(food)}
        style={styles.food}
        testID={`food-search-row-${food.externalId}`}
      >
        <FoodPicture food={food} style={styles.picture} />
        <View style={styles.texts}>
          <HighlightedText text={name} query={highlight} style={styles.name} />
          <View style={styles.facts}>
            <QualityPill quality={qualityOf(food, care)} testID={`quality-${food.externalId}`} />
            <Text numberOfLines={1} style={styles.detail}>
              {serving}
            </Text>
          </View>
          {otherName ? <HighlightedText text={otherName} query={highlight} style={styles.detail} /> : null}
          {food.sample ? <Text style={styles.sample}>{t.sampleProduct}</Text> : null}
        </View>
      </Touchable>
      <Touchable
        aria-label={t.addFoodQuick(name)}
        onPress={() => actions.current.add(food)}
        pressedOpacity={0.85}
        style={({ pressed }) => [styles.add, pressed && styles.addPressed]}
        testID={`food-add-${food.externalId}`}
      >
        <Icon name="add" size={26} color={colors.oliveDark} />
      </Touchable>
    </View>
  );
});

/**
 * The texts take the width that the picture and the 46 wide button leave. In the line of facts the
 * serving may shrink and is cut to one line, so a long one gives way before the quality pill does.
 */
const styles = StyleSheet.create({
  row: { ...rule, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  food: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.sm },
  picture: { width: 40, height: 40, borderRadius: radius.xs },
  texts: { flex: 1, gap: space.xxs },
  name: { ...sans(17, 'semibold'), lineHeight: 22 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  detail: { ...sans(14), flexShrink: 1, lineHeight: 18, color: colors.muted },
  sample: { ...sans(13, 'semibold'), color: colors.clayDeep },
  add: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: colors.sage,
    backgroundColor: colors.oliveSoft,
  },
  addPressed: { transform: [{ scale: 0.92 }] },
});
