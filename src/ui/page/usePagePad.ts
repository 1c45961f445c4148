import type { ViewStyle } from 'react-native';
import { space } from '../theme/tokens';
import { columnStyle } from './columns';
import { useWideLayout } from './useWideLayout';

const NARROW = { top: space.md, side: 20, gap: 22 };
const WIDE = { top: space.lg, side: space.xl, gap: space.lg };

/** The padding of a page's content. `top` is the safe-area inset, or 0 under a header. */
export function usePagePad(top: number, bottom: number = space.xxl, { column = false } = {}) {
  const pad = useWideLayout() ? WIDE : NARROW;
  return {
    width: '100%',
    paddingTop: top + pad.top,
    paddingHorizontal: column ? NARROW.side : pad.side,
    paddingBottom: bottom,
    gap: pad.gap,
    ...(column && columnStyle),
  } satisfies ViewStyle;
}
