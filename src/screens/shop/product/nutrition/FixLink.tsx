/*
 * Picks the link for correcting a food's numbers: a shelf product goes through ShelfTableLink,
 * another food with a barcode opens the label page directly, and one without a barcode gets
 * nothing.
 */
import { useT } from '@/i18n/useT';
import type { LabelLookup } from '@/lib/barcode/label/useLabelLookup';
import { barcodeOf } from '@/lib/catalog/packs/foodPrices';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { isTypicalTable } from '@/lib/catalog/shelf/typicalTable';
import { NoteLink } from '../Note';
import { openLabel } from '../productLinks';
import { ShelfTableLink } from './ShelfTableLink';

/** For a food whose values claim to be those on its pack. */
export function FixLink({ food, code }: Pick<LabelLookup, 'food' | 'code'>) {
  const t = useT();
  // LabelNotes already offers a link for typical tables.
  if (isPkFood(food)) return isTypicalTable(food) ? null : <ShelfTableLink target={food.externalId} code={code} fix />;

  const barcode = barcodeOf(food);
  if (!barcode) return null;
  return <NoteLink label={t.productFixNumbers} onPress={() => openLabel({ code: barcode, id: food.id })} />;
}
