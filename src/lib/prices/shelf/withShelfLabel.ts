/*
 * Builds a new shelf in which one product carries the amounts of its label. The new food and row
 * are made once, and these two objects then replace the old ones in every list and map, found by
 * identity. Merged ids follow along because they hold the same object as their keeper.
 */
import type { Food } from '@/lib/catalog/food';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { withRealLabel } from '../label/realLabel';
import type { Shelf } from './shelf';

/** A row writes 0 for what is unknown. */
function rowTableOf({ kcal100g, protein100g, carb100g, fat100g, micros }: Food): number[] {
  const { fiberG, sugarsG, satFatG, sodiumMg } = micros;
  // The order is that of a row's `t`, which is read by position.
  return [kcal100g, protein100g, carb100g, fat100g, fiberG, sugarsG, satFatG, sodiumMg].map((amount) => amount ?? 0);
}

function swappedInList<Item>(list: readonly Item[], old: Item, next: Item): Item[] {
  return list.map((item) => (item === old ? next : item));
}

function swappedInMap<Item>(map: ReadonlyMap<string, Item>, old: Item, next: Item): Map<string, Item> {
  return new Map(Array.from(map, ([key, item]) => [key, item === old ? next : item]));
}

/** The shelf in which one product carries its real label, under every id that it goes by. */
export function withShelfLabel(shelf: Shelf, rowId: string, table: LabelTable): Shelf {
  const oldRow = shelf.rows.get(rowId);
  const oldFood = shelf.foodOfRow.get(rowId);
  // An unknown id gives back the same shelf object, so nothing counts as changed.
  if (!oldRow || !oldFood) return shelf;

  const food = withRealLabel(oldFood, table);
  const row = { ...oldRow, t: rowTableOf(food), v: 'label' };
  // A copy, since setting an aisle in the old map would change the old shelf.
  const aisles = new Map(shelf.aisles);
  if (row.c) aisles.set(row.c, swappedInList(aisles.get(row.c) ?? [], oldRow, row));

  return {
    catalog: { ...shelf.catalog, products: swappedInList(shelf.catalog.products, oldRow, row) },
    rows: swappedInMap(shelf.rows, oldRow, row),
    foods: swappedInList(shelf.foods, oldFood, food),
    rowOfFood: swappedInMap(shelf.rowOfFood, oldRow, row),
    foodOfRow: swappedInMap(shelf.foodOfRow, oldFood, food),
    aisles,
  };
}
