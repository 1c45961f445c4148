/*
 * Shows a picture that can be zoomed and tells its parent about taps, swipes and changes of zoom.
 * Pointer events go to one `ZoomGestures` object, which calls back into `draw`. That writes the
 * transform into animated values, so a moving picture needs no render of this component. The
 * frame's size sits in a ref that the gestures read when they need it.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { type Frame, isZoomed, type ZoomTransform } from '@/lib/diary/photos/zoom/zoom';
import { ZoomGestures } from '@/lib/diary/photos/zoom/zoomGestures';
import { gestures } from '@/platform/input/gestures';
import { watchPointers } from '@/platform/input/raw/pointers';
import { timing } from '@/ui/motion/animate';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import type { Direction } from '@/ui/motion/useSlideIn';
import { touches } from '@/ui/theme/tokens';

const CROSS_FADE_MS = 120;
const GLIDE_MS = 180;

export interface ZoomHandlers {
  onSwipe: (direction: Direction) => void;
  onTap: () => void;
  onZoomChange: (zoomed: boolean) => void;
}

interface ZoomableImageProps extends ZoomHandlers {
  /** Without one the frame is empty, but still takes a swipe and a tap. */
  uri: string | null;
  label?: string;
  onError: () => void;
}

export function ZoomableImage({ uri, label, onSwipe, onTap, onZoomChange, onError }: ZoomableImageProps) {
  const node = useRef<View>(null);
  // Stands at 1 by 1 until the first layout reports the real size.
  const frame = useRef<Frame>({ width: 1, height: 1 });
  const zoom = useRef<ZoomGestures>(null);
  const reducedMotion = useReducedMotion();
  const shown = { x: useAnimatedValue(0), y: useAnimatedValue(0), scale: useAnimatedValue(1) };

  // The gesture object is made once, on mount. Through these effect events it still reaches the
  // handlers of the latest render.
  const swipe = useEffectEvent(onSwipe);
  const tap = useEffectEvent(onTap);
  const draw = useEffectEvent((transform: ZoomTransform, glide: boolean) => {
    for (const part of ['x', 'y', 'scale'] as const) {
      // A glide animates over `GLIDE_MS`. Otherwise, or with reduced motion, the value jumps, and
      // `setValue` also stops a glide still running on it.
      if (glide && !reducedMotion) timing(shown[part], transform[part], GLIDE_MS).start();
      else shown[part].setValue(transform[part]);
    }
    // Runs on each draw, even when the answer is the same as before, so the handler has to bear
    // repeats.
    onZoomChange(isZoomed(transform));
  });

  // The cleanup stops the pointer events before it resets, so no event can reach the gestures
  // after their reset.
  useEffect(() => {
    const watched = new ZoomGestures({ frame: () => frame.current, draw, onTap: tap, onSwipe: swipe });
    zoom.current = watched;
    const stopWatching = watchPointers(node.current, watched);
    return () => {
      stopWatching();
      watched.reset();
    };
  }, []);

  // Each picture starts out fitted.
  useEffect(() => {
    // When the address goes away the transform is left alone; the next address resets it.
    if (uri) zoom.current?.reset();
  }, [uri]);

  // The order matters: with the translation listed before the scale, an `x` of 30 moves the
  // picture by 30 at any zoom. The other way round, a scale of 2 would make it 60.
  const transform = [{ translateX: shown.x }, { translateY: shown.y }, { scale: shown.scale }];
  return (
    <View
      ref={node}
      testID="zoomable-image"
      style={[styles.frame, gestures.dragSurface]}
      onLayout={({ nativeEvent }) => {
        frame.current = nativeEvent.layout;
      }}
    >
      <Animated.View style={[styles.picture, touches.none, { transform }]}>
        {uri ? (
          <Image
            source={{ uri }}
            accessibilityLabel={label}
            contentFit="contain"
            transition={CROSS_FADE_MS}
            onError={onError}
            style={styles.picture}
          />
        ) : null}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1 },
});
