import { Keyboard } from 'react-native';
import type { KeyboardFrame, OnScreenKeyboard } from './keyboard.port';

/** The browser's own bars come and go too, but none is this tall. */
const MIN_KEYBOARD_HEIGHT = 120;

/** A browser tells of its keyboard only by showing less of the page. */
function frameIn(viewport: VisualViewport): KeyboardFrame | null {
  const pageHeight = document.documentElement.clientHeight;
  if (pageHeight - viewport.height * viewport.scale < MIN_KEYBOARD_HEIGHT) return null;
  const top = Math.round(viewport.offsetTop + viewport.height);
  return { top, height: Math.max(0, pageHeight - top) };
}

export const keyboard: OnScreenKeyboard = {
  watch(listener) {
    const viewport = window.visualViewport;
    if (!viewport) return () => {};
    let shown = frameIn(viewport) !== null;
    const report = () => {
      const frame = frameIn(viewport);
      if (frame || shown) listener(frame);
      shown = frame !== null;
    };
    const watching = new AbortController();
    viewport.addEventListener('resize', report, { signal: watching.signal });
    viewport.addEventListener('scroll', report, { signal: watching.signal });
    return () => watching.abort();
  },
  dismiss: () => Keyboard.dismiss(),
};
