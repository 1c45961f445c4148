/*
 * Draws one ranked recipe as a pressable row with its name, a line of time, energy and protein,
 * and the reason for its rank if there is one. A press opens the recipe page with the recipe's id
 * as the route parameter, so that page looks the recipe up itself and needs nothing else from
 * here.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import type { RankedRecipe } from '@/lib/ideas/rankRecipes';
import { formatMinutes } from '@/lib/ideas/recipeMath';
import { reasonText } from '@/lib/ideas/words';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, ruleAbove, sans, space } from '@/ui/theme/tokens';

/**
 * The props are the ranked entry itself, so a list can spread an entry straight into the row.
 */
export function RecipeRow({ recipe, macros, reason }: RankedRecipe) {
  const t = useT();
  const locale = useUiLocale();
  const time = formatMinutes(recipe.minutes, t.recipeHour);
  // The label is the name alone, which replaces the row's inner texts for a screen reader.
  return (
    <Touchable
      aria-label={recipe.name[locale]}
      pressedOpacity={0.7}
      onPress={() => router.push({ pathname: '/recipe/[id]', params: { id: recipe.id } })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {recipe.name[locale]}
        </Text>
        <Text style={styles.meta}>{t.recipeMeta(time, formatKcal(macros.kcal), formatMacroG(macros.proteinG))}</Text>
        {reason ? <Text style={styles.reason}>{reasonText(t, locale, reason)}</Text> : null}
      </View>
      <Icon name="chevron-forward" size={18} color={colors.muted} />
    </Touchable>
  );
}

/**
 * flexGrow lets a short row fill a grid cell stretched by a taller neighbour, so the content stays
 * centred across the line; minHeight keeps a one-line row easy to press.
 */
const styles = StyleSheet.create({
  row: {
    ...ruleAbove,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 64,
    paddingVertical: space.sm,
  },
  texts: { flex: 1, gap: 2 },
  name: sans(17, 'semibold'),
  meta: { ...sans(14), color: colors.muted },
  reason: { ...sans(14, 'semibold'), color: colors.oliveMid },
});
