import { useIsFocused } from 'expo-router';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { arrival } from '@/platform/page/arrival';

/** The `ref` for a page that is opened through `arriveSoftly`. It may have been drawn ahead, so it waits for the focus. */
export function useSoftArrival(): RefObject<View | null> {
  const page = useRef<View>(null);
  const focused = useIsFocused();
  useLayoutEffect(() => {
    if (focused) arrival.receive(page.current);
  }, [focused]);
  return page;
}
