import type { Point, Pointer, WatchPointers } from './pointers.port';

/** The wheel's travel that doubles the size. A trackpad's pinch comes as a wheel with Ctrl, in far smaller steps. */
const WHEEL_PIXELS_TO_DOUBLE = 300;
const PINCH_PIXELS_TO_DOUBLE = 70;
const PIXELS_A_LINE = 30;

function magnification(turn: WheelEvent): number {
  const pixels = turn.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? turn.deltaY : turn.deltaY * PIXELS_A_LINE;
  return 2 ** (-pixels / (turn.ctrlKey ? PINCH_PIXELS_TO_DOUBLE : WHEEL_PIXELS_TO_DOUBLE));
}

export const watchPointers: WatchPointers = (node, listener) => {
  if (!(node instanceof HTMLElement)) return () => {};
  const watching = new AbortController();
  const options = { signal: watching.signal, passive: false };
  // Taken as a gesture begins, so that a view that moves with the finger does not hide the finger's travel.
  let frame = node.getBoundingClientRect();

  const pointOf = ({ clientX, clientY }: MouseEvent): Point => ({ x: clientX - frame.left, y: clientY - frame.top });
  const pointerOf = (event: PointerEvent): Pointer => ({ id: event.pointerId, ...pointOf(event) });

  const press = (event: PointerEvent) => {
    if (event.button !== 0) return;
    if (event.isPrimary) frame = node.getBoundingClientRect();
    node.setPointerCapture(event.pointerId);
    listener.onDown(pointerOf(event));
  };
  const turnWheel = (turn: WheelEvent) => {
    turn.preventDefault();
    frame = node.getBoundingClientRect();
    listener.onMagnify(magnification(turn), pointOf(turn));
  };

  node.addEventListener('pointerdown', press, options);
  node.addEventListener('pointermove', (event) => listener.onMove(pointerOf(event)), options);
  node.addEventListener('pointerup', (event) => listener.onUp(pointerOf(event)), options);
  node.addEventListener('pointercancel', () => listener.onCancel(), options);
  node.addEventListener('wheel', turnWheel, options);
  return () => watching.abort();
};
