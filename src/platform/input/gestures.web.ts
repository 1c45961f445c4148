import type { Gestures } from './gestures.port';

const ARROW_STEPS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

function isInScroller(target: EventTarget | null): boolean {
  if (!(target instanceof Element)) return false;
  const overflows = target.scrollHeight > target.clientHeight || target.scrollWidth > target.clientWidth;
  return (overflows && /auto|scroll/.test(getComputedStyle(target).overflow)) || isInScroller(target.parentElement);
}

export const gestures: Gestures = {
  clearBrowserSelection: () => getSelection()?.removeAllRanges(),
  preventGestureDefault: (event) => event.preventDefault(),
  swallowNextClick() {
    const press = new AbortController();
    const listening = { capture: true, signal: press.signal };
    const swallow = (click: MouseEvent) => {
      press.abort();
      // One that counts no presses is the keyboard's, or a screen reader's.
      if (click.detail === 0) return;
      click.preventDefault();
      click.stopPropagation();
    };
    window.addEventListener('click', swallow, listening);
    // Not every press ends in a click.
    window.addEventListener('pointerdown', () => press.abort(), listening);
  },
  ignoreStrayTap: () => ({}),
  lockBackgroundScroll() {
    // The dialog's layer takes the wheel, but Safari lets a finger drag the page through it.
    const holdStill = (move: TouchEvent) => {
      if (move.cancelable && !isInScroller(move.target)) move.preventDefault();
    };
    document.addEventListener('touchmove', holdStill, { passive: false });
    return () => document.removeEventListener('touchmove', holdStill);
  },
  arrowKeys: (onStep) => ({
    tabIndex: 0,
    onKeyDown(press: KeyboardEvent) {
      const direction = ARROW_STEPS[press.key];
      if (!direction) return;
      press.preventDefault();
      onStep(direction);
    },
  }),
  leavesFieldFocused: { onMouseDown: (press: MouseEvent) => press.preventDefault() },
  // `selectTextOnFocus` waits for a turn here, and then selects what has been typed meanwhile too.
  selectsTextOnFocus: { onFocus: ({ target }: { target: HTMLInputElement }) => target.select() },
  focusStaysIn(group, { nativeEvent }) {
    const next = nativeEvent instanceof FocusEvent ? nativeEvent.relatedTarget : null;
    return group instanceof Node && next instanceof Node && group.contains(next);
  },
  ignoresHitSlop: true,
  dragSurface: { touchAction: 'none', cursor: 'pointer' },
  sideDragSurface: { touchAction: 'pan-y' },
};
