/*
 * Draws one tab as a cell of the bottom bar or a row of the sidebar, and animates it from three
 * independent sources. One value follows the finger, one follows the focus, and a motion style
 * plays on the icon alone. The focus value drives the highlight in both forms, but lifts and
 * enlarges the icon only in the bottom bar.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { lightPressFeedback } from '@/platform/device/haptics';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { spring } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';
import type { MotionName } from './tables/motions';
import { useIconMotion } from './useIconMotion';

/**
 * The scales multiply: a focused icon in the bottom bar shrinks to 1.08 × 0.82, about 0.89, while
 * pressed.
 */
const PRESSED_SCALE = 0.82;
const FOCUSED_SCALE = 1.08;
const FOCUSED_LIFT = 1.5;

interface TabItemProps {
  label: string;
  icon: IconName;
  motion: MotionName;
  color: string;
  focused: boolean;
  sidebar: boolean;
  badge?: number;
  onPress: () => void;
}

export function TabItem({ label, icon, motion, color, focused, sidebar, badge, onPress }: TabItemProps) {
  const press = useAnimatedValue(1);
  // Starting at the present focus keeps a tab that is already focused from springing into place as
  // it first appears.
  const focus = useAnimatedValue(Number(focused));
  const iconMotion = useIconMotion(motion, focused);

  // A bouncy spring can run past 1, and interpolation extends beyond its range by default, so the
  // lift may briefly exceed 1.5 before it settles.
  useEffect(() => spring(focus, Number(focused), { speed: 18, bounciness: 8 }).start(), [focus, focused]);

  function pressIn() {
    lightPressFeedback();
    spring(press, PRESSED_SCALE, { speed: 40, bounciness: 0 }).start();
  }

  const whenFocused = (from: number, to: number) => focus.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // The shift comes before the scale, so the lift is not itself enlarged.
  const raise = sidebar
    ? []
    : [{ translateY: whenFocused(0, -FOCUSED_LIFT) }, { scale: whenFocused(1, FOCUSED_SCALE) }];
  // Both 0 and undefined give null, so an empty basket shows no badge. With a plain && the 0
  // itself would be rendered outside a Text.
  const count = badge ? (
    <View style={[styles.badge, !sidebar && styles.cornerBadge]}>
      <Text style={styles.count}>{badge}</Text>
    </View>
  ) : null;

  // The highlight comes first so that it lies beneath the icon and label. The icon's motion has
  // its own view, because its transform would otherwise replace the press and focus transform. The
  // corner badge sits outside that inner view: it moves with the press, but does not turn with the
  // icon.
  return (
    <Touchable
      aria-label={label}
      selected={focused}
      pressedOpacity={1}
      onPress={onPress}
      onPressIn={pressIn}
      onPressOut={() => spring(press, 1, { speed: 14, bounciness: 14 }).start()}
      style={sidebar ? styles.row : styles.cell}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.highlight, { opacity: focus }]} />
      <Animated.View style={{ transform: [...raise, { scale: press }] }}>
        <Animated.View style={iconMotion}>
          <Icon name={icon} size={22} color={color} />
        </Animated.View>
        {sidebar ? null : count}
      </Animated.View>
      <Text numberOfLines={1} style={[sidebar ? styles.rowLabel : styles.cellLabel, { color }]}>
        {label}
      </Text>
      {sidebar ? count : null}
    </Touchable>
  );
}

/**
 * The count's line height equals the badge's least width, so a single digit sits in a square box
 * that the pill radius makes round.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, minHeight: 54, borderRadius: radius.md },
  cellLabel: sans(11, 'bold'),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: radius.md,
  },
  rowLabel: { ...sans(16, 'semibold'), flex: 1 },
  highlight: { borderRadius: radius.md, backgroundColor: colors.oliveSoft },
  badge: { minWidth: 18, paddingHorizontal: 5, borderRadius: radius.pill, backgroundColor: colors.clayFill },
  cornerBadge: { position: 'absolute', top: -5, right: -13 },
  count: { ...sans(11, 'bold'), ...tabular, lineHeight: 18, textAlign: 'center', color: colors.onAccent },
});
