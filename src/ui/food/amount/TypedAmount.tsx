/*
 * Edits an amount as text, in a draft that holds the text, its unit and the resulting grams.
 * Typing and the unit button replace the draft without telling the caller. Enter, the done button
 * and focus leaving the row all meet in `close`, which reports the grams at most once and then has
 * the parent unmount the field. Escape takes the same path with null, so nothing is reported.
 */
import { useRef, useState } from 'react';
import { type BlurEvent, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { unitLabel } from '@/lib/amounts/format';
import type { AmountMeasure } from '@/lib/amounts/measure';
import { openDraft, switchUnit, typeInDraft } from '@/lib/amounts/typing';
import { gestures } from '@/platform/input/gestures';
import { keyboard } from '@/platform/input/keyboard';
import { Field } from '../../controls/Field';
import { Touchable } from '../../controls/Touchable';
import { Icon } from '../../icon/Icon';
import { Text } from '../../text/Text';
import type { TextInputHandle, TextInputProps } from '../../text/TextInput';
import { colors, radius, sans, serif, space, tabular } from '../../theme/tokens';

/** Selecting in the field must not count as a swipe or a long press on the row around it. */
const OWN_TOUCHES = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false };

interface TypedAmountProps {
  grams: number;
  /**
   * A measure in pieces adds the button that switches units; with another measure the unit is
   * plain text.
   */
  meta: AmountMeasure;
  onChangeGrams: (grams: number) => void;
  onClose: () => void;
  testID: string;
}

/** A field for an exact amount, with its buttons. Leaving them takes the amount and closes; Escape only closes. */
export function TypedAmount({ grams, meta, onChangeGrams, onClose, testID }: TypedAmountProps) {
  const t = useT();
  // Lets `leave` tell whether the focus has moved to something else inside this row.
  const row = useRef<View>(null);
  const input = useRef<TextInputHandle>(null);
  // A ref, not state, because a second event can arrive before the next render and must already
  // see the change.
  const closed = useRef(false);
  // The draft is opened once, on mount, so later changes of `grams` do not overwrite what is being
  // typed.
  const [draft, setDraft] = useState(() => openDraft(grams, meta));
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const unit = <Text style={styles.unit}>{unitLabel(draft.field, t)}</Text>;

  function edit(text: string) {
    // A selection left in place would be forced on the field again after each keystroke, so it is
    // handed back to the field.
    setSelection(undefined);
    setDraft(typeInDraft(draft, text, grams));
  }

  function flipUnit() {
    const flipped = switchUnit(draft, grams, meta);
    setDraft(flipped);
    // The whole new text is selected, 0 to 3 for "1.5", so that the next key replaces it.
    setSelection({ start: 0, end: flipped.text.length });
    input.current?.focus();
  }

  function close(newGrams: number | null) {
    if (closed.current) return;
    // This is set before the keyboard goes, since dismissing it blurs the field and leads back
    // here through `leave`. Without it, Escape would end up taking the draft after all.
    closed.current = true;
    if (newGrams !== null) onChangeGrams(newGrams);
    keyboard.dismiss();
    onClose();
  }

  // A draft without a change has null grams, so a field that was merely opened closes without a
  // report.
  const commit = () => close(draft.newGrams);

  // The field and both buttons share this handler, so moving between them does not close the row,
  // but leaving from any of them does.
  function leave(blur: BlurEvent) {
    if (!gestures.focusStaysIn(row.current, blur)) commit();
  }

  return (
    <View ref={row} {...OWN_TOUCHES} style={styles.row} testID={testID}>
      <Field
        {...gestures.selectsTextOnFocus}
        ref={input}
        label={t.editAmount}
        labelHidden
        decimal
        autoFocus
        placeholder=""
        enterKeyHint="done"
        value={draft.text}
        selection={selection}
        onChangeText={edit}
        onSubmitEditing={commit}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && close(null)}
        onBlur={leave}
        style={styles.input}
        testID={`${testID}-input`}
      />
      {meta.unit === 'piece' ? (
        <Touchable
          {...gestures.leavesFieldFocused}
          aria-label={t.amountInOther}
          onPress={flipUnit}
          onBlur={leave}
          style={styles.unitPill}
          testID={`${testID}-unit`}
        >
          {unit}
          <Icon name="swap-horizontal" size={16} color={colors.oliveMid} />
        </Touchable>
      ) : (
        unit
      )}
      <Touchable
        {...gestures.leavesFieldFocused}
        aria-label={t.done}
        onPress={commit}
        onBlur={leave}
        style={styles.done}
        testID={`${testID}-done`}
      >
        <Icon name="checkmark" size={22} color={colors.onAccent} />
      </Touchable>
    </View>
  );
}

/**
 * The input has a fixed width, so the row does not shift as digits are added, while the unit pill
 * may grow with its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.sm },
  input: { ...serif(24), ...tabular, width: 128, minHeight: 48, paddingVertical: 6, textAlign: 'center' },
  unit: { ...sans(17, 'semibold'), color: colors.oliveDark },
  unitPill: {
    minWidth: 78,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: space.sm,
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  done: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
});
