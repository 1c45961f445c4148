/*
 * Shows a recipe in full: time, figures for one portion, ingredients and numbered steps, with a
 * way to log it. The id from the route is looked up in the recipe book, and an unknown id leads to
 * the missing page. The recipe is turned into a food so that the same plate page used for combos
 * can log it.
 */
import { StyleSheet, View } from 'react-native';
import { formatMacroG } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import { recipeById } from '@/lib/ideas/recipeBook';
import { formatMinutes, portionMacros, recipeAsFood } from '@/lib/ideas/recipeMath';
import { useRemainingToday } from '@/lib/ideas/useRemainingToday';
import { useParam } from '@/shell/navigation/useParam';
import { PageHeader } from '@/ui/page/PageHeader';
import { Body } from '@/ui/text/Body';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, serif, space } from '@/ui/theme/tokens';
import { Figures } from '../Figures';
import { MissingPage } from '../MissingPage';
import { PlatePage } from '../PlatePage';
import { IngredientList } from './IngredientList';

export function RecipeScreen() {
  const t = useT();
  const locale = useUiLocale();
  const recipe = recipeById(useParam('id'));
  // Called before the missing-page return, since a hook after it would be skipped for an unknown
  // id.
  const remaining = useRemainingToday();
  if (!recipe) return <MissingPage message={t.recipeMissing} />;

  const portion = portionMacros(recipe);
  const { proteinG, carbG, fatG } = portion;

  // The plate holds a single pick weighing one portion, matching the portion figures shown; the
  // stepper in the ingredient list does not reach it. That list is keyed by recipe id, so a
  // changed route parameter starts it afresh with the new recipe's own servings.
  return (
    <PlatePage picks={[{ food: recipeAsFood(recipe), grams: recipe.portionG }]} logLabel={t.recipeAte}>
      <PageHeader
        kicker={`${t.recipeCategory[recipe.category]} · ${formatMinutes(recipe.minutes, t.recipeHour)}`}
        title={recipe.name[locale]}
      />
      <Figures
        macros={portion}
        unit={t.recipePerPortion}
        macrosLine={t.recipeMacros(formatMacroG(proteinG), formatMacroG(carbG), formatMacroG(fatG))}
        remaining={remaining}
      />
      <IngredientList key={recipe.id} recipe={recipe} />
      <View style={styles.method}>
        <Kicker role="heading">{t.recipeMethod}</Kicker>
        {recipe.steps[locale].map((step, index) => (
          <View key={step} style={styles.step}>
            <Text style={styles.number}>{index + 1}</Text>
            <Body style={styles.stepText}>{step}</Body>
          </View>
        ))}
      </View>
      <Muted>{t.recipeNote}</Muted>
    </PlatePage>
  );
}

/**
 * The minimum width lines up the step texts while the numbers are narrow, and baseline alignment
 * sits the larger serif digit on the first line of its text.
 */
const styles = StyleSheet.create({
  method: { gap: space.sm },
  step: { flexDirection: 'row', alignItems: 'baseline', gap: space.sm },
  number: { ...serif(19), minWidth: 16, color: colors.oliveMid },
  stepText: { flex: 1 },
});
