import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '@/ui/motion/reducedMotion';
import { THIN_HEAD_HEIGHT } from './layout';

const SCROLL_EVENT_MS = 32;
/** The thin head and the back button lie over the top of the page. */
const CLEAR_OF_TOP = THIN_HEAD_HEIGHT + 16;

/** Follows the page's head out of view, and scrolls to the score's breakdown. The head begins `topSpace` down. */
export function useProductScroll(topSpace: number) {
  const insets = useSafeAreaInsets();
  const animated = !useReducedMotion();
  const page = useRef<ScrollView>(null);
  const head = useRef<View>(null);
  const breakdown = useRef<View>(null);
  const headHeight = useRef(0);
  const [pastHead, setPastHead] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setPastHead(nativeEvent.contentOffset.y > topSpace + headHeight.current - THIN_HEAD_HEIGHT);
  }

  function measureHead({ nativeEvent }: LayoutChangeEvent) {
    headHeight.current = nativeEvent.layout.height;
  }

  function toBreakdown() {
    head.current?.measureInWindow((_headLeft, headTop) => {
      breakdown.current?.measureInWindow((_cardLeft, cardTop) => {
        const cardOffset = topSpace + cardTop - headTop;
        page.current?.scrollTo({ y: Math.max(0, cardOffset - insets.top - CLEAR_OF_TOP), animated });
      });
    });
  }

  return {
    page: { ref: page, onScroll, scrollEventThrottle: SCROLL_EVENT_MS },
    head: { ref: head, onLayout: measureHead },
    breakdown,
    pastHead,
    toBreakdown,
  };
}
