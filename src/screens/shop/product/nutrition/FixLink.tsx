import { useT } from '@/i18n/useT';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { isTypicalTable } from '@/lib/catalog/shelf/typicalTable';
import { barcodeOf } from '@/lib/prices/foodPrices';
import type { LabelLookup } from '@/lib/prices/product/useLabelLookup';
import { NoteLink } from '../Note';
import { openLabel } from '../productLinks';
import { ShelfTableLink } from './ShelfTableLink';

/** For a food whose values claim to be those on its pack. */
export function FixLink({ food, code }: Pick<LabelLookup, 'food' | 'code'>) {
  const t = useT();
  if (isPkFood(food)) return isTypicalTable(food) ? null : <ShelfTableLink target={food.externalId} code={code} fix />;

  const barcode = barcodeOf(food);
  if (!barcode) return null;
  return <NoteLink label={t.productFixNumbers} onPress={() => openLabel({ code: barcode, id: food.id })} />;
}
