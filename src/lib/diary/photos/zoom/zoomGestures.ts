/*
 * Turns raw pointer events into changes of one transform, and tells the target what to draw. A
 * first finger starts as a possible tap, and its moves settle whether it becomes a swipe, a pan or
 * a vertical drag; a second finger makes it a pan at once. Pans, pinches and double taps change
 * the stored transform, while a swipe only draws the picture aside and lets it glide back.
 */
import type { Point, Pointer, PointerListener } from '@/platform/input/raw/pointers.port';
import {
  clampTransform,
  DOUBLE_TAP_SCALE,
  type Frame,
  IDENTITY,
  isZoomed,
  type ZoomTransform,
  zoomAbout,
} from './zoom';

const TAP_WOBBLE = 10;
const DOUBLE_TAP_MS = 280;
const DOUBLE_TAP_REACH = 40;
const SWIPE_DISTANCE = 56;

export interface ZoomTarget {
  frame(): Frame;
  /** With `glide` the picture moves there by itself; without, it is following a finger. */
  draw(transform: ZoomTransform, glide: boolean): void;
  onTap(): void;
  /**
   * 1 follows a drag to the left, -1 a drag to the right.
   */
  onSwipe(direction: -1 | 1): void;
}

/** A vertical drag of the fitted picture is left to the viewer around it. */
type Gesture = 'tap' | 'swipe' | 'pan' | 'vertical';

function distance(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

function midpoint(a: Point, b: Point): Point {
  return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
}

function shifted(transform: ZoomTransform, from: Point, to: Point): ZoomTransform {
  return { ...transform, x: transform.x + to.x - from.x, y: transform.y + to.y - from.y };
}

/** Tells taps, double taps, swipes, drags and pinches apart, and keeps the picture's transform. */
export class ZoomGestures implements PointerListener {
  private transform: ZoomTransform = IDENTITY;
  /**
   * The last known place of each finger; moves are measured from it.
   */
  private readonly down = new Map<number, Point>();
  private gesture: Gesture = 'tap';
  private origin: Point = { x: 0, y: 0 };
  private waitingTap: { at: Point; timer: ReturnType<typeof setTimeout> } | null = null;

  constructor(private readonly target: ZoomTarget) {}

  onDown(pointer: Pointer): void {
    this.down.set(pointer.id, pointer);
    // Lifting one finger of a pinch does not come back here, so the gesture stays a pan and cannot
    // end as a tap.
    this.gesture = this.down.size === 1 ? 'tap' : 'pan';
    this.origin = pointer;
  }

  onMove(pointer: Pointer): void {
    const last = this.down.get(pointer.id);
    if (!last) return;
    this.down.set(pointer.id, pointer);
    // Compares objects, not ids: the pointer stored just above is the moving one.
    const other = [...this.down.values()].find((held) => held !== pointer);
    if (this.gesture === 'tap') this.gesture = this.gestureAt(pointer);

    if (other) this.pinch(other, last, pointer);
    else if (this.gesture === 'pan') this.moveTo(shifted(this.transform, last, pointer));
    else if (this.gesture === 'swipe') this.target.draw({ ...IDENTITY, x: pointer.x - this.origin.x }, false);
  }

  onUp(pointer: Pointer): void {
    // After a cancel no finger is known, so a late release does nothing.
    if (!this.down.delete(pointer.id)) return;
    if (this.gesture === 'tap') this.tap(pointer);
    if (this.gesture === 'swipe') this.endSwipe(pointer);
  }

  onCancel(): void {
    this.down.clear();
    // A swipe may have left the picture drawn off its place.
    this.target.draw(this.transform, true);
  }

  onMagnify(factor: number, about: Point): void {
    this.moveTo(this.magnified(factor, about));
  }

  /** Fits the picture again, and forgets a tap that was waiting for a second one. */
  reset(): void {
    this.takeWaitingTap();
    this.moveTo(IDENTITY);
  }

  private gestureAt(point: Point): Gesture {
    if (distance(point, this.origin) <= TAP_WOBBLE) return 'tap';
    // Comes before the direction, so a magnified picture can be dragged any way without turning
    // the page.
    if (isZoomed(this.transform)) return 'pan';
    return Math.abs(point.x - this.origin.x) > Math.abs(point.y - this.origin.y) ? 'swipe' : 'vertical';
  }

  private magnified(factor: number, about: Point): ZoomTransform {
    return zoomAbout(this.transform, this.transform.scale * factor, about, this.target.frame());
  }

  private pinch(still: Point, from: Point, to: Point): void {
    const centre = midpoint(still, from);
    // The floor of 1 avoids dividing by zero when both fingers were on the same spot.
    const factor = distance(still, to) / Math.max(1, distance(still, from));
    this.moveTo(shifted(this.magnified(factor, centre), centre, midpoint(still, to)));
  }

  private endSwipe({ x, y }: Point): void {
    const dx = x - this.origin.x;
    this.target.draw(this.transform, true);
    // A drag of 80 across and 10 down turns the page; one that ends lower than it went sideways
    // does not.
    if (Math.abs(dx) > Math.max(SWIPE_DISTANCE, Math.abs(y - this.origin.y))) this.target.onSwipe(dx < 0 ? 1 : -1);
  }

  private tap(at: Point): void {
    // Taking the first tap also stops its timer, so a double tap is not reported as a single one.
    // A second tap more than 40 away starts a wait of its own.
    const first = this.takeWaitingTap();
    if (first && distance(first, at) <= DOUBLE_TAP_REACH) {
      this.moveTo(isZoomed(this.transform) ? IDENTITY : this.magnified(DOUBLE_TAP_SCALE, at), true);
      return;
    }
    const timer = setTimeout(() => {
      this.waitingTap = null;
      this.target.onTap();
    }, DOUBLE_TAP_MS);
    this.waitingTap = { at, timer };
  }

  private takeWaitingTap(): Point | undefined {
    const tap = this.waitingTap;
    this.waitingTap = null;
    clearTimeout(tap?.timer);
    return tap?.at;
  }

  private moveTo(transform: ZoomTransform, glide = false): void {
    // Stores the limited transform, not the wanted one, so a drag past the edge builds up no
    // distance to be undone on the way back.
    this.transform = clampTransform(transform, this.target.frame());
    this.target.draw(this.transform, glide);
  }
}
