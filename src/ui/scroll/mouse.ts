import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import type { ScrollView } from 'react-native';
import { mouse } from '@/platform/input/mouse';

/** Whether the main pointer is a mouse or a trackpad. */
export function usePointer(): boolean {
  return useSyncExternalStore(mouse.watchPresence, mouse.isPresent);
}

/** A scroller's underlying node, and the `ref` that captures it. */
export function useScrollNode(): [unknown, (scroller: ScrollView | null) => void] {
  const [node, setNode] = useState<unknown>(null);
  const attach = useCallback((scroller: ScrollView | null) => setNode(scroller?.getScrollableNode() ?? null), []);
  return [node, attach];
}

/** Lets a mouse drag a sideways scroller and, with `wheel`, turn it. */
export function useMouseScroll(node: unknown, wheel: boolean): void {
  useEffect(() => mouse.scrollSideways(node, wheel), [node, wheel]);
}
