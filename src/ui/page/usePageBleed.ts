import { createContext, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { scrollBars } from '@/platform/appearance/scrollBars';
import { layout } from '../theme/tokens';
import { centredColumn } from './columns';

/** The empty strip on each side of a wide page's content, as the nearest `Screen` measured it. */
export const PageGutter = createContext(0);

interface PageBleed {
  style: ViewStyle;
  scroll?: ViewStyle;
  content: ViewStyle;
}

/**
 * Stretches a scroller over the page's gutters, so that the wheel works there too, and keeps its content in place.
 * `inset` is the padding between page and scroller; `beside` is the width of a panel to the scroller's right.
 */
export function usePageBleed(inset = 0, beside = 0): PageBleed | null {
  const gutter = useContext(PageGutter);
  if (gutter === 0 && beside === 0) return null;

  const left = gutter + inset;
  const right = left + beside;
  const allowance = Math.min(scrollBars.allowance(), left);
  return {
    style: { marginLeft: -left, marginRight: -right },
    scroll: scrollBars.evenGutters,
    content:
      beside === 0
        ? centredColumn(layout.maxWidth - 2 * inset)
        : { marginLeft: left - allowance, marginRight: right - allowance },
  };
}
