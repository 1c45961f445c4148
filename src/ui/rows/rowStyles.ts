/*
 * Holds the measures that the rows of a group have in common.
 */
import { StyleSheet } from 'react-native';
import { colors, space } from '../theme/tokens';

/**
 * Used by the row and by what unfolds below it, so that their edges line up.
 */
const SIDE_PADDING = 16;

/** For the rows of a flush `Group`. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 52,
    paddingHorizontal: SIDE_PADDING,
    paddingVertical: 10,
  },
  ruled: { borderTopWidth: 1, borderTopColor: colors.line },
  unfolded: { paddingHorizontal: SIDE_PADDING, paddingBottom: 14 },
});
