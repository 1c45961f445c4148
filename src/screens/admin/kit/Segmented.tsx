/*
 * Draws a row of options with one selected, as pills or as quiet text tabs. It keeps no selection
 * of its own: a press reports the option's key, and the caller must bring it back as `value`. The
 * two looks are style sheets with the same names, so a name added to one is needed in the other.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, rule, sans, space, tabular, weights } from '@/ui/theme/tokens';
import { CountBadge } from './CountBadge';

export interface SegmentOption<Key extends string> {
  key: Key;
  label: string;
  /**
   * Left out only when undefined, so a zero is shown.
   */
  count?: string | number;
  /**
   * Unlike `count`, a zero or an empty text leaves the badge out.
   */
  badge?: string | number | null;
}

interface SegmentedProps<Key extends string> {
  options: readonly SegmentOption<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  /** Names the choice for screen readers. */
  label?: string;
  /** Text tabs on a rule, in place of pills. */
  quiet?: boolean;
  /**
   * Takes the text from 14 to 13 and, for pills only, the least height from 36 to 30.
   */
  small?: boolean;
}

export function Segmented<Key extends string>({ options, value, onChange, label, quiet, small }: SegmentedProps<Key>) {
  const look = quiet ? quietLook : pillLook;
  return (
    <View role="tablist" aria-label={label} style={[styles.row, look.row]}>
      {options.map((option) => {
        // A `value` that matches no option leaves them all unselected.
        const selected = option.key === value;
        // Later styles win, so the selected colour must come after the look's own. The count
        // reuses this list and then overrides the weight.
        const text = [sans(small ? 13 : 14, 'semibold'), look.text, selected && look.selectedText];
        return (
          <Touchable
            key={option.key}
            role="tab"
            aria-selected={selected}
            onPress={() => onChange(option.key)}
            style={[styles.option, look.option, small && !quiet && styles.smallPill, selected && look.selected]}
          >
            <Text style={text}>{option.label}</Text>
            {option.count === undefined ? null : <Text style={[text, styles.count]}>{option.count}</Text>}
            {option.badge ? <CountBadge count={option.badge} /> : null}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  smallPill: { minHeight: 30, paddingHorizontal: 10 },
  count: { ...tabular, fontWeight: weights.regular },
});

const pillLook = StyleSheet.create({
  row: { gap: 6 },
  option: { ...raised, minHeight: 36, paddingHorizontal: space.sm, borderRadius: radius.pill },
  selected: { borderColor: colors.oliveFill, backgroundColor: colors.oliveFill },
  text: { color: colors.inkSoft },
  selectedText: { color: colors.onAccent },
});

/**
 * The transparent border keeps the place of the selected one, or a label would shift when its tab
 * is selected.
 */
const quietLook = StyleSheet.create({
  row: { ...rule, columnGap: space.md },
  option: { minHeight: 40, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: colors.olive },
  text: { color: colors.muted },
  selectedText: { color: colors.ink },
});
