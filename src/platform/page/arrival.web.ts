import type { Arrival } from './arrival.port';

/** The page's code may have to be fetched first. A page that comes later than this came by another way. */
const EXPECTED_WITHIN_MS = 1500;
const FADE = { duration: 160, easing: 'ease-out' };

let expectedUntil = 0;

export const arrival: Arrival = {
  arriveSoftly(go) {
    expectedUntil = performance.now() + EXPECTED_WITHIN_MS;
    return go();
  },
  receive(node) {
    if (!(node instanceof HTMLElement) || performance.now() > expectedUntil) return;
    expectedUntil = 0;
    if (!matchMedia('(prefers-reduced-motion: reduce)').matches) node.animate({ opacity: [0, 1] }, FADE);
  },
};
