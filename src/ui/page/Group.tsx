/*
 * Draws a raised, rounded container, padded or flush.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius, raised, space } from '../theme/tokens';

interface GroupProps extends ViewProps {
  /** For rows that run from edge to edge. */
  flush?: boolean;
}

export function Group({ flush, style, ...rest }: GroupProps) {
  return <View {...rest} style={[styles.group, flush ? styles.flush : styles.padded, style]} />;
}

/**
 * A flush group has no padding, so it clips its rows; their square corners would otherwise stick
 * out of the rounded ones.
 */
const styles = StyleSheet.create({
  group: { ...raised, borderRadius: radius.md },
  padded: { padding: 16, gap: space.sm },
  flush: { overflow: 'hidden' },
});
