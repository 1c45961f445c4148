import { useRef, useState } from 'react';
import type { ViewProps } from 'react-native';

/** How far from a view's left edge it is touched, or else hovered over, and the props that find that out. */
export function usePointedX(): [number | null, ViewProps] {
  const [touched, setTouched] = useState<number | null>(null);
  const [hovered, setHovered] = useState<number | null>(null);
  // Once a finger has left the view, Android no longer measures `locationX` from it.
  const leftEdge = useRef(0);

  const handlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderGrant({ nativeEvent: { pageX, locationX } }) {
      leftEdge.current = pageX - locationX;
      setTouched(locationX);
    },
    onResponderMove: ({ nativeEvent }) => setTouched(nativeEvent.pageX - leftEdge.current),
    onResponderRelease: () => setTouched(null),
    onResponderTerminate: () => setTouched(null),
    onPointerMove({ nativeEvent }) {
      if (nativeEvent.pointerType !== 'touch') setHovered(nativeEvent.offsetX);
    },
    onPointerLeave: () => setHovered(null),
  };

  return [touched ?? hovered, handlers];
}
