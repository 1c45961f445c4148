import type { DescribePage, SetUpPage } from './page.port';
import { installWebAppLock } from './webAppLock';

const STYLE_ID = 'velmaris-styles';
const SCROLL_MARK_MS = 900;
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

let pressed: Element | null = null;
let isStray = false;

/** A double or triple click is for one control: the rest of it is kept from whatever the first press has put there. */
function ignoreStrayPress(event: MouseEvent): void {
  if (event.type === 'mousedown') {
    const control = event.target instanceof Element ? event.target.closest('[tabindex]') : null;
    if (event.detail <= 1) pressed = control;
    isStray = pressed !== null && control !== pressed;
  }
  // A click that counts no presses is the keyboard's, or a screen reader's.
  if (!isStray || event.detail === 0) return;
  event.preventDefault();
  event.stopPropagation();
}

export const setUpPage: SetUpPage = (css) => {
  if (document.getElementById(STYLE_ID)) return;
  document.head.append(Object.assign(document.createElement('style'), { id: STYLE_ID, textContent: css }));
  document.addEventListener('scroll', markScrolling, { capture: true, passive: true });
  document.addEventListener('keydown', pressToggleWithSpace);
  document.addEventListener('keydown', followLinkWithEnter, { capture: true });
  document.addEventListener('mousedown', ignoreStrayPress, { capture: true });
  document.addEventListener('click', ignoreStrayPress, { capture: true });
  installWebAppLock();
};

export const describePage: DescribePage = ({ title, language }) => {
  document.title = title;
  document.documentElement.lang = language;
};
