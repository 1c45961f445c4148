/*
 * Lists recipes by category, ranked for this user, with chips that scroll to a category and the
 * food combos at the end. Logged history, the weight goal and what remains of today feed the
 * ranking, which is worked out on each render and passed to one section per category. For
 * scrolling, each section registers its view in a ref map, and a chip press measures that view
 * against the page content before moving the scroll view.
 */
import { useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import type { Macros } from '@/lib/catalog/macros';
import { useLoggedHistory } from '@/lib/diary/queries/hooks';
import { familiarIngredients, rankRecipes } from '@/lib/ideas/rankRecipes';
import { RECIPE_CATEGORIES, type RecipeCategory } from '@/lib/ideas/recipe';
import { RECIPES } from '@/lib/ideas/recipeBook';
import { useRemainingToday } from '@/lib/ideas/useRemainingToday';
import { leftTodayText } from '@/lib/ideas/words';
import { useSettings } from '@/state/settings';
import { Chip } from '@/ui/controls/Chip';
import { PageHeader } from '@/ui/page/PageHeader';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { SideScroll } from '@/ui/scroll/SideScroll';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { layout, space } from '@/ui/theme/tokens';
import { IdeasView } from './IdeasView';
import { RecipeSection } from './RecipeSection';

const BOTTOM_SPACE = 48;

function useSections(remaining: Macros | null) {
  const { data: history } = useLoggedHistory();
  // The fallback array is made inside the memo, so a history that has not loaded stays a stable
  // undefined dependency instead of a new array on each render.
  const familiar = useMemo(() => familiarIngredients(history ?? []), [history]);
  // True only when both weights are known and the goal is lower: 70 against 80 counts as losing,
  // while 80 against 80 or a missing weight does not.
  const losing = useSettings(
    ({ goalWeightKg: goal, currentWeightKg: current }) => goal !== null && current !== null && goal < current,
  );
  // Mapping over the same constant as the chips keeps the sections in the chips' order.
  return RECIPE_CATEGORIES.map((category) => {
    const recipes = RECIPES.filter((recipe) => recipe.category === category);
    return { category, ranked: rankRecipes(recipes, { familiar, losing, remaining }) };
  });
}

export function IdeasScreen() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const pad = usePagePad(top, BOTTOM_SPACE);
  const remaining = useRemainingToday();
  const sections = useSections(remaining);
  const page = useRef<ScrollView>(null);
  // Section positions are measured against this view. It is marked collapsable={false} because
  // Android may otherwise flatten a layout-only view away, leaving nothing to measure from.
  const content = useRef<View>(null);
  // Kept in a ref because registering a view must not cause a render. An entry is missing before
  // its section mounts and null after it unmounts.
  const sectionViews = useRef<Partial<Record<RecipeCategory, View | null>>>({});

  // Measured on the press: a browser reports no layout for a section that has only been pushed down.
  function scrollTo(category: RecipeCategory) {
    if (!content.current) return;
    // y is the section's offset within the content. Taking off the top inset and a small gap keeps
    // the heading clear of the status bar: with an inset of 50 and a gap of 10, 600 scrolls to
    // 540, and 40 is held at 0 instead of -20.
    sectionViews.current[category]?.measureLayout(content.current, (_, y) =>
      page.current?.scrollTo({ y: Math.max(0, y - top - space.sm), animated: true }),
    );
  }

  return (
    <Screen>
      <PageScroll ref={page}>
        <View ref={content} collapsable={false} style={pad}>
          <PageHeader title={t.ideasTitle} subtitle={remaining ? leftTodayText(t, remaining) : undefined} />
          <SideScroll contentContainerStyle={styles.chips}>
            {RECIPE_CATEGORIES.map((category) => (
              <Chip key={category} label={t.recipeCategory[category]} onPress={() => scrollTo(category)} />
            ))}
          </SideScroll>
          {sections.map(({ category, ranked }) => (
            <RecipeSection
              key={category}
              ref={(view) => {
                sectionViews.current[category] = view;
              }}
              title={t.recipeCategory[category]}
              ranked={ranked}
            />
          ))}
          <View style={styles.combos}>
            <Kicker role="heading">{t.ideasNoRecipe}</Kicker>
            <Muted>{t.ideasNoRecipeHint}</Muted>
            <IdeasView />
          </View>
        </View>
      </PageScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  chips: { gap: space.xs },
  combos: { maxWidth: layout.column, gap: space.xs },
});
