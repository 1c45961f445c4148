import { type ReactNode, useState } from 'react';
import { type PointerEvent, StyleSheet, View } from 'react-native';
import { colors, radius, shadows, touches } from '../theme/tokens';

const POWER = 3;
const LENS_RADIUS = 90;

interface MagnifiedProps {
  size: number;
  /** Draws the square picture at a given side: once for the page and once for the lens. */
  children: (size: number) => ReactNode;
}

/** A lens that follows a mouse over a picture, for the small print on a pack. A finger never brings it up. */
export function Magnified({ size, children: draw }: MagnifiedProps) {
  const [mouse, setMouse] = useState<{ x: number; y: number } | null>(null);

  function follow({ nativeEvent }: PointerEvent) {
    if (nativeEvent.pointerType === 'mouse') setMouse({ x: nativeEvent.offsetX, y: nativeEvent.offsetY });
  }

  // Nothing inside takes the pointer, so its offsets are always measured from this view.
  return (
    <View style={{ width: size, height: size }} onPointerMove={follow} onPointerLeave={() => setMouse(null)}>
      <View style={touches.none}>{draw(size)}</View>
      {mouse ? (
        <View style={[styles.lens, touches.none, { left: mouse.x - LENS_RADIUS, top: mouse.y - LENS_RADIUS }]}>
          <View style={[styles.view, { left: LENS_RADIUS - mouse.x * POWER, top: LENS_RADIUS - mouse.y * POWER }]}>
            {draw(size * POWER)}
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  lens: {
    ...shadows.lift,
    position: 'absolute',
    width: 2 * LENS_RADIUS,
    height: 2 * LENS_RADIUS,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: colors.lineStrong,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  view: { position: 'absolute' },
});
