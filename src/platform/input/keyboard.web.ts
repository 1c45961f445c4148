import { Keyboard } from 'react-native';
import type { KeyboardFrame, OnScreenKeyboard } from './keyboard.port';
import { mouse } from './mouse';

/** The browser's own bars come and go too, but none is this tall. */
const MIN_KEYBOARD_HEIGHT = 120;
const STAND_IN_MS = 2000;

/** A browser tells of its keyboard only by showing less of the page. */
function frameIn(viewport: VisualViewport): KeyboardFrame | null {
  const pageHeight = document.documentElement.clientHeight;
  if (pageHeight - viewport.height * viewport.scale < MIN_KEYBOARD_HEIGHT) return null;
  const top = Math.round(viewport.offsetTop + viewport.height);
  return { top, height: Math.max(0, pageHeight - top) };
}

/** Raises the keyboard for an unseen field, from which the real one takes it over. */
function primeKeyboard(): void {
  if (mouse.isPresent() || document.activeElement instanceof HTMLInputElement) return;
  const standIn = document.createElement('input');
  standIn.ariaHidden = 'true';
  standIn.tabIndex = -1;
  // Safari zooms in on a field with smaller type.
  standIn.style.cssText = 'position:fixed;top:0;height:0;opacity:0;font-size:16px';
  document.body.append(standIn);
  standIn.focus({ preventScroll: true });
  setTimeout(() => standIn.remove(), STAND_IN_MS);
}

export const keyboard: OnScreenKeyboard = {
  standsOnInset: false,
  watch(listener) {
    const viewport = window.visualViewport;
    if (!viewport) return () => {};
    let shown = false;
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
  isTyping: () => document.activeElement?.matches('input, textarea') ?? false,
  dismiss: () => Keyboard.dismiss(),
  // Still within the press, but after a dialog that the press closes has let go of the focus.
  prime: () => queueMicrotask(primeKeyboard),
};
