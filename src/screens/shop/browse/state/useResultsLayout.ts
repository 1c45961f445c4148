/*
 * Works out how the results are laid out: list rows or tiles, how many columns, and how many
 * products fill the window. The window's size and the saved grid choice pick the kind of row,
 * while the column count comes from the measured width of the list. The caller therefore has to
 * attach both measure functions to its views.
 */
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
/** Of a product with the shortest texts. */
const ROW_HEIGHTS: Record<RowLayout, number> = { listRow: 136, wideTile: 150, phoneTile: 230 };

export interface ResultsLayout {
  rows: RowLayout;
  columns: number;
  /** As many products as fill the window. */
  screenful: number;
}

/**
 * Each of n tiles needs its width and a gap, except the last, so one gap is added before dividing.
 * A width of 0 gives the minimum of 2, which serves until the first measurement.
 */
function tileColumns(width: number): number {
  return clamp(Math.floor((width - 2 * SHOP_PADDING + TILE_GAP) / (MIN_TILE_WIDTH + TILE_GAP)), 2, 4);
}

export function useResultsLayout() {
  const wide = useWideLayout();
  const { width, height } = useWindowDimensions();
  const narrow = width < NARROW_WINDOW;
  const grid = useShopView((view) => view.grid);
  const [columns, setColumns] = useState(tileColumns(0));
  const { fits: panelFits, measurePage } = useRoomBeside(PANEL.gap + PANEL.width);

  function measure({ nativeEvent }: LayoutChangeEvent) {
    // A browser reports no width for a screen that lies under another. Acting on it would lose the scroll position.
    if (nativeEvent.layout.width > 0) setColumns(tileColumns(nativeEvent.layout.width));
  }

  // The grid choice counts on a wide layout alone; otherwise tiles are shown whatever was saved.
  const listed = wide && !grid;
  const rows = listed ? 'listRow' : wide ? 'wideTile' : 'phoneTile';
  const shownColumns = listed ? 1 : columns;
  // At a height of 900, list rows give 1 × 6 and phone tiles in two columns give 2 × 3. A window
  // lower than one row gives 0.
  const screenful = shownColumns * Math.floor(height / ROW_HEIGHTS[rows]);
  const layout: ResultsLayout = { rows, columns: shownColumns, screenful };
  return { wide, narrow, layout, panelFits, measure, measurePage };
}
