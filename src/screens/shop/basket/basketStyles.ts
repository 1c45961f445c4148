/*
 * Holds the styles that the basket's components combine with their own. They are meant for style
 * arrays, where a later entry overrides an earlier one, so shared entries usually come first.
 */
import { StyleSheet } from 'react-native';
import { colors, radius, raised, sans, space, tabular } from '@/ui/theme/tokens';

/**
 * Exported on its own because Swap and LineRow add it to a photo's width to indent what stands
 * below a row.
 */
export const ROW_GAP = 10;

/** What the basket's cards and rows have in common. */
export const shared = StyleSheet.create({
  card: { ...raised, gap: space.xs, padding: 14, borderRadius: radius.sm },
  marked: { borderColor: colors.oliveMid, backgroundColor: colors.oliveSoft },
  stack: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: ROW_GAP },
  inline: { flexDirection: 'row', alignItems: 'center', gap: space.xxs },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  name: { ...sans(15, 'semibold'), lineHeight: 20 },
  price: { ...sans(15, 'bold'), ...tabular },
  detail: { ...sans(13), lineHeight: 18, color: colors.muted },
  accent: { color: colors.olive },
  warning: { color: colors.warning },
  muted: { color: colors.muted },
  struck: { color: colors.muted, textDecorationLine: 'line-through' },
});
