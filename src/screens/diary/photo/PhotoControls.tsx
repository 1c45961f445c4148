/*
 * Lays the close button, the page counter and the turning arrows over the photo. Which of them
 * appear follows from `index` and `count` alone, and presses go up to the parent, which holds the
 * current page.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { IconButton } from '@/ui/controls/IconButton';
import type { Direction } from '@/ui/motion/useSlideIn';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular, touches } from '@/ui/theme/tokens';

const ON_DARK = { color: colors.white, background: colors.captureBg };

interface PhotoControlsProps {
  /**
   * Counts from zero, and the counter adds one: index 0 of 3 reads "1 / 3".
   */
  index: number;
  /**
   * With 0 or 1 the counter and both arrows are left out.
   */
  count: number;
  onTurn: (direction: Direction) => void;
  onClose: () => void;
}

/**
 * The `View` around the back arrow stays even when the arrow is gone. Without it the forward arrow
 * would be the row's only child, and `space-between` would put it on the left.
 */
export function PhotoControls({ index, count, onTurn, onClose }: PhotoControlsProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.bar, touches.childrenOnly, { top: insets.top + 10 }]}>
        <IconButton name="close" accessibilityLabel={t.close} onPress={onClose} {...ON_DARK} />
        {count > 1 ? <Text aria-live="polite" style={styles.counter}>{`${index + 1} / ${count}`}</Text> : null}
      </View>
      <View style={[styles.bar, styles.arrows, touches.childrenOnly]}>
        <View>
          {index > 0 ? (
            <IconButton
              name="chevron-back"
              accessibilityLabel={t.previousDay}
              onPress={() => onTurn(-1)}
              {...ON_DARK}
            />
          ) : null}
        </View>
        {index < count - 1 ? (
          <IconButton name="chevron-forward" accessibilityLabel={t.nextDay} onPress={() => onTurn(1)} {...ON_DARK} />
        ) : null}
      </View>
    </>
  );
}

/**
 * `arrows` is applied on top of `bar`: top and bottom at 0 stretch the row over the full height,
 * and `alignItems` then centres the buttons vertically.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: space.sm,
    right: space.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  arrows: { top: 0, bottom: 0 },
  counter: {
    ...sans(15, 'semibold'),
    ...tabular,
    paddingHorizontal: space.sm,
    paddingVertical: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.captureBg,
    color: colors.white,
  },
});
