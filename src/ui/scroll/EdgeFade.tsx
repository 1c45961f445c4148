/*
 * Lays a gradient over one edge of its parent, from a colour at the edge to full transparency. The
 * edge decides where the layer is pinned, which dimension `size` sets and which way the gradient
 * runs. Screen readers skip it.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { colors, touches } from '../theme/tokens';

/** Each gradient runs from its edge inwards. */
const EDGES = {
  top: { depth: 'height', place: { top: 0, left: 0, right: 0 }, run: { x1: 0, y1: 0, x2: 0, y2: 1 } },
  bottom: { depth: 'height', place: { bottom: 0, left: 0, right: 0 }, run: { x1: 0, y1: 1, x2: 0, y2: 0 } },
  left: { depth: 'width', place: { left: 0, top: 0, bottom: 0 }, run: { x1: 0, y1: 0, x2: 1, y2: 0 } },
  right: { depth: 'width', place: { right: 0, top: 0, bottom: 0 }, run: { x1: 1, y1: 0, x2: 0, y2: 0 } },
} as const;

interface EdgeFadeProps {
  edge: keyof typeof EDGES;
  size: number;
  shown?: boolean;
  color?: string;
  /** The opacity at the edge. */
  strength?: number;
}

/** Fades what scrolls under one edge of its parent into the page, or into another colour. */
export function EdgeFade({ edge, size, shown = true, color = colors.paper, strength = 1 }: EdgeFadeProps) {
  // Stands before the early return because hooks must run on every render. On the web, ids belong
  // to the whole document, so each fade needs its own.
  const gradientId = useId();
  if (!shown) return null;

  // For the left edge and a size of 24, the layer spans the parent's height, is 24 wide and runs
  // from x 0 to x 1.
  const { depth, place, run } = EDGES[edge];
  return (
    <View aria-hidden style={[styles.layer, touches.none, place, { [depth]: size }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={gradientId} {...run}>
            <Stop offset={0} stopColor={color} stopOpacity={strength} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
      </Svg>
    </View>
  );
}

/**
 * One level below a `ScrollArrow`, which therefore stays clear of the fade in the same parent.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', zIndex: 1 },
});
