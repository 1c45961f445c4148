import type { ViewStyle } from 'react-native';

export interface ScrollBars {
  /** The width that a vertical scroll bar takes from the content beside it. */
  allowance(): number;
  /** Keeps that width free on both sides of a scroller, so that its content is centred with or without the bar. */
  evenGutters?: ViewStyle & { scrollbarGutter: string };
}
