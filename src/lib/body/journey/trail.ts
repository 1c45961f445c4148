export interface Point {
  x: number;
  y: number;
}

const DOTS = 28;
const STOPS = { first: 0.1, spread: 0.66 };

/** The way to the goal climbs to the right with a gentle wave. `along` runs from 0 to 1. */
export function trailPoint(along: number, width: number): Point {
  return { x: 28 + along * (width - 76), y: 126 - 74 * along + 9 * Math.sin(2.5 * Math.PI * along) };
}

/** How far along each of the trail's dots lies. */
export const TRAIL_DOTS = Array.from({ length: DOTS }, (_, index) => index / (DOTS - 1));

/** Stops keep clear of the trail's start and of the flag. A single one stands in their middle. */
export function stopAlong(index: number, count: number): number {
  return STOPS.first + STOPS.spread * (count === 1 ? 0.5 : index / (count - 1));
}
