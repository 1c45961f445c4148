import type { Pull, PullListener } from './pull.port';

/** A pull starts only at the top of every scroller under the finger, and never on what is itself dragged. */
function canPullFrom(target: EventTarget | null, frame: HTMLElement): boolean {
  if (target === frame || !(target instanceof Element)) return true;
  if (target.scrollTop > 0 || getComputedStyle(target).touchAction === 'none') return false;
  return canPullFrom(target.parentElement, frame);
}

function followTouch(frame: HTMLElement, start: TouchEvent, listener: PullListener): void {
  const [origin, second] = start.touches;
  if (!origin || second || !canPullFrom(start.target, frame)) return;
  const touching = new AbortController();
  let drag: number | null = null;

  const end = (reached: number | null) => {
    touching.abort();
    if (drag !== null) listener.onEnd(reached ?? 0);
  };
  const move = (event: TouchEvent) => {
    const { clientX, clientY } = event.touches[0] ?? origin;
    const down = clientY - origin.clientY;
    // The first move decides: any other direction is the browser's to scroll.
    if (drag === null && down < Math.abs(clientX - origin.clientX)) return end(null);
    if (event.cancelable) event.preventDefault();
    drag = down;
    listener.onMove(drag);
  };

  // A touch keeps reporting to where it began, even if a redraw has taken that out of the page.
  const touched = start.target instanceof HTMLElement ? start.target : frame;
  const { signal } = touching;
  touched.addEventListener('touchmove', move, { signal, passive: false });
  touched.addEventListener('touchend', () => end(drag), { signal });
  touched.addEventListener('touchcancel', () => end(null), { signal });
}

export const pull: Pull = {
  hasControl: false,
  watch(node, listener) {
    if (!(node instanceof HTMLElement)) return () => {};
    const follow = (start: TouchEvent) => followTouch(node, start, listener);
    node.addEventListener('touchstart', follow, { passive: true });
    return () => node.removeEventListener('touchstart', follow);
  },
};
