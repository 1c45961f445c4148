import { isStrayTap, NO_TAP, type Tap } from '../input/doubleTap';
import type { DescribePage, SetUpPage } from './page.port';
import { installWebAppLock } from './webAppLock';

const STYLE_ID = 'velmaris-styles';
const SCROLL_MARK_MS = 900;
/** How far a pointer may stray while it presses, in pixels. */
const PRESS_WOBBLE = 10;
const TOGGLES = '[role="radio"], [role="checkbox"], [role="switch"], [role="tab"]';

const scrollMarkTimers = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

/** The style sheet shows a scroll bar only on an element with this mark. */
function markScrolling({ target }: Event): void {
  if (!(target instanceof HTMLElement)) return;
  target.toggleAttribute('data-scrolling', true);
  clearTimeout(scrollMarkTimers.get(target));
  const timer = setTimeout(() => target.removeAttribute('data-scrolling'), SCROLL_MARK_MS);
  scrollMarkTimers.set(target, timer);
}

/** React Native for Web gives the space bar to buttons alone. */
function pressToggleWithSpace(event: KeyboardEvent): void {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLDivElement) || !target.matches(TOGGLES)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/** React Native for Web leaves Enter on a link to the browser, which follows only a real anchor. */
function followLinkWithEnter({ key, repeat, target }: KeyboardEvent): void {
  if (key === 'Enter' && !repeat && target instanceof HTMLDivElement && target.matches('[role="link"]')) target.click();
}

function controlOf(target: EventTarget | null): HTMLElement | null {
  return target instanceof Element ? target.closest<HTMLElement>('[tabindex], input, textarea') : null;
}

let pointerDown: PointerEvent | null = null;
let pressed = NO_TAP;
let isStray = false;

/** A browser counts taps together only when they come faster than many people make them. */
function isRepeated({ detail }: MouseEvent, press: Tap): boolean {
  return detail > 1 || (pointerDown?.pointerType === 'touch' && isStrayTap(pressed, press));
}

/** A double or triple click is for one control: the rest of it is kept from whatever the first press has put there. */
function ignoreStrayPress(event: MouseEvent): void {
  if (event.type === 'mousedown') {
    // A finger's press reports this only as it lifts, when the page may have moved.
    const control = controlOf(pointerDown?.target ?? null);
    const press = { control, at: event.timeStamp, x: event.clientX, y: event.clientY };
    isStray = pressed.control !== null && control !== pressed.control && isRepeated(event, press);
    if (!isStray) pressed = press;
  }
  // A click that counts no presses is the keyboard's, or a screen reader's.
  if (!isStray || event.detail === 0) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

/** A screen that another one covers keeps its controls. */
function isOnCoveredScreen(control: HTMLElement): boolean {
  return control.getClientRects().length === 0 || getComputedStyle(control).visibility === 'hidden';
}

/**
 * A press is for the control that it began on, even if the page has moved that from under the pointer since. One that was
 * dragged off it is for none, though the browser then clicks whatever holds both places.
 */
function followMovedControl(event: PointerEvent): void {
  if (event.type === 'pointerdown') pointerDown = event;
  if (!pointerDown || event.detail === 0) return;
  const { target, clientX, clientY } = pointerDown;
  const control = controlOf(target);
  const strayed = Math.hypot(event.clientX - clientX, event.clientY - clientY) > PRESS_WOBBLE;
  const found = strayed ? event.target : document.elementFromPoint(clientX, clientY);
  if (control === controlOf(found)) return;
  event.preventDefault();
  event.stopPropagation();
  if (strayed || !control || isOnCoveredScreen(control)) return;
  // A finger's press gives the focus only as it lifts, so to what lies there by then.
  control.focus();
  control.click();
}

export const setUpPage: SetUpPage = (css) => {
  if (document.getElementById(STYLE_ID)) return;
  document.head.append(Object.assign(document.createElement('style'), { id: STYLE_ID, textContent: css }));
  document.addEventListener('scroll', markScrolling, { capture: true, passive: true });
  document.addEventListener('keydown', pressToggleWithSpace);
  document.addEventListener('keydown', followLinkWithEnter, { capture: true });
  document.addEventListener('mousedown', ignoreStrayPress, { capture: true });
  document.addEventListener('click', ignoreStrayPress, { capture: true });
  document.addEventListener('pointerdown', followMovedControl, { capture: true });
  document.addEventListener('click', followMovedControl, { capture: true });
  installWebAppLock();
};

export const describePage: DescribePage = ({ title, language }) => {
  document.title = title;
  document.documentElement.lang = language;
};
