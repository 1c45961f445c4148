/*
 * Lists a recipe's ingredients with weights for a number of portions the user can step up or down.
 * The count is local state that starts at what the recipe serves, and each weight is worked out
 * from the amount for the whole pot on every render, so repeated stepping builds up no rounding
 * error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatGrams } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Recipe } from '@/lib/ideas/recipe';
import { gramsFor } from '@/lib/ideas/recipeMath';
import { INGREDIENTS } from '@/lib/ideas/tables/ingredients';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { ruleAbove, sans, space, tabular } from '@/ui/theme/tokens';
import { Stepper } from '../Stepper';

/**
 * Upper end of the stepper; the lower end is 1.
 */
const MAX_PORTIONS = 12;

interface IngredientListProps {
  recipe: Recipe;
}

/** The number of portions scales this list alone: the figures and the logging are always of one. */
export function IngredientList({ recipe }: IngredientListProps) {
  const t = useT();
  const locale = useUiLocale();
  // The initial value is read on mount only. Showing another recipe in the same place needs a new
  // key, as the recipe screen gives it, or the old count would carry over.
  const [portions, setPortions] = useState(recipe.serves);

  // Each button switches itself off at its limit, which is what keeps a press from going below 1
  // or above 12. The pinch line has no weight, so it closes the list unchanged whatever the count.
  return (
    <View>
      <View style={styles.line}>
        <Kicker role="heading">{t.recipeIngredients}</Kicker>
        <Stepper
          value={t.recipePortions(portions)}
          less={{ label: t.recipeFewer, onPress: () => setPortions(portions - 1), disabled: portions <= 1 }}
          more={{ label: t.recipeMore, onPress: () => setPortions(portions + 1), disabled: portions >= MAX_PORTIONS }}
        />
      </View>
      <View role="list">
        {recipe.ingredients.map(([key, potGrams]) => (
          <View key={key} role="listitem" style={[styles.line, ruleAbove]}>
            <Text style={styles.name}>{INGREDIENTS[key][locale]}</Text>
            <Text style={styles.grams}>{formatGrams(gramsFor(recipe, potGrams, portions))}</Text>
          </View>
        ))}
        {recipe.pinch ? (
          <View role="listitem" style={[styles.line, ruleAbove]}>
            <Muted>{recipe.pinch[locale]}</Muted>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The heading, the ingredients and the pinch share the line style, so a change to its padding
 * moves all three.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
    paddingVertical: 10,
  },
  name: { ...sans(17), flex: 1 },
  grams: { ...sans(17, 'semibold'), ...tabular },
});
