import { gestures } from '../input/gestures';

const WEB_APP_VIEWPORT =
  'width=device-width, initial-scale=1, maximum-scale=1, minimum-scale=1, user-scalable=no, viewport-fit=cover';

/** Safari ignores `user-scalable`, and zooms through events of its own. */
const SAFARI_PINCH_EVENTS = ['gesturestart', 'gesturechange', 'gestureend'];

function isEditableTarget(element: HTMLElement): boolean {
  return element.isContentEditable || element.closest('input, textarea, select, [role="textbox"]') !== null;
}

/** A text field, or a text that was marked `selectable`. */
function isSelectable(target: EventTarget | null): boolean {
  // A selection starts on a text node.
  const element = target instanceof Text ? target.parentElement : target;
  if (!(element instanceof HTMLElement)) return false;
  return isEditableTarget(element) || getComputedStyle(element).getPropertyValue('-webkit-user-select') === 'text';
}

function lockWebViewport(): void {
  const meta = document.querySelector('meta[name="viewport"]') ?? document.createElement('meta');
  document.head.append(Object.assign(meta, { name: 'viewport', content: WEB_APP_VIEWPORT }));
}

function refusePinch(move: TouchEvent): void {
  if (move.touches.length > 1 && move.cancelable) move.preventDefault();
}

function refuseMenu(event: Event): void {
  if (isSelectable(event.target)) return;
  event.preventDefault();
  gestures.clearBrowserSelection();
}

function refuseSelection(event: Event): void {
  if (!isSelectable(event.target)) event.preventDefault();
}

/** For the life of the page: no pinch zoom, and no selection or context menu outside text fields. */
export function installWebAppLock(): void {
  lockWebViewport();
  for (const name of SAFARI_PINCH_EVENTS) {
    document.addEventListener(name, gestures.preventGestureDefault, { passive: false });
  }
  document.addEventListener('touchmove', refusePinch, { passive: false });
  document.addEventListener('contextmenu', refuseMenu);
  document.addEventListener('selectstart', refuseSelection);
}
