/** Nobody reads what a tap has brought up, and taps on it, in less time than this. */
const DOUBLE_TAP_MS = 500;
/** How far apart the two taps may land, in pixels. */
const DOUBLE_TAP_REACH = 24;

export interface Tap {
  control: unknown;
  at: number;
  x: number;
  y: number;
}

export const NO_TAP: Tap = { control: null, at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

/** Whether a tap is the second half of a double tap on what was there before its own control. */
export function isStrayTap(last: Tap, tap: Tap): boolean {
  const near = Math.hypot(tap.x - last.x, tap.y - last.y) < DOUBLE_TAP_REACH;
  return tap.control !== last.control && near && tap.at - last.at < DOUBLE_TAP_MS;
}
