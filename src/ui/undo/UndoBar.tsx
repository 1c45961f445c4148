import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { lightPressFeedback } from '@/platform/device/haptics';
import { TextButton } from '../controls/TextButton';
import { spring } from '../motion/animate';
import { useAnimatedValue } from '../motion/useAnimatedValue';
import { ColumnOverlay } from '../page/ColumnOverlay';
import { Text } from '../text/Text';
import { colors, radius, sans, shadows, space } from '../theme/tokens';

const SHOWN_MS = 6000;
const DOUBLE_TAP_MS = 500;
const RISE = 24;

export interface UndoBarPlacement {
  /** Points above the usual place. */
  lift?: number;
  /** The distance from the bottom, instead of the usual place. */
  bottom?: number;
}

interface UndoBarProps extends UndoBarPlacement {
  message: string;
  onUndo: () => void;
  /** Called a moment after the action, or when the time is up. */
  onDone: () => void;
  action?: string;
  /** The action was taken, perhaps on another bar with the same offer. */
  taken?: boolean | undefined;
  testID?: string;
}

/** One offer: the next one needs a bar with another key. */
export function UndoBar(props: UndoBarProps) {
  const { message, onUndo, onDone, action, lift = 0, bottom, testID = 'undo-bar' } = props;
  const t = useT();
  const insets = useSafeAreaInsets();
  const appearance = useAnimatedValue(0);
  const expire = useEffectEvent(onDone);

  // Once taken, the bar stays in place unseen, so that a double tap doesn't press what it covers.
  const [pressed, setPressed] = useState(false);
  const taken = pressed || props.taken;

  useEffect(() => {
    spring(appearance, 1, { speed: 20, bounciness: 4 }).start();
  }, [appearance]);

  useEffect(() => {
    const timer = setTimeout(() => expire(), taken ? DOUBLE_TAP_MS : SHOWN_MS);
    return () => clearTimeout(timer);
  }, [taken]);

  function takeAction() {
    lightPressFeedback();
    setPressed(true);
    onUndo();
  }

  const usualBottom = Math.max(insets.bottom, space.sm) + space.xs + lift;
  const translateY = appearance.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <ColumnOverlay style={[styles.overlay, { bottom: bottom ?? usualBottom }, taken && styles.unseen]}>
      <Animated.View style={[styles.bar, { opacity: appearance, transform: [{ translateY }] }]} testID={testID}>
        <Text role="alert" aria-live="polite" numberOfLines={2} style={styles.message}>
          {message}
        </Text>
        <TextButton
          label={action ?? t.undo}
          color={colors.sage}
          disabled={taken}
          onPress={takeAction}
          testID={`${testID}-undo`}
        />
      </Animated.View>
    </ColumnOverlay>
  );
}

const styles = StyleSheet.create({
  overlay: { paddingHorizontal: 16 },
  unseen: { opacity: 0 },
  bar: {
    ...shadows.dock,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderRadius: radius.lg,
    backgroundColor: colors.ink,
  },
  message: { ...sans(15), flex: 1, color: colors.paper },
});
