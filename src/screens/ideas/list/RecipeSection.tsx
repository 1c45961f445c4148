/*
 * Shows one category's ranked recipes in a grid of one to three columns, cut to the first few
 * until the user asks for the rest. The window width decides both the columns and the cut, and is
 * read on each render, so resizing lays the grid out again. The order of ranked is kept, so the
 * best-ranked entries are the ones visible at first.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { RankedRecipe } from '@/lib/ideas/rankRecipes';
import { Touchable } from '@/ui/controls/Touchable';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, layout, ruleAbove, sans, space } from '@/ui/theme/tokens';
import { RecipeRow } from './RecipeRow';

const THREE_COLUMNS_FROM = 1280;

/**
 * Two full lines show at first in the wider layouts: 3 columns with 6 recipes, or 2 with 4. A
 * single column shows 4 lines. The limits are inclusive, so 1280 already gives three columns.
 */
function gridFor(width: number): { columns: number; shownAtFirst: number } {
  if (width >= THREE_COLUMNS_FROM) return { columns: 3, shownAtFirst: 6 };
  return { columns: width >= layout.desktop ? 2 : 1, shownAtFirst: 4 };
}

interface RecipeSectionProps {
  ref: Ref<View>;
  title: string;
  ranked: readonly RankedRecipe[];
}

export function RecipeSection({ ref, title, ranked }: RecipeSectionProps) {
  const t = useT();
  const { columns, shownAtFirst } = gridFor(useWindowDimensions().width);
  // Goes from false to true only; a section stays open until it unmounts.
  const [expanded, setExpanded] = useState(false);
  const shown = expanded ? ranked : ranked.slice(0, shownAtFirst);
  // With 9 recipes and 4 shown this is 5; after expanding, or when the list is no longer than the
  // cut, it is 0 and the button goes.
  const hidden = ranked.length - shown.length;

  // The ref goes on a view that Android may not flatten, because the parent measures its position
  // for scrolling.
  return (
    <View ref={ref} collapsable={false}>
      <Kicker role="heading">{title}</Kicker>
      <View style={styles.grid}>
        {shown.map((entry) => (
          <View key={entry.recipe.id} style={[{ width: `${100 / columns}%` }, columns > 1 && styles.besideOthers]}>
            <RecipeRow {...entry} />
          </View>
        ))}
      </View>
      {hidden > 0 ? (
        <Touchable hitSlop={6} pressedOpacity={0.7} onPress={() => setExpanded(true)} style={styles.more}>
          <Text style={styles.moreLabel}>{t.recipeShowMore(hidden)}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: space.xs },
  besideOthers: { paddingRight: space.lg },
  more: { ...ruleAbove, paddingVertical: space.sm },
  moreLabel: { ...sans(15, 'semibold'), color: colors.olive },
});
