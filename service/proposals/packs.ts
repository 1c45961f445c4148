/*
 * Converts label forms and shelf rows into the pack shape that the rest of the service compares
 * and shows. Both go through valuesOf, which fixes the order of the table's eight figures, and
 * tableOfPack turns a pack back into that order.
 */
import { type LabelForm, packSizeOfForm, tableOfForm } from '@/lib/barcode/label/form';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { hasGreekLetter } from '@/lib/catalog/search/fold';
import { type ShelfRow, unitOfRow } from '@/lib/catalog/shelf/records';
import { packGramsOfRow } from '@/lib/catalog/shelf/sizes/packSize';
import { packKindOf } from '../off/kinds/packKind';

function valuesOf(table: readonly (number | null)[]) {
  // The first four figures fall back to 0 and the others to null, meaning not stated. A row with t
  // of [70] gives 70 kcal, 0 g protein and fiberG null.
  const [kcal, protein, carbs, fat, fiberG = null, sugarsG = null, satFatG = null, sodiumMg = null] = table;
  const main = { kcal100g: kcal ?? 0, protein100g: protein ?? 0, carb100g: carbs ?? 0, fat100g: fat ?? 0 };
  return { ...main, fiberG, sugarsG, satFatG, sodiumMg };
}

/**
 * The order must match the destructuring in valuesOf, or figures would change places.
 */
export function tableOfPack(pack: OffPack): LabelTable {
  const { kcal100g, protein100g, carb100g, fat100g, fiberG, sugarsG, satFatG, sodiumMg } = pack;
  return [kcal100g, protein100g, carb100g, fat100g, fiberG, sugarsG, satFatG, sodiumMg];
}

/** Of a form that has passed its checks. */
export function packOfForm(form: LabelForm, barcode: string | null): OffPack {
  const { name, nameEn } = form;
  const values = { ...valuesOf(tableOfForm(form) ?? []), liquid: form.unit === 'ml' };
  return {
    nameEn: nameEn || name,
    nameEl: hasGreekLetter(name.toLowerCase()) ? name : null,
    brand: form.brand || null,
    barcode,
    ...values,
    packGrams: packSizeOfForm(form),
    kind: packKindOf({ names: [nameEn, name] }, values),
    proposed: true,
  };
}

export function isLiquidRow(row: ShelfRow): boolean {
  // The row's own ms decides when it is set, and the unit is consulted otherwise.
  return row.ms ? row.ms === 'ml' : unitOfRow(row) === 'l';
}

export function packOfRow(row: ShelfRow): OffPack {
  const names = { nameEn: row.e || row.n, nameEl: row.n, brand: row.b ?? null };
  return { ...names, barcode: null, ...valuesOf(row.t), packGrams: packGramsOfRow(row), liquid: isLiquidRow(row) };
}
