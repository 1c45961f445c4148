/*
 * Turns shelf rows into a grid of products and defines the bundle that the groups of results
 * share. Each row is joined here with its food, its quality and its open or picked state, so
 * ProductRow needs no access to the shelf or the search.
 */
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { productQuality } from '@/lib/prices/browse/lists';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Grid } from '../../kit/Grid';
import { TILE_GAP } from '../../kit/measures';
import { ProductRow, type RowActions } from '../../rows/ProductRow';
import type { FoundProducts } from '../state/useResults';
import type { ResultsLayout } from '../state/useResultsLayout';

/** What every group of results on the screen shares. */
export interface ProductList {
  shelf: Shelf;
  found: FoundProducts;
  layout: ResultsLayout;
  /** The list row whose offers are open. */
  expanded: string | null;
  actions: RowActions;
}

interface ProductGridProps {
  list: ProductList;
  /**
   * Just this group's part of the results; the rest comes from the shared list.
   */
  rows: readonly ShelfRow[];
  /** The chosen chains don't sell these, so every chain's offers count. */
  elsewhere?: boolean;
}

export function ProductGrid({ list: { shelf, found, layout, expanded, actions }, rows, elsewhere }: ProductGridProps) {
  // Lets Results pass empty slices freely without leaving an empty grid and its spacing behind.
  if (rows.length === 0) return null;
  return (
    <Grid columns={layout.columns} gap={TILE_GAP}>
      {rows.map((row) => {
        // A row without an entry gives undefined, which goes on to both the quality and the row.
        const food = shelf.foodOfRow.get(row.id);
        return (
          <ProductRow
            key={row.id}
            row={row}
            food={food}
            quality={productQuality(food, found.request.care)}
            layout={layout.rows}
            at={elsewhere ? null : found.request.chains}
            retailers={shelf.catalog.retailers}
            open={row.id === expanded}
            picked={row.id === found.picked}
            actions={actions}
          />
        );
      })}
    </Grid>
  );
}
