/**
 * Tells a mostly downward pull from other drags, and whether its length or speed is enough to
 * close.
 */
const TAKE_DISTANCE = 10;
const DIRECTION_RATIO = 1.2;
const CLOSE_DISTANCE = 120;
/** Points a millisecond. */
const CLOSE_SPEED = 0.8;

export function isPullDown(dx: number, dy: number): boolean {
  return dy > TAKE_DISTANCE && dy > DIRECTION_RATIO * Math.abs(dx);
}

export function pullCloses(distance: number, speed: number): boolean {
  return distance > CLOSE_DISTANCE || speed > CLOSE_SPEED;
}
