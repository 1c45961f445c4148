/*
 * Shows placeholders while the shelf or a search is being waited for. A layout gives product
 * skeletons in the same grid that the products will use, and null gives the skeleton of the aisle
 * strip.
 */
import { useT } from '@/i18n/useT';
import { Loading } from '@/ui/notices/Loading';
import { AisleStripSkeleton } from '../../aisles/AisleStrip';
import { Grid } from '../../kit/Grid';
import { TILE_GAP } from '../../kit/measures';
import type { ResultsLayout } from '../state/useResultsLayout';
import { ShopRowSkeleton, ShopTileSkeleton } from './ShopSkeletons';

const SKELETON_ROWS = 5;
/**
 * Lines, not tiles: with 3 columns this makes 6 tiles, so the last line is always full.
 */
const SKELETON_TILE_LINES = 2;

interface ShelfLoadingProps {
  /** Of the products that are awaited; null awaits the aisles. */
  layout: ResultsLayout | null;
  label?: string;
}

export function ShelfLoading({ layout, label }: ShelfLoadingProps) {
  const t = useT();
  return (
    <Loading label={label ?? t.shopLoading}>
      {layout ? <ProductSkeletons {...layout} /> : <AisleStripSkeleton />}
    </Loading>
  );
}

function ProductSkeletons({ rows, columns }: ResultsLayout) {
  const listed = rows === 'listRow';
  // The numbers from 0 up serve as keys, which is sound because the placeholders have no state or
  // identity of their own.
  const places = [...Array(listed ? SKELETON_ROWS : SKELETON_TILE_LINES * columns).keys()];
  return (
    <Grid columns={columns} gap={TILE_GAP}>
      {places.map((place) =>
        listed ? <ShopRowSkeleton key={place} /> : <ShopTileSkeleton key={place} band={rows === 'phoneTile'} />,
      )}
    </Grid>
  );
}
