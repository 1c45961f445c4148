import type { Food } from '@/lib/catalog/food';
import type { Quality } from '@/lib/catalog/quality/records';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import type { RowFacts } from '@/lib/prices/browse/rowFacts';

/** What the three layouts of a product, and their parts, draw from. */
export interface ShownProduct extends RowFacts {
  row: ShelfRow;
  food?: Food;
  /** None for what isn't food. */
  quality?: Quality;
  chainName(chainId: string): string;
  onOpen(): void;
}

export interface ProductProps {
  product: ShownProduct;
}
