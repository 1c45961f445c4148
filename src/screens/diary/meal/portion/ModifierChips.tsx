/*
 * Offers the additions suggested for a meal as checkbox chips, each of which toggles its modifier
 * in the item list through the editor. The chips keep no state of their own and follow whatever
 * meal is passed in.
 */
import { StyleSheet, View } from 'react-native';
import { MODIFIER_LABELS } from '@/i18n/modifierLabels';
import { useT } from '@/i18n/useT';
import type { MealEditor } from '@/lib/diary/edit/mealEditor';
import { modifierIsOn, suggestModifiers, toggleModifier } from '@/lib/diary/edit/modifiers';
import type { Meal } from '@/lib/meal/records';
import { Chip } from '@/ui/controls/Chip';
import { space } from '@/ui/theme/tokens';

interface ModifierChipsProps {
  meal: Meal;
  editor: MealEditor;
}

export function ModifierChips({ meal, editor }: ModifierChipsProps) {
  const t = useT();
  const modifiers = suggestModifiers(meal);
  // On a meal that has not been read yet, a spoon of sugar would become the whole meal.
  if (modifiers.length === 0 || meal.items.length === 0) return null;

  return (
    <View style={styles.chips}>
      {modifiers.map((modifier) => {
        // Read from the items on each render and not remembered, so a chip also changes when the
        // list is edited elsewhere on the page.
        const on = modifierIsOn(meal.items, modifier);
        // A modifier without an entry in MODIFIER_LABELS falls back to the general 'add' text.
        return (
          <Chip
            key={modifier.id}
            checkbox
            selected={on}
            icon={on ? 'checkmark' : 'add'}
            label={t[MODIFIER_LABELS[modifier.id] ?? 'add']}
            onPress={() => editor.changeList(toggleModifier(modifier))}
            testID={`modifier-${modifier.id}`}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.xs },
});
