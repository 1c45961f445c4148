import type { PackSuggestion } from '@/lib/barcode/label/readings';
import type { Food } from '@/lib/catalog/food';
import type { ScoredFood } from '@/lib/catalog/search/ranking/score';
import { scoreFoods } from '@/lib/catalog/search/ranking/scoreFoods';
import { pkFood } from '@/lib/catalog/shelf/pkFood';
import { isNonFoodRow, type ShelfCatalog, type ShelfRow } from '@/lib/catalog/shelf/records';
import { uniqueBy } from '@/lib/values/lists';
import { hasSize } from '../shelf/rowSize';
import type { PackFront } from './packFront';

const MOST_SUGGESTIONS = 5;
/** Of the words of the pack's name. Within one brand a few say much; across the whole shelf it takes most. */
const LEAST_SHARE = { ofBrand: 0.3, ofShelf: 0.7 };

function shareHit({ hits, tokens }: ScoredFood): number {
  return hits / tokens;
}

/** Never another brand's product: whoever picks a suggestion proposes that this barcode is that product. */
function ofBrand(foods: Food[], brand: string): Food[] {
  return scoreFoods(foods, brand).flatMap((scored) => (shareHit(scored) === 1 ? [scored.food] : []));
}

/** Finds the shelf products that a pack could be, the likeliest first. */
export function packSuggester(
  shelf: ShelfCatalog,
): (front: Omit<PackFront, 'unit' | 'barcodeSeen'>) => PackSuggestion[] {
  // Made at the first photo, not at the start: a real shelf has many thousand rows.
  let rows: Map<Food, ShelfRow> | undefined;

  return ({ brand, name, nameEn, quantity }) => {
    rows ??= new Map(shelf.products.filter((row) => !isNonFoodRow(row)).map((row) => [pkFood(row), row]));
    const foods = brand ? ofBrand([...rows.keys()], brand) : [...rows.keys()];
    const leastShare = brand ? LEAST_SHARE.ofBrand : LEAST_SHARE.ofShelf;
    const queries = name || nameEn ? [name, nameEn] : [brand];

    const matches = queries
      .flatMap((query) => (query ? scoreFoods(foods, query) : []))
      .flatMap((scored) => {
        const [row, share] = [rows?.get(scored.food), shareHit(scored)];
        return row && share >= leastShare ? [{ ...scored, share, id: row.id, sameSize: hasSize(row, quantity) }] : [];
      })
      .sort((a, b) => b.share - a.share || Number(b.sameSize) - Number(a.sameSize) || b.score - a.score);
    return uniqueBy(matches, ({ id }) => id)
      .slice(0, MOST_SUGGESTIONS)
      .map(({ id, sameSize }) => ({ id, sameSize }));
  };
}
