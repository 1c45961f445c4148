import { Keyboard } from 'react-native';
import type { KeyboardFrame, OnScreenKeyboard } from './keyboard.port';

/** The browser's own bars come and go too, but none is this tall. */
const MIN_KEYBOARD_HEIGHT = 120;
const STAND_IN_MS = 2000;

let standIn: HTMLInputElement | null = null;

/** A browser tells of its keyboard only by showing less of the page. */
function frameIn(viewport: VisualViewport): KeyboardFrame | null {
  const pageHeight = document.documentElement.clientHeight;
  if (pageHeight - viewport.height * viewport.scale < MIN_KEYBOARD_HEIGHT) return null;
  const top = Math.round(viewport.offsetTop + viewport.height);
  return { top, height: Math.max(0, pageHeight - top) };
}

/** Raises the keyboard for an unseen field, from which the real one takes it over with what was typed. */
function primeKeyboard(): void {
  if (document.activeElement instanceof HTMLInputElement) return;
  const field = document.createElement('input');
  field.ariaHidden = 'true';
  field.tabIndex = -1;
  // Safari zooms in on a field with smaller type.
  field.style.cssText = 'position:fixed;top:0;height:0;opacity:0;font-size:16px';
  document.body.append(field);
  field.focus({ preventScroll: true });
  setTimeout(() => field.remove(), STAND_IN_MS);
  standIn = field;
}

function passOnTyped(): void {
  const typed = standIn?.isConnected && standIn.value;
  standIn?.remove();
  // As if typed, so that the field reports it and the next letter follows it.
  if (typed) document.execCommand('insertText', false, typed);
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
  passOnTyped,
};
