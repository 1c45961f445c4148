/*
 * Fits a size within a longest edge and keeps its proportions, but for rounding: 4000 × 3000
 * within 1000 gives 1000 × 750.
 */
import type { ImageSize } from './images.port';

/** Scales down, never up, to whole pixels. */
export function fitWithin({ width, height }: ImageSize, longestEdge: number): ImageSize {
  const scale = Math.min(1, longestEdge / Math.max(width, height));
  // A very thin side would round to 0: 5000 × 1 within 1000 gives 0.2, which becomes 1.
  const pixels = (side: number) => Math.max(1, Math.round(side * scale));
  return { width: pixels(width), height: pixels(height) };
}
