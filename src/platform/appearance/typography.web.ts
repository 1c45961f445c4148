import { foreground } from '../app/foreground';
import type { Typography } from './typography.port';

const BROWSER_DEFAULT = { font: 'medium sans-serif', size: 16 };
/** Safari on a phone has no default font size to set, but this keyword follows the system's text size. */
const IOS_DEFAULT = { font: '-apple-system-body', size: 17 };

const listeners = new Set<() => void>();
let scale: number | undefined;

function measureScale(): number {
  const onIos = navigator.maxTouchPoints > 0 && CSS.supports('font', IOS_DEFAULT.font);
  const { font, size } = onIos ? IOS_DEFAULT : BROWSER_DEFAULT;
  const probe = document.body.appendChild(document.createElement('span'));
  probe.style.font = font;
  const measured = Number.parseFloat(getComputedStyle(probe).fontSize);
  probe.remove();
  return measured / size || 1;
}

/** No event tells of a new text size. The reader has to leave the page to set one, so it is measured on return. */
function followScale(): number {
  foreground.watch(() => {
    scale = measureScale();
    for (const listener of listeners) listener();
  });
  return measureScale();
}

export const typography: Typography = {
  // Without the quotes CSS drops a name such as Source Sans 3.
  fontFamily: (name, generic) => `"${name}", ${generic}`,
  readWebFontScale() {
    scale ??= followScale();
    return scale;
  },
  watchWebFontScale(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
