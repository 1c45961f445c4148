/*
 * Runs the navigation directly and leaves the arriving view without a fade.
 */
import type { Arrival } from './arrival.port';

export const arrival: Arrival = {
  arriveSoftly: (go) => go(),
  receive() {},
};
