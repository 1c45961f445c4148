import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A view's width, 0 until it has been laid out, and the `onLayout` that measures it. */
export function useMeasuredWidth(): [number, (event: LayoutChangeEvent) => void] {
  const [width, setWidth] = useState(0);
  return [width, (event) => setWidth(event.nativeEvent.layout.width)];
}
