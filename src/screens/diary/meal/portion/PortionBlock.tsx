/*
 * Lets the user set how much was eaten, by slider or by typing, and offers the modifier chips
 * below. When the meal has a single food and servingsOf gives a result, the slider counts
 * servings; otherwise it sets the portion of the whole plate. Dragging only previews a change in
 * the editor, and letting go or typing sends it to editor.adjust. The new amounts come back
 * through the meal prop.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { MealEditor } from '@/lib/diary/edit/mealEditor';
import {
  gramsEaten,
  type PlateChange,
  setPortion,
  setTypedShare,
  setWholeAmount,
  soleItem,
} from '@/lib/diary/edit/plate';
import { SERVING_STOPS, servingsOf } from '@/lib/diary/edit/servings';
import { itemMeasure } from '@/lib/diary/items/itemMeasure';
import type { FoodOf } from '@/lib/diary/queries/mealFoods';
import type { Meal } from '@/lib/meal/records';
import { PortionSlider } from '@/ui/food/amount/PortionSlider';
import { TypedAmount } from '@/ui/food/amount/TypedAmount';
import { columnStyle } from '@/ui/page/columns';
import { space } from '@/ui/theme/tokens';
import { AmountLine } from './AmountLine';
import { ModifierChips } from './ModifierChips';

interface PortionBlockProps {
  meal: Meal;
  stored: Meal;
  foodOf: FoodOf;
  editor: MealEditor;
}

/** How much of the meal was eaten, and what may have been added to it. */
export function PortionBlock({ meal, stored, foodOf, editor }: PortionBlockProps) {
  const t = useT();
  // Decides whether the typing field or the plain amount is shown; moving the slider closes the
  // field, so the two never edit at once.
  const [typing, setTyping] = useState(false);
  const item = soleItem(meal);
  const food = item ? foodOf(item) : undefined;
  // Null for a plate of several foods, which keeps AmountLine from offering to type.
  const measure = item && itemMeasure(item, food);
  const servings = servingsOf(meal, stored, food);
  // Typed grams have to change the same thing as the slider: the whole amount when it counts
  // servings, the eaten share when it does not.
  const setTyped = servings ? setWholeAmount : setTypedShare;

  // A reading that starts takes the slider away, and a finger that was on it is never reported as lifted.
  useEffect(() => editor.endPreview, [editor]);

  // Preview and commit build their change with the same changeTo, so what is kept on release
  // matches what was shown during the drag.
  function sliderFor(changeTo: (value: number) => PlateChange) {
    return {
      onChange(value: number) {
        setTyping(false);
        editor.preview(changeTo(value));
      },
      onCommit: (value: number) => editor.adjust(changeTo(value)),
      onCancel: editor.endPreview,
    };
  }

  // In the servings slider a count of 1.5 with servings.grams at 40 sets the whole amount to 60 g.
  // The plain slider hands its value to setPortion as it is.
  return (
    <View style={styles.block}>
      {item && servings ? (
        <PortionSlider
          {...sliderFor((count) => setWholeAmount(item, count * servings.grams))}
          value={servings.eaten}
          max={servings.max}
          stops={SERVING_STOPS}
          labelFor={t.servingsCount}
          testID="servings-slider"
        />
      ) : (
        <PortionSlider {...sliderFor(setPortion)} value={meal.userPortion} />
      )}
      {typing && item && measure ? (
        <TypedAmount
          grams={gramsEaten(meal)}
          meta={measure}
          onChangeGrams={(grams) => editor.adjust(setTyped(item, grams))}
          onClose={() => setTyping(false)}
          testID="share-typed"
        />
      ) : (
        <AmountLine grams={gramsEaten(meal)} measure={measure} onEdit={() => setTyping(true)} />
      )}
      <ModifierChips meal={meal} editor={editor} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { ...columnStyle, gap: space.sm },
});
