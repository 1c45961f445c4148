import type { Pulse } from './pulse.port';

export const pulse: Pulse = {
  start(node) {
    // A style and not `animate`, which would go on for a screen that is drawn ahead and hidden. The delay counts from the
    // page's start, so that all that pulse do so together.
    if (node instanceof HTMLElement) {
      node.style.animation = `velmaris-pulse 1.6s ease-in-out ${-performance.now()}ms infinite`;
    }
    return true;
  },
};
