import { isLocalDate, type LocalDate } from '@/lib/time/localDate';

/** The travel, in points, from which letting go turns the day. */
export const TURN_DX = 60;
/** The speed, in points a second, from which it turns whatever the travel. */
const TURN_VX = 500;
/** A day's page also works out the days around it, and those must keep a year of four digits. */
const LAST_DAY = '2999-12-31';

/** 1 for a swipe to the next day, -1 to the one before, 0 for one that falls short. */
export function swipeStep(dx: number, vx: number): -1 | 0 | 1 {
  if (dx < -TURN_DX || vx < -TURN_VX) return 1;
  return dx > TURN_DX || vx > TURN_VX ? -1 : 0;
}

/** The day that a route's parameter names, else today. */
export function dayOfParam(date: unknown, today: LocalDate): LocalDate {
  return isLocalDate(date) && date <= LAST_DAY ? date : today;
}
