import type { BarcodeLink } from '@/lib/barcode/lookup/barcodeLink';
import type { Food } from '@/lib/catalog/food';
import { hrefOf } from '@/shell/navigation/path';

/** The page of the product that a barcode is linked to. It says so, and lets the user dispute the link. */
export function productOfLink({ id }: Food, { code, pending }: BarcodeLink, mode?: 'pick') {
  const params = { ...(mode && { mode }), barcode: code, linked: '1', ...(pending && { pending: '1' }) };
  return hrefOf(`/product/${id}?${new URLSearchParams(params)}`);
}
