import type { Gestures } from './gestures.port';

export const gestures: Gestures = {
  clearBrowserSelection() {},
  preventGestureDefault() {},
  swallowNextClick() {},
  lockBackgroundScroll: () => () => {},
  arrowKeys: () => ({}),
  selectsTextOnFocus: { selectTextOnFocus: true },
  focusStaysIn: () => false,
  ignoresHitSlop: false,
};
