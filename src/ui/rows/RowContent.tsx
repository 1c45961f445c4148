/*
 * Lays out the inside of a row: icon, label, value and a trailing node. It returns a fragment, so
 * these become direct children of the caller's view, which must supply the horizontal direction
 * and the gap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, sans } from '../theme/tokens';

export interface RowContentProps {
  icon: IconName;
  label: string;
  value?: string;
  /** Shows the value at the row's end instead of under the label. */
  inline?: boolean;
  /**
   * Colours the icon and the label, but not the value.
   */
  danger?: boolean;
  trailing?: ReactNode;
}

export function RowContent({ icon, label, value, inline, danger, trailing }: RowContentProps) {
  return (
    <>
      <Icon name={icon} size={20} color={danger ? colors.danger : colors.oliveMid} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.label, danger && styles.danger]}>
          {label}
        </Text>
        {value && !inline ? (
          <Text numberOfLines={2} style={styles.value}>
            {value}
          </Text>
        ) : null}
      </View>
      {value && inline ? (
        <Text numberOfLines={1} style={styles.inlineValue}>
          {value}
        </Text>
      ) : null}
      {trailing}
    </>
  );
}

/**
 * The texts take the free width and so push an inline value and the trailing node to the end. The
 * limit of 45% keeps a long inline value from squeezing out the label.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 1 },
  label: sans(16, 'semibold'),
  danger: { color: colors.danger },
  value: { ...sans(14), lineHeight: 19, color: colors.inkSoft },
  inlineValue: { ...sans(15), maxWidth: '45%', color: colors.inkSoft },
});
