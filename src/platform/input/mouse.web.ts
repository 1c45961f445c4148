/*
 * Lets a mouse scroll a sideways strip by dragging or by turning the wheel, and tells whether the
 * main pointer is a mouse-like one. Each press on the strip starts its own short-lived set of
 * window listeners, which its release removes.
 */
import { gestures } from './gestures';
import type { Mouse } from './mouse.port';

/** A click wobbles by a few pixels; beyond that it is a drag. */
const DRAG_THRESHOLD = 5;

const finePointer = matchMedia('(hover: hover) and (pointer: fine)');

function followDrag(strip: HTMLElement, press: PointerEvent): void {
  if (press.pointerType !== 'mouse' || press.button !== 0) return;
  const startOffset = strip.scrollLeft;
  const pressed = new AbortController();
  let dragging = false;

  // The strip moves against the pointer: from offset 100, a drag 30 pixels to the left has a
  // travel of -30 and gives 130. Once past the threshold it stays a drag, even if the pointer
  // comes back to where it started.
  const move = ({ clientX }: PointerEvent) => {
    const travel = clientX - press.clientX;
    dragging ||= Math.abs(travel) > DRAG_THRESHOLD;
    if (dragging) strip.scrollLeft = startOffset - travel;
  };
  const release = () => {
    pressed.abort();
    // The click comes after the pointer is released, so it has to be caught from here on, or the
    // drag would press what lies under it.
    if (dragging) gestures.swallowNextClick();
  };
  window.addEventListener('pointermove', move, { signal: pressed.signal });
  window.addEventListener('pointerup', release, { signal: pressed.signal });
  window.addEventListener('pointercancel', release, { signal: pressed.signal });
}

function followWheel(strip: HTMLElement, turn: WheelEvent): void {
  // Ctrl with the wheel means zooming, and a mostly sideways turn already scrolls the strip by
  // itself.
  if (turn.ctrlKey || Math.abs(turn.deltaX) >= Math.abs(turn.deltaY)) return;
  const before = strip.scrollLeft;
  strip.scrollLeft += turn.deltaY;
  // At either end the wheel goes back to the page.
  if (strip.scrollLeft !== before) turn.preventDefault();
}

export const mouse: Mouse = {
  isPresent: () => finePointer.matches,
  watchPresence(listener) {
    finePointer.addEventListener('change', listener);
    return () => finePointer.removeEventListener('change', listener);
  },
  scrollSideways(node, wheel) {
    if (!(node instanceof HTMLElement)) return () => {};
    const watching = new AbortController();
    const { signal } = watching;
    node.addEventListener('pointerdown', (press) => followDrag(node, press), { signal });
    // Must not be passive, or `preventDefault` would have no effect and the page would scroll too.
    if (wheel) node.addEventListener('wheel', (turn) => followWheel(node, turn), { signal, passive: false });
    return () => watching.abort();
  },
};
