/*
 * Draws a round button for the left or right end of a strip. It only reports the press; what
 * scrolls, and how far, is up to the caller.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icon/Icon';
import { colors, radius, raised, shadows, space } from '../theme/tokens';
import type { Side } from './strip';

/**
 * The labels are keys of the translations, and the constant types let the compiler check them.
 */
const SIDES = {
  left: { icon: 'chevron-back', label: 'scrollPrevious' },
  right: { icon: 'chevron-forward', label: 'scrollNext' },
} as const;

interface ScrollArrowProps {
  side: Side;
  onPress: () => void;
  testID?: string;
}

/** Floats over one end of a strip, in a parent that centres its children vertically. */
export function ScrollArrow({ side, onPress, testID }: ScrollArrowProps) {
  const t = useT();
  // The side also serves as the style key below, so "left" sets the distance from the left edge.
  const { icon, label } = SIDES[side];
  return (
    <Touchable
      aria-label={t[label]}
      onPress={onPress}
      hitSlop={6}
      pressedOpacity={0.7}
      style={[styles.arrow, { [side]: space.xs }]}
      testID={testID}
    >
      <Icon name={icon} size={18} color={colors.ink} />
    </Touchable>
  );
}

/**
 * Sets no top or bottom, which is why the parent has to centre it. The circle measures 34, and the
 * hit slop of 6 on each side makes 46 to touch.
 */
const styles = StyleSheet.create({
  arrow: {
    ...raised,
    ...shadows.card,
    position: 'absolute',
    zIndex: 2,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
