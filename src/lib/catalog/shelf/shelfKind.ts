/*
 * Adjusts the picture kind that a row lists, judging by its names, shelf and label. An unknown
 * kind ends in null before any adjustment, and the soda water check comes before the one for
 * dishes.
 */
import { isKind, type PictureKind } from '../kinds/pictureKind';
import { foldSearchText } from '../search/fold';
import type { ShelfRow } from './records';

// These patterns are tested against folded text.
const SODA_WATER = /(^| )(σοδα|soda)( |$)/;
/**
 * Mostly word stems, matched anywhere in the Greek or English name; a single hit keeps the product
 * a soda.
 */
const FLAVOURED =
  /αναψυκτικ|λεμον|lemon|lime|λαιμ|ginger|τζιντζερ|grapefruit|γκρειπφρουτ|cranberry|ροδι|tonic|τονικ|πορτοκαλ|orange|μανταριν|cola|κολα|γκαζοζα|pink|mojito|elderflower|φρουτ|fruit|ζαχαρ|sugar/;
const COOKED = /προψημ|ψητ|μαγειρεμ|ετοιμ|σαλτσα|cooked|grilled|sauce/;

const SODA_WATER_MAX_KCAL = 5;

const COOKED_DISHES: readonly PictureKind[] = ['saganaki', 'souvlaki', 'gyros-pita', 'keftedes'];
const KIND_OF_SHELF = new Map<string | undefined, PictureKind>([
  ['Τυριά', 'cheese'],
  ['Μιξ Τυριών', 'cheese'],
  ['Μικρά Τυράκια', 'cheese'],
  ['Μπλε Τυρί', 'cheese'],
  ['Λευκό Τυρί', 'feta'],
  ['Πουλερικά', 'chicken'],
]);

function foldedNames(row: ShelfRow): string {
  return foldSearchText(`${row.n} ${row.e ?? ''}`);
}

function isSodaWater(row: ShelfRow): boolean {
  const names = foldedNames(row);
  // Only a label counts, as a typical table describes the shelf and not this product.
  const labelShowsEnergy = row.v === 'label' && (row.t[0] ?? 0) > SODA_WATER_MAX_KCAL;
  return SODA_WATER.test(names) && !FLAVOURED.test(names) && !labelShowsEnergy;
}

/** The row's picture kind, except that soda water is water, and a dish's raw cheese or chicken is not yet the dish. */
export function shelfKind(row: ShelfRow): PictureKind | null {
  if (!isKind(row.k)) return null;
  if (row.k === 'soda' && isSodaWater(row)) return 'water';

  const rawKind = KIND_OF_SHELF.get(row.c);
  // A saganaki on a cheese shelf becomes cheese, unless its name has a cooking word such as the
  // stem for pre-baked.
  return rawKind && COOKED_DISHES.includes(row.k) && !COOKED.test(foldedNames(row)) ? rawKind : row.k;
}
