/*
 * Draws the headings of table columns, either as plain text or as a button with a sort arrow
 * beside the same text. Neither works out an order: a press is only reported, and the caller
 * passes back which column is active and in which direction.
 */
import { StyleSheet } from 'react-native';
import type { TableSort } from '@/lib/admin/table';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { CapsText } from '@/ui/text/CapsText';
import { colors, sans, space } from '@/ui/theme/tokens';

const ARROWS = { asc: 'arrow-up', desc: 'arrow-down' } as const;

interface HeadingProps {
  label: string;
  active?: boolean;
  align?: 'left' | 'right';
}

export function Heading({ label, active, align = 'left' }: HeadingProps) {
  return (
    <CapsText numberOfLines={2} style={[styles.heading, active && styles.active, { textAlign: align }]}>
      {label}
    </CapsText>
  );
}

interface SortHeaderProps extends HeadingProps {
  dir: TableSort['dir'];
  onPress: () => void;
}

/**
 * `dir` shows only while the column is active: then 'asc' gives an upward arrow in the colour of
 * ink. An inactive column gets the faint double arrow whatever `dir` says.
 */
export function SortHeader({ label, active = false, align, dir, onPress }: SortHeaderProps) {
  return (
    <Touchable aria-label={label} selected={active} onPress={onPress} style={styles.button}>
      <Heading label={label} active={active} align={align} />
      <Icon name={active ? ARROWS[dir] : 'swap-vertical'} size={13} color={active ? colors.ink : colors.line} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { ...sans(11, 'bold'), flexShrink: 1, letterSpacing: 0.5, color: colors.muted },
  active: { color: colors.ink },
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xxs, maxWidth: '100%', minHeight: 32 },
});
