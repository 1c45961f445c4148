import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/useT';
import { gestures } from '@/platform/input/gestures';
import { Touchable } from '../controls/Touchable';
import { Text } from '../text/Text';
import { colors, sans } from '../theme/tokens';
import { ACTION_WIDTH, type RowSwipe } from './rowSwipe';

interface SwipeToDeleteProps {
  swipe: RowSwipe;
  children: ReactNode;
  onDelete: () => void;
  deleteLabel?: string;
  /** For content that offers screen readers and keyboards its own way to delete. */
  pointerOnly?: boolean;
  /** A page with many rows shows sooner if a row gets its button only as it is first dragged. */
  withButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row that slides to the left off a delete button. */
export function SwipeToDelete({
  swipe,
  children,
  onDelete,
  deleteLabel,
  pointerOnly,
  withButton = true,
  style,
}: SwipeToDeleteProps) {
  const t = useT();
  // Behind a closed row, the red would show as a fringe along rounded corners.
  const opacity = swipe.offset.interpolate({ inputRange: [-1, 0], outputRange: [1, 0], extrapolate: 'clamp' });

  function remove() {
    gestures.clearBrowserSelection();
    onDelete();
  }

  return (
    <View style={[styles.frame, style]}>
      <Animated.View
        {...swipe.handlers}
        style={[styles.front, gestures.sideDragSurface, { transform: [{ translateX: swipe.offset }] }]}
      >
        {children}
      </Animated.View>
      {withButton ? (
        <Animated.View aria-hidden={pointerOnly} style={[styles.back, { opacity }]}>
          <Touchable
            tabIndex={pointerOnly ? -1 : 0}
            onPress={remove}
            onFocus={pointerOnly ? undefined : swipe.open}
            onBlur={pointerOnly ? undefined : swipe.close}
            style={styles.button}
          >
            <Text style={styles.label}>{deleteLabel ?? t.delete}</Text>
          </Touchable>
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  front: { zIndex: 1, backgroundColor: colors.paperElevated },
  back: { position: 'absolute', inset: 0, alignItems: 'flex-end', backgroundColor: colors.dangerFill },
  button: { flex: 1, width: ACTION_WIDTH, alignItems: 'center', justifyContent: 'center' },
  label: { ...sans(15, 'bold'), color: colors.onAccent },
});
