import type { Pulse } from './pulse.port';

const BEAT = { duration: 1600, iterations: Number.POSITIVE_INFINITY };

export const pulse: Pulse = {
  start(node) {
    const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
    if (node instanceof HTMLElement && !still) {
      // From the page's own start, so that all that pulse do so together.
      node.animate({ opacity: [1, 0.45, 1], easing: 'ease-in-out' }, BEAT).startTime = 0;
    }
    return true;
  },
};
