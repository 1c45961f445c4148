import type { PressableProps, View, ViewStyle } from 'react-native';

export type PressHandlers = Pick<PressableProps, 'onPress' | 'onPressIn'>;

/** Keeps a browser's default behaviour out of the app's gestures. The phone needs none of it. */
export interface Gestures {
  clearBrowserSelection(): void;
  preventGestureDefault(event: { preventDefault(): void }): void;
  /** Call for a drag or a long press: a browser ends it with a click on whatever lies under the pointer by then. */
  swallowNextClick(): void;
  /**
   * Keeps the second half of a double tap from a control that has come under the finger since. A browser's page does so by
   * itself.
   */
  ignoreStrayTap(handlers: PressHandlers): PressHandlers;
  /** Holds the page behind a dialog still until the returned function is called. */
  lockBackgroundScroll(): () => void;
  /** Props that let the arrow keys step a control up (1) and down (-1). */
  arrowKeys(onStep: (direction: 1 | -1) => void): object;
  /** Props for a button that works on the field being typed in: a browser would take the focus from that field. */
  leavesFieldFocused?: object;
  /** Props for a field whose text is replaced by what is typed next. */
  selectsTextOnFocus: object;
  /** Whether a blur hands the focus to something in the group, as the Tab key does. */
  focusStaysIn(group: View | null, blur: { nativeEvent: object }): boolean;
  /** A browser ignores `hitSlop`, so there the app widens touch areas itself. */
  ignoresHitSlop: boolean;
  /** For a view that is dragged, so that the browser does not take the drag for a scroll. */
  dragSurface?: ViewStyle;
  /** The same for a view that is dragged sideways, inside a page that must still scroll up and down. */
  sideDragSurface?: ViewStyle;
}
