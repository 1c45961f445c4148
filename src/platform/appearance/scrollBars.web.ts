/*
 * Measures the width of a scroll bar on the first request and keeps it for later ones.
 */
import type { ScrollBars } from './scrollBars.port';

let allowance: number | undefined;

function measureAllowance(): number {
  const probe = document.body.appendChild(document.createElement('div'));
  // The stable gutter reserves room for a bar even though the probe is empty. With a bar of 15px,
  // 100 - 85 gives 15; bars that lie over the content give 0.
  probe.style.cssText = 'position: absolute; width: 100px; overflow-y: auto; scrollbar-gutter: stable';
  const width = probe.offsetWidth - probe.clientWidth;
  probe.remove();
  return width;
}

export const scrollBars: ScrollBars = {
  allowance() {
    allowance ??= measureAllowance();
    return allowance;
  },
  evenGutters: { scrollbarGutter: 'stable both-edges' },
};
