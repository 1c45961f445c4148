/*
 * Draws one checkbox line with an icon for its state, a label and perhaps a second icon after it.
 * It is fully controlled by its caller, and its widths assume a parent that wraps its children in
 * rows.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, rule, sans, space, weights } from '@/ui/theme/tokens';

interface CheckOptionProps {
  label: string;
  /**
   * A press doesn't change this by itself: the tick moves once the caller passes a new value.
   */
  on: boolean;
  /**
   * Decoration after the text; the spoken name is the label alone.
   */
  icon?: IconName;
  /** Heads the options below it. */
  strong?: boolean;
  /** Two to a line. */
  half?: boolean;
  onPress: () => void;
}

export function CheckOption({ label, on, icon, strong, half, onPress }: CheckOptionProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={on}
      aria-label={label}
      onPress={onPress}
      style={[styles.option, half && styles.half, strong && styles.strong]}
    >
      <Icon name={on ? 'checkbox' : 'square-outline'} size={22} color={on ? colors.olive : colors.muted} />
      <Text numberOfLines={2} style={[styles.label, strong && styles.strongLabel]}>
        {label}
      </Text>
      {icon ? <Icon name={icon} size={14} color={colors.oliveMid} /> : null}
    </Touchable>
  );
}

/**
 * The half width replaces the full one because it comes later in the style list. Two lines of text
 * take 36, which fits the minimum height of 42.
 */
const styles = StyleSheet.create({
  option: { width: '100%', minHeight: 42, flexDirection: 'row', alignItems: 'center', gap: 5, paddingRight: space.xxs },
  half: { width: '50%' },
  strong: { ...rule, marginBottom: space.xxs },
  label: { ...sans(14), flexShrink: 1, lineHeight: 18 },
  strongLabel: { fontWeight: weights.bold },
});
