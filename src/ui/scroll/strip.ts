/** A strip that is this close to an end counts as being there. */
const END_TOLERANCE = 2;
const PAGE_SHARE = 0.8;

export type Side = 'left' | 'right';

export interface StripMetrics {
  /** How far the strip is scrolled. */
  x: number;
  /** The width of the visible part. */
  width: number;
  /** The width of the whole content. */
  content: number;
}

export function hiddenSides({ x, width, content }: StripMetrics): Record<Side, boolean> {
  return { left: x > END_TOLERANCE, right: x + width < content - END_TOLERANCE };
}

/** Where an arrow leads: not quite a full width on, so that something familiar stays in view. */
export function pagedOffset({ x, width }: StripMetrics, side: Side): number {
  const step = width * PAGE_SHARE;
  return side === 'left' ? Math.max(0, x - step) : x + step;
}

/** The offset that centres an item; null when all of it is in view already. */
export function offsetToReveal({ x, width }: StripMetrics, item: { x: number; width: number }): number | null {
  if (item.x >= x && item.x + item.width <= x + width) return null;
  return Math.max(0, item.x - (width - item.width) / 2);
}
