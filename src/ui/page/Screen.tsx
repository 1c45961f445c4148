/*
 * Draws the ground over the full width and the page in it, centred on a wide window. The measured
 * width of the ground becomes the gutter, which goes through `PageGutter` to the scrollers inside,
 * so that they can reach over the empty strips.
 */
import { type Ref, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardOverlap } from '../keyboard/useKeyboardOverlap';
import { colors, layout } from '../theme/tokens';
import { centredColumn } from './columns';
import { PageGutter } from './usePageBleed';
import { useWideLayout } from './useWideLayout';

interface ScreenProps extends ViewProps {
  ref?: Ref<View>;
  /** For a screen that lays itself out over the whole window, however wide. */
  immersive?: boolean;
}

/** The root of every page. Its content ends at the keyboard's top edge. */
export function Screen({ immersive, onLayout, style, children, ...rest }: ScreenProps) {
  // The hook stands first because it must run on every render; after `!immersive &&` it would
  // sometimes be skipped.
  const wide = useWideLayout() && !immersive;
  const page = useRef<View>(null);
  const overlap = useKeyboardOverlap(page);
  const [gutter, setGutter] = useState(0);

  function measureGutter(event: LayoutChangeEvent) {
    // The ground has its own layout handler, so the caller's has to be passed on by hand.
    onLayout?.(event);
    // Half of what exceeds the maximum, in whole points. A narrower window would give a negative
    // number, which becomes 0.
    setGutter(Math.max(0, Math.floor((event.nativeEvent.layout.width - layout.maxWidth) / 2)));
  }

  return (
    <View {...rest} style={[styles.ground, style]} onLayout={measureGutter}>
      <View ref={page} collapsable={false} style={[styles.page, wide && styles.widePage, { paddingBottom: overlap }]}>
        <PageGutter value={wide ? gutter : 0}>{children}</PageGutter>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.paper },
  page: { flex: 1 },
  widePage: centredColumn(layout.maxWidth),
});
