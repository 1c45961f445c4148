import { Animated, type GestureResponderHandlers } from 'react-native';
import { clamp } from '@/lib/values/numbers';
import { spring } from '../motion/animate';
import { sideDrag } from './sideDrag';

/** The width of the button behind a row, and so how far the row opens. */
export const ACTION_WIDTH = 96;

const TAKE_DISTANCE = 10;
/** How much more sideways than vertical a movement must be, so that scrolling stays with the list. */
const DIRECTION_RATIO = 1.2;
const SETTLE_SPRING = { speed: 20, bounciness: 0 };

export interface RowSwipe {
  /** From `-ACTION_WIDTH`, open, to 0, closed. */
  offset: Animated.Value;
  handlers: GestureResponderHandlers;
  open(): void;
  close(): void;
}

interface RowSwipeOptions {
  /** Lets a drag that starts to the right close the open row. */
  followsRight?: boolean;
  onDragStart?(row: RowSwipe): void;
  onSettle?(row: RowSwipe, open: boolean): void;
}

/** The movement of one row. Make it once: `useState(rowSwipe)`. */
export function rowSwipe({ followsRight = false, onDragStart, onSettle }: RowSwipeOptions = {}): RowSwipe {
  const offset = new Animated.Value(0);
  let isOpen = false;
  let start = 0;

  function settle(open: boolean) {
    isOpen = open;
    spring(offset, open ? -ACTION_WIDTH : 0, SETTLE_SPRING).start();
    onSettle?.(row, open);
  }

  const handlers = sideDrag({
    takes(dx, dy) {
      const travel = followsRight && isOpen ? Math.abs(dx) : -dx;
      return travel > TAKE_DISTANCE && travel > DIRECTION_RATIO * Math.abs(dy);
    },
    onStart() {
      // A first guess, because on the phone `stopAnimation` reports the real offset only a moment later.
      start = isOpen ? -ACTION_WIDTH : 0;
      offset.stopAnimation((stoppedAt) => {
        start = stoppedAt;
      });
      onDragStart?.(row);
    },
    onMove: (dx) => offset.setValue(clamp(start + dx, -ACTION_WIDTH, 0)),
    onRelease: (dx) => settle(start + dx < -ACTION_WIDTH / 2),
    onCancel: () => settle(isOpen),
  });

  const row: RowSwipe = { offset, handlers, open: () => settle(true), close: () => settle(false) };
  return row;
}
