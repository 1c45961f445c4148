/*
 * Filters shelf rows and puts them in order, for an aisle and for filters used on their own. An
 * aisle starts from its foods, and their incoming order survives unless the price sort or a
 * non-food aisle calls for another. A list by filters starts from the whole catalog, so it has to
 * find an order itself: by saving, or by how widely a product is sold and then by score. Each sort
 * runs on an array made for it, so the catalog's own order stays as it was.
 */
import type { Food } from '@/lib/catalog/food';
import type { Care } from '@/lib/catalog/quality/care';
import { qualityOf, scoreOf } from '@/lib/catalog/quality/foodQuality';
import type { Quality } from '@/lib/catalog/quality/records';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { NON_FOOD_SECTIONS, type SectionId } from '../aisles/tables/sections';
import { type ChainSet, offersAt } from '../basket/chains';
import { bestOffer, saving } from '../saving';
import { type Shelf, sectionRows } from '../shelf/shelf';
import { byUnitPrice, unitsByCount } from '../unitPrice';
import { type Filters, passesFilters } from './filters';
import type { AisleSort } from './sorts';

/** A product that this many chains sell is a tier above those that fewer do, whatever their scores. */
const TIER_CHAINS = [3, 7];
/**
 * For a row without a food, or with a non-food. Without a number here the score comparison would
 * give NaN.
 */
const NEUTRAL_SCORE = 50;

export interface ListChoice {
  chains: ChainSet;
  filters: Filters;
  care?: Care;
}

interface AisleChoice extends ListChoice {
  aisle: SectionId;
  aisleSort: AisleSort;
}

export function productQuality(food: Food | undefined, care?: Care): Quality | undefined {
  return food && !food.nonFood ? qualityOf(food, care) : undefined;
}

/** `foods` come in the order of score or name already. */
export function aisleList(shelf: Shelf, foods: readonly Food[], choice: AisleChoice): ShelfRow[] {
  const { chains, filters, aisle, aisleSort } = choice;
  const rows = sectionRows(shelf, foods, chains).filter((row) => passesFilters(row, filters, chains));
  // The units are counted after filtering, so that only the rows listed decide which unit is the
  // commonest.
  if (aisleSort === 'price') return rows.sort(byUnitPrice(chains, unitsByCount(rows)));
  if (aisleSort === 'name' || !NON_FOOD_SECTIONS.has(aisle)) return rows;
  // What "score" means in a non-food aisle: the most offers at the chosen chains first. Ties keep
  // the order of `foods`.
  return rows.sort((a, b) => offersAt(b.p, chains).length - offersAt(a.p, chains).length);
}

function biggestSavingFirst(rows: readonly ShelfRow[], chains: ChainSet): ShelfRow[] {
  return rows
    .map((row) => {
      const offer = bestOffer(row, chains);
      // A row without an offer counts as saving nothing, and sinks below those that save.
      return { row, saved: offer ? saving(offer) : 0 };
    })
    .sort((a, b) => b.saved - a.saved)
    .map(({ row }) => row);
}

function widelySoldAndGoodFirst(shelf: Shelf, rows: readonly ShelfRow[], chains: ChainSet, care?: Care): ShelfRow[] {
  function standingOf(row: ShelfRow) {
    const sellers = offersAt(row.p, chains).length;
    const food = shelf.foodOfRow.get(row.id);
    // Counts the thresholds reached: 2 sellers give tier 0, 3 to 6 give tier 1, and 7 or more give
    // tier 2.
    const tier = TIER_CHAINS.filter((least) => sellers >= least).length;
    return { row, sellers, tier, score: food && !food.nonFood ? scoreOf(food, care) : NEUTRAL_SCORE };
  }

  // Rows that no chosen chain sells drop out. Score decides only within a tier, and the exact
  // number of sellers only between equal scores.
  return rows
    .map(standingOf)
    .filter(({ sellers }) => sellers > 0)
    .sort((a, b) => b.tier - a.tier || b.score - a.score || b.sellers - a.sellers)
    .map(({ row }) => row);
}

/** Everything on the shelf that the filters let through. */
export function filterList(shelf: Shelf, { chains, filters, care }: ListChoice): ShelfRow[] {
  const rows = shelf.catalog.products.filter((row) => passesFilters(row, filters, chains));
  return filters.offers ? biggestSavingFirst(rows, chains) : widelySoldAndGoodFirst(shelf, rows, chains, care);
}
