import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { WIDE_INSET } from './measures';

const MIN_RESULTS_WIDTH = 440;

/** Whether a `ShopColumn` has room for its results beside something this wide. The app's sidebar may take from it. */
export function useRoomBeside(sideWidth: number) {
  const wide = useWideLayout();
  const [roomy, setRoomy] = useState(true);

  function measurePage({ nativeEvent }: LayoutChangeEvent) {
    const { width } = nativeEvent.layout;
    if (width > 0) setRoomy(width - 2 * WIDE_INSET - sideWidth >= MIN_RESULTS_WIDTH);
  }

  return { fits: wide && roomy, measurePage };
}
