/*
 * Shows the eaten amount of a food as a chip and unfolds an editor below it when pressed. Whether
 * it is open is decided by the parent, while the edits go to the meal editor, first as previews
 * and then as a change. The grams handed to the editor are scaled by the food's share, so they
 * match what was eaten and not the whole plate.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { formatAmount } from '@/lib/amounts/format';
import type { Food } from '@/lib/catalog/food';
import type { MealEditor } from '@/lib/diary/edit/mealEditor';
import { editedShare, setItemGrams } from '@/lib/diary/edit/plate';
import { itemMeasure, itemWords } from '@/lib/diary/items/itemMeasure';
import { gramsFullOf, gramsUserOf } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { Touchable } from '@/ui/controls/Touchable';
import { AmountEditor } from '@/ui/food/amount/AmountEditor';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';

/**
 * Makes the low chip easier to hit from above and below without changing the layout.
 */
const HIT_SLOP = { top: 8, bottom: 8 };

export interface FoodAmountProps {
  item: MealItem;
  /**
   * Undefined when no catalog food is known for the item; the editor then gets no typical plated
   * weight.
   */
  food: Food | undefined;
  portion: number;
  editor: MealEditor;
  editing: boolean;
  onToggleEditing: () => void;
}

/** The amount that was eaten of one food, and the editor that it unfolds. */
export function FoodAmount({ item, food, portion, editor, editing, onToggleEditing }: FoodAmountProps) {
  const t = useT();
  const amount = formatAmount(gramsUserOf(item, portion), itemMeasure(item, food), t);
  // The estimate and the current grams are scaled by the same share, so they can be compared in
  // the editor. With a share of 0.5, an estimate of 200 g and a present 240 g are shown as 100 and
  // 120.
  const share = editedShare(item, portion);

  // The label names the amount as well as the action, as it replaces the chip's own text for a
  // screen reader. Previewing and changing build the same edit from the grams, but only
  // onChangeGrams hands it to changeList; cancelling ends the preview. The editor is mounted only
  // while open, so each opening starts from the item's present grams.
  return (
    <>
      <Touchable
        aria-label={`${t.editAmount}, ${amount}`}
        aria-expanded={editing}
        onPress={onToggleEditing}
        hitSlop={HIT_SLOP}
        style={styles.chip}
        testID={`amount-toggle-${item.id}`}
      >
        <Icon name="scale-outline" size={16} color={colors.oliveMid} />
        <Text style={styles.amount}>{amount}</Text>
        <FoldChevron open={editing} size={14} color={colors.oliveMid} />
      </Touchable>
      {editing ? (
        <AmountEditor
          {...itemWords(item, food)}
          estimatedGrams={item.estimatedGramsFull * share}
          rowGrams={food?.typicalPlatedGrams}
          grams={gramsFullOf(item) * share}
          onPreviewGrams={(grams) => editor.preview(setItemGrams(item, grams))}
          onCancel={editor.endPreview}
          onChangeGrams={(grams) => editor.changeList(setItemGrams(item, grams))}
          testID={`amount-${item.id}`}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: space.sm,
    paddingVertical: 7,
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  amount: { ...sans(15, 'bold'), ...tabular, color: colors.oliveDark },
});
