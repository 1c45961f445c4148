import { clamp } from '@/lib/values/numbers';
import type { Point } from '@/platform/input/raw/pointers.port';

/** The picture is magnified about the centre of its frame, then shifted. */
export interface ZoomTransform {
  scale: number;
  x: number;
  y: number;
}

export interface Frame {
  width: number;
  height: number;
}

const MIN_SCALE = 1;
const MAX_SCALE = 5;
const ZOOMED_ABOVE = 1.01;

export const DOUBLE_TAP_SCALE = 2.5;
export const IDENTITY: Readonly<ZoomTransform> = { scale: MIN_SCALE, x: 0, y: 0 };

export function isZoomed({ scale }: ZoomTransform): boolean {
  return scale > ZOOMED_ABOVE;
}

/** The nearest transform that leaves no part of the frame bare. */
export function clampTransform(transform: ZoomTransform, { width, height }: Frame): ZoomTransform {
  const scale = clamp(transform.scale, MIN_SCALE, MAX_SCALE);
  if (scale === MIN_SCALE) return { ...IDENTITY };
  const reachX = (width * (scale - 1)) / 2;
  const reachY = (height * (scale - 1)) / 2;
  return { scale, x: clamp(transform.x, -reachX, reachX), y: clamp(transform.y, -reachY, reachY) };
}

/** Magnifies so that what lies under the point stays there. */
export function zoomAbout(transform: ZoomTransform, wantedScale: number, point: Point, frame: Frame): ZoomTransform {
  const scale = clamp(wantedScale, MIN_SCALE, MAX_SCALE);
  const ratio = scale / (transform.scale || 1);
  const focusX = point.x - frame.width / 2;
  const focusY = point.y - frame.height / 2;
  const x = focusX - (focusX - transform.x) * ratio;
  const y = focusY - (focusY - transform.y) * ratio;
  return clampTransform({ scale, x, y }, frame);
}
