import { type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { groupBy } from '@/lib/values/lists';
import { type ChainSet, isChosen } from './basket/chains';

const USUAL_UNITS = ['kg', 'l', 'pcs'];

/** The lowest price per kilo, litre or piece at the chosen chains. */
export function unitPriceAt(row: ShelfRow, chains: ChainSet): number | null {
  let lowest: number | null = null;
  for (const [chain, , perUnit] of row.p) {
    if (perUnit > 0 && isChosen(chain, chains)) lowest = Math.min(perUnit, lowest ?? perUnit);
  }
  return lowest;
}

/** The rows' units, the most common first. */
export function unitsByCount(rows: readonly ShelfRow[]): string[] {
  return [...groupBy(rows, unitOfRow)].sort(([, a], [, b]) => b.length - a.length).map(([unit]) => unit);
}

/** Cheapest first, unit by unit: a price per piece says nothing beside one per kilo. Rows without one come last. */
export function byUnitPrice(
  chains: ChainSet,
  units: readonly string[] = USUAL_UNITS,
): (a: ShelfRow, b: ShelfRow) => number {
  function unitRank(row: ShelfRow): number {
    const rank = units.indexOf(unitOfRow(row));
    return rank < 0 ? units.length : rank;
  }

  return (a, b) => {
    const priceA = unitPriceAt(a, chains);
    const priceB = unitPriceAt(b, chains);
    if (priceA === null || priceB === null) return Number(priceA === null) - Number(priceB === null);
    return unitRank(a) - unitRank(b) || priceA - priceB;
  };
}
