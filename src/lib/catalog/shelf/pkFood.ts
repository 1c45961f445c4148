import { idFromSlug } from '@/lib/ids/idFromSlug';
import { unique } from '@/lib/values/lists';
import type { Food, NonFood, NonFoodSection } from '../food';
import { compactMicros } from '../micros';
import { forEachSlices, mapSlices, type Work } from '../slices';
import { PK_PREFIX } from './pkId';
import { isNonFoodRow, type ShelfRow, unitOfRow } from './records';
import { shelfKind } from './shelfKind';
import { packGramsOfRow } from './sizes/packSize';

const SECTIONS = new Map<string, NonFoodSection>([
  ['Προσωπική Φροντίδα', 'care'],
  ['Καθαριότητα', 'cleaning'],
  ['Βρεφικά', 'baby'],
  ['Είδη για Κατοικίδια', 'pets'],
]);

export const NON_FOOD_SECTION_NAMES = [...SECTIONS.keys()];

/** What people ask for, where neither a pack nor its shelf says it: spaghetti is pasta. */
const KIND_NAMES = new Map<string | undefined, readonly string[]>([
  ['pasta', ['μακαρόνια', 'ζυμαρικά', 'pasta']],
  ['cheese', ['τυρί', 'cheese']],
  ['feta', ['τυρί', 'cheese']],
  ['legumes', ['όσπρια', 'pulses']],
  ['deli', ['αλλαντικά', 'cold cuts']],
  ['plant-drink', ['φυτικό γάλα', 'plant milk']],
  ['chips', ['τσιπς', 'chips']],
  ['nuts', ['ξηροί καρποί', 'nuts']],
]);

function foodIdOf(row: ShelfRow): string {
  return idFromSlug(`pk-${row.id}`);
}

function tagsOf(row: ShelfRow): string[] {
  const tags = ['greek', 'supermarket'];
  if (row.v === 'typical') tags.push('typical');
  if (row.ms === 'g') tags.push('weighed');
  else if (row.ms === 'ml' || unitOfRow(row) === 'l') tags.push('liquid');
  return tags;
}

function aliasesOf(row: ShelfRow): string[] {
  const names = [row.n, row.e, row.b, row.ce, row.c].map((text = '') => text.trim().toLowerCase());
  return unique([...names, ...(KIND_NAMES.get(row.k) ?? [])]).filter(Boolean);
}

function nonFoodOf(row: ShelfRow): NonFood {
  return { section: SECTIONS.get(row.r ?? '') ?? 'cleaning', shelf: row.c ?? '', shelfEn: row.ce };
}

/** The product as the row lists it: its names, energy and serving are not yet prepared for logging. */
export function pkFood(row: ShelfRow): Food {
  const packGrams = packGramsOfRow(row);
  const [kcal100g = 0, protein100g = 0, carb100g = 0, fat100g = 0, fiberG, sugarsG, satFatG, sodiumMg] = row.t;
  return {
    id: foodIdOf(row),
    source: 'greek_catalog',
    externalId: PK_PREFIX + row.id,
    nameEn: row.e || row.n,
    nameEl: row.n,
    aliases: aliasesOf(row),
    cuisineTags: tagsOf(row),
    kcal100g,
    protein100g,
    carb100g,
    fat100g,
    typicalPlatedGrams: packGrams,
    dataType: 'branded',
    micros: compactMicros({ fiberG, sugarsG, satFatG, sodiumMg }),
    kind: isNonFoodRow(row) ? 'pack' : (shelfKind(row) ?? undefined),
    drink: row.dr === undefined ? undefined : row.dr === 1,
    nova: row.nv || undefined,
    group: row.g || undefined,
    vegShare: row.vs || undefined,
    packGrams: packGrams ?? undefined,
    chains: row.p.length,
    nonFood: isNonFoodRow(row) ? nonFoodOf(row) : undefined,
  };
}

/**
 * The food of each row, in order. Food ids are short hashes, so among thousands of rows two may get the same: the row
 * with the smaller id keeps it, whatever the order of the catalog.
 */
export function* pkFoodsSlices(rows: readonly ShelfRow[]): Work<Food[]> {
  const owners = new Map<string, string>();
  yield* forEachSlices(rows, (row) => {
    const foodId = foodIdOf(row);
    const owner = owners.get(foodId);
    if (owner === undefined || row.id < owner) owners.set(foodId, row.id);
  });
  return yield* mapSlices(rows, (row) => {
    const food = pkFood(row);
    return owners.get(food.id) === row.id ? food : { ...food, id: idFromSlug(`pk-${row.id}-2`) };
  });
}
