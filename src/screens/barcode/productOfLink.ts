import type { Href } from 'expo-router';
import type { BarcodeLink } from '@/lib/barcode/lookup/barcodeLink';
import type { Food } from '@/lib/catalog/food';

/** The page of the product that a barcode is linked to. It says so, and lets the user dispute the link. */
export function productOfLink({ id }: Food, { code, pending }: BarcodeLink, mode?: 'pick'): Href {
  const params = { id, ...(mode && { mode }), barcode: code, linked: '1', ...(pending && { pending: '1' }) };
  return { pathname: '/product/[id]', params };
}
