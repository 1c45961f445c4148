/** In points from the top left corner of the watched view. */
export interface Point {
  x: number;
  y: number;
}

/** One finger, or the mouse while its button is down. */
export interface Pointer extends Point {
  id: number;
}

export interface PointerListener {
  onDown(pointer: Pointer): void;
  onMove(pointer: Pointer): void;
  onUp(pointer: Pointer): void;
  onCancel(): void;
  /** The wheel, or a pinch on a trackpad, asks to magnify by this factor. */
  onMagnify(factor: number, about: Point): void;
}

/** Reports what fingers and the mouse do on a view's node, until the returned function is called. Only a browser does. */
export type WatchPointers = (node: unknown, listener: PointerListener) => () => void;
