/*
 * Lets the user change a food's grams in one of two ways, with a local flag choosing which is
 * mounted. The slider works in multiples of a base weight, so grams are divided by the base on the
 * way in and multiplied by it on the way out. The typed field works on the grams directly. Both
 * report a final amount through `onChangeGrams`, and the caller holds the value.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { AMOUNT_STEPS } from '@/lib/amounts/entry';
import type { FoodWords } from '@/lib/amounts/foodWords';
import { formatAmount } from '@/lib/amounts/format';
import { amountMetaFor } from '@/lib/amounts/measure';
import { roundTo } from '@/lib/values/numbers';
import { IconButton } from '../../controls/IconButton';
import { space } from '../../theme/tokens';
import { PortionSlider } from './PortionSlider';
import { TypedAmount } from './TypedAmount';

/**
 * The slider ends at the largest step, so a largest step of 2 would let 110 g go up to 220 g.
 */
const MAX_MULTIPLE = Math.max(...AMOUNT_STEPS);

interface AmountEditorProps extends FoodWords {
  /** What the slider multiplies. */
  estimatedGrams: number;
  /** The food's typical plated grams, which may tell what one piece weighs. */
  rowGrams?: number | null;
  grams: number;
  /** The thumb follows the finger only if the caller passes these back as `grams`. */
  onPreviewGrams?: (grams: number) => void;
  /** The previews have ended without a change. */
  onCancel?: () => void;
  onChangeGrams: (grams: number) => void;
  testID?: string;
}

/** A slider around a food's estimated amount, and a pencil to type the amount instead. */
export function AmountEditor(props: AmountEditorProps) {
  const { nameEn, nameEl, tags, estimatedGrams, rowGrams, grams, testID = 'amount-editor' } = props;
  const { onPreviewGrams, onCancel, onChangeGrams } = props;
  const t = useT();
  const [typing, setTyping] = useState(false);
  const measure = useMemo(
    () => amountMetaFor({ nameEn, nameEl, tags, typicalGrams: rowGrams }),
    [nameEn, nameEl, tags, rowGrams],
  );

  // This return must stay below the hooks, which React needs in the same order on each render. The
  // field mounts anew each time, so its draft starts from the current grams.
  if (typing) {
    return (
      <TypedAmount
        grams={grams}
        meta={measure}
        onChangeGrams={onChangeGrams}
        onClose={() => setTyping(false)}
        testID={`${testID}-typed`}
      />
    );
  }

  // The base is never zero, as it divides below: an estimate of 0 with 80 g gives 80, and two
  // zeros give 1.
  const base = [estimatedGrams, grams].find((amount) => amount > 0) ?? 1;
  // Rounding to one decimal removes the float tail that dividing by the base and multiplying back
  // can leave.
  const gramsAt = (multiple: number) => roundTo(base * multiple, 1);
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.slider}>
        <PortionSlider
          value={grams / base}
          max={MAX_MULTIPLE}
          stops={AMOUNT_STEPS}
          labelFor={(multiple) => formatAmount(gramsAt(multiple), measure, t)}
          onChange={(multiple) => onPreviewGrams?.(gramsAt(multiple))}
          onCommit={(multiple) => onChangeGrams(gramsAt(multiple))}
          onCancel={onCancel}
          testID={`${testID}-slider`}
        />
      </View>
      <IconButton
        name="pencil"
        size={18}
        accessibilityLabel={t.customShareA11y}
        onPress={() => setTyping(true)}
        testID={`${testID}-mode`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  slider: { flex: 1 },
});
