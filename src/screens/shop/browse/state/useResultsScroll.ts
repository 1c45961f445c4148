import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { HEADER_AT_TOP, headerAfterScroll } from '@/lib/prices/browse/headerScroll';
import { clamp } from '@/lib/values/numbers';
import type { FoundProducts } from './useResults';

const LOAD_MORE_WITHIN = 900;
const FADE_FROM = 4;

/** Loads more near the end, tells when the header should make room, and starts each new list from the top. */
export function useResultsScroll({ listKey, request, showMore }: FoundProducts) {
  const scroller = useRef<ScrollView>(null);
  const header = useRef(HEADER_AT_TOP);
  const shownList = useRef(listKey);
  const [headerHidden, setHeaderHidden] = useState(false);
  const [scrolled, setScrolled] = useState(false);

  // Before the browser paints, or the new list would first show where the last one stood.
  useLayoutEffect(() => {
    if (shownList.current === listKey) return;
    shownList.current = listKey;
    scroller.current?.scrollTo({ y: 0, animated: false });
    header.current = HEADER_AT_TOP;
    setHeaderHidden(false);
  }, [listKey]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const range = Math.max(0, contentSize.height - layoutMeasurement.height);
    const y = clamp(contentOffset.y, 0, range);

    header.current = headerAfterScroll(header.current, y, range, request.aisle !== null);
    setHeaderHidden(header.current.hidden);
    setScrolled(y > FADE_FROM);
    // The jump to the top of a new list comes while only its first rows are drawn.
    if (y > 0 && range - y < LOAD_MORE_WITHIN) showMore();
  }

  return { scroller, onScroll, headerHidden, scrolled };
}
