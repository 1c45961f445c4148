import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { clamp } from '@/lib/values/numbers';
import { useShopView } from '@/state/shopView';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { PANEL, SHOP_PADDING, TILE_GAP } from '../../kit/measures';
import { useRoomBeside } from '../../kit/useRoomBeside';
import type { RowLayout } from '../../rows/ProductRow';

const MIN_TILE_WIDTH = 200;
const NARROW_WINDOW = 480;

export interface ResultsLayout {
  rows: RowLayout;
  columns: number;
}

function tileColumns(width: number): number {
  return clamp(Math.floor((width - 2 * SHOP_PADDING + TILE_GAP) / (MIN_TILE_WIDTH + TILE_GAP)), 2, 4);
}

export function useResultsLayout() {
  const wide = useWideLayout();
  const narrow = useWindowDimensions().width < NARROW_WINDOW;
  const grid = useShopView((view) => view.grid);
  const [columns, setColumns] = useState(tileColumns(0));
  const { fits: panelFits, measurePage } = useRoomBeside(PANEL.gap + PANEL.width);

  function measure({ nativeEvent }: LayoutChangeEvent) {
    // A browser reports no width for a screen that lies under another. Acting on it would lose the scroll position.
    if (nativeEvent.layout.width > 0) setColumns(tileColumns(nativeEvent.layout.width));
  }

  const tiles: ResultsLayout = { rows: wide ? 'wideTile' : 'phoneTile', columns };
  const layout: ResultsLayout = wide && !grid ? { rows: 'listRow', columns: 1 } : tiles;
  return { wide, narrow, layout, panelFits, measure, measurePage };
}
