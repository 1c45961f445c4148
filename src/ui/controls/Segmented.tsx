/*
 * A row of equal segments of which at most one is checked, like a set of radio buttons. The value
 * lives with the owner: a press only reports the option's value, and the checked segment moves
 * once the owner passes the new `value` back.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors, radius, sans, space } from '../theme/tokens';
import { Touchable } from './Touchable';

/**
 * Vertical only, because the segments lie side by side; 40 plus 5 above and below makes 50.
 */
const HIT_SLOP = { top: 5, bottom: 5 };

export interface Option<Value extends string> {
  /**
   * Must be unique among the options, since it serves as the React key and decides which segment
   * is checked.
   */
  value: Value;
  label: string;
}

interface SegmentedProps<Value extends string> {
  options: readonly Option<Value>[];
  /**
   * Null checks no segment, for a choice not made yet.
   */
  value: Value | null;
  onChange: (value: Value) => void;
  /** Names the choice for screen readers. */
  label?: string;
}

export function Segmented<Value extends string>({ options, value, onChange, label }: SegmentedProps<Value>) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.track}>
      {options.map((option) => {
        const checked = option.value === value;
        // Pressing the segment that is already checked still calls `onChange`, so the owner must
        // bear a repeated value. An opacity of 1 turns off the dimming that `Touchable` would
        // give.
        return (
          <Touchable
            key={option.value}
            role="radio"
            aria-checked={checked}
            onPress={() => onChange(option.value)}
            hitSlop={HIT_SLOP}
            pressedOpacity={1}
            style={[styles.segment, checked && styles.checked]}
            testID={`scope-${option.value}`}
          >
            <Text numberOfLines={1} style={[styles.label, checked && styles.checkedLabel]}>
              {option.label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: space.xxs,
    padding: space.xxs,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.pill,
    backgroundColor: colors.paperSunken,
  },
  segment: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderRadius: radius.pill,
  },
  checked: { backgroundColor: colors.oliveFill },
  label: { ...sans(14, 'bold'), color: colors.inkSoft },
  checkedLabel: { color: colors.onAccent },
});
