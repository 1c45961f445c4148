const DISMISS_TRAVEL = 90;
const FLICK_TRAVEL = 24;
/** In points per millisecond. */
const FLICK_SPEED = 0.8;

/** Whether a drag, released after this much downward travel and at this speed, puts the sheet away. */
export function dismissesSheet(travel: number, speed: number): boolean {
  return travel > DISMISS_TRAVEL || (travel > FLICK_TRAVEL && speed > FLICK_SPEED);
}
