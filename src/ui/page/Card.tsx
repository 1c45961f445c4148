/*
 * Draws a raised, padded surface. The caller's style comes last and can override any of the card's
 * own values.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { radius, raised, shadows } from '../theme/tokens';

export const CARD_PADDING = 20;

export function Card({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: { ...raised, ...shadows.card, borderRadius: radius.lg, padding: CARD_PADDING },
});
