import { type ReactNode, useCallback, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EdgeFade } from './EdgeFade';
import { useMouseScroll, usePointer, useScrollNode } from './mouse';
import { ScrollArrow } from './ScrollArrow';
import { hiddenSides, pagedOffset, type Side, type StripMetrics } from './strip';

const SIDES = ['left', 'right'] as const;
const FADE_SIZES = { left: 56, right: 64 };

interface SideScrollProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Receives the scroller, so that the owner can move it. */
  scrollRef?: (scroller: ScrollView | null) => void;
  /** Follows the strip, for an owner that brings an item into view. */
  onMetrics?: (metrics: StripMetrics) => void;
  /** By default, only where there is a mouse. */
  arrows?: boolean | 'pointer';
  /** Lets a mouse wheel turn the strip. Not for a strip in a scrolling page, whose wheel it would steal. */
  wheel?: boolean;
  testID?: string;
}

/** A strip that scrolls sideways, and fades out on each side where there is more. */
export function SideScroll(props: SideScrollProps) {
  const { children, style, contentContainerStyle, scrollRef, onMetrics, arrows = 'pointer', wheel, testID } = props;
  const scroller = useRef<ScrollView>(null);
  // The metrics change all through a scroll; only what is hidden is worth a render.
  const metrics = useRef<StripMetrics>({ x: 0, width: 0, content: 0 });
  const [hidden, setHidden] = useState({ left: false, right: false });
  const [node, attachNode] = useScrollNode();
  const pointer = usePointer();
  useMouseScroll(node, wheel ?? false);

  const attach = useCallback(
    (attached: ScrollView | null) => {
      scroller.current = attached;
      attachNode(attached);
      scrollRef?.(attached);
    },
    [attachNode, scrollRef],
  );

  function measure(change: Partial<StripMetrics>) {
    metrics.current = { ...metrics.current, ...change };
    const next = hiddenSides(metrics.current);
    setHidden((last) => (SIDES.every((side) => last[side] === next[side]) ? last : next));
    onMetrics?.(metrics.current);
  }

  function page(side: Side) {
    scroller.current?.scrollTo({ x: pagedOffset(metrics.current, side), animated: true });
  }

  const openSides = SIDES.filter((side) => hidden[side]);
  const arrowSides = (arrows === 'pointer' ? pointer : arrows) ? openSides : [];
  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        ref={attach}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => measure({ x: nativeEvent.contentOffset.x })}
        onLayout={({ nativeEvent }) => measure({ width: nativeEvent.layout.width })}
        onContentSizeChange={(content) => measure({ content })}
        contentContainerStyle={contentContainerStyle}
        testID={testID}
      >
        {children}
      </ScrollView>
      {openSides.map((side) => (
        <EdgeFade key={side} edge={side} size={FADE_SIZES[side]} />
      ))}
      {arrowSides.map((side) => (
        <ScrollArrow key={side} side={side} onPress={() => page(side)} testID={testID && `${testID}-${side}`} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'center' },
});
