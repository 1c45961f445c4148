import { clamp, roundTo } from '@/lib/values/numbers';

export const SLIDER_MIN = 0.05;
export const THUMB_SIZE = 48;

/** As a share of the largest value. */
const SNAP_REACH = 0.03;
const ON_STOP_WITHIN = 0.005;

export interface SliderScale {
  /** Of the track, in points. */
  width: number;
  max: number;
  /** Of two stops within reach, the earlier one wins. */
  stops: readonly number[];
}

function spanOf({ width }: SliderScale): number {
  return Math.max(1, width - THUMB_SIZE);
}

export function thumbLeft(value: number, scale: SliderScale): number {
  return ((value - SLIDER_MIN) / (scale.max - SLIDER_MIN)) * spanOf(scale);
}

/** The value that centres the thumb under a touch, or the stop close to it. */
export function valueAt(x: number, scale: SliderScale): number {
  const { max, stops } = scale;
  const share = clamp((x - THUMB_SIZE / 2) / spanOf(scale), 0, 1);
  const value = SLIDER_MIN + share * (max - SLIDER_MIN);
  return stops.find((stop) => Math.abs(stop - value) <= SNAP_REACH * max) ?? roundTo(value, 2);
}

export function isOnStop(value: number, stop: number): boolean {
  return Math.abs(value - stop) <= ON_STOP_WITHIN;
}

/** The nearest stop above (1) or below (-1) the value. */
export function nextStop(value: number, stops: readonly number[], direction: 1 | -1): number | undefined {
  const ahead = stops.filter((stop) => (stop - value) * direction > ON_STOP_WITHIN);
  return ahead.sort((a, b) => (a - b) * direction)[0];
}
