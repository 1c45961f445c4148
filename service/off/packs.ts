import type { OffBarcodeReply, OffSearchReply } from '@/lib/barcode/lookup/offPack';
import { uniqueBy } from '@/lib/values/lists';
import { approvedPacks, searchApprovedPacks } from '../proposals/approved';
import type { Services } from '../services';
import { offByBarcode, offByText } from './lookups';

/** An approved label comes first: the app deletes its own copy of a product that it is told is unknown. */
export async function packByBarcode(services: Services, code: string, afresh: boolean): Promise<OffBarcodeReply> {
  const [product] = await approvedPacks(services.db, [code]);
  return product ? { reachable: true, product } : offByBarcode(services, code, afresh);
}

export async function packsByText(services: Services, text: string): Promise<OffSearchReply> {
  const { db } = services;
  const own = await searchApprovedPacks(db, text);
  const { reachable, products } = await offByText(services, text);
  const corrected = await approvedPacks(
    db,
    products.flatMap(({ barcode }) => barcode ?? []),
  );
  const found = products.map((pack) => corrected.find(({ barcode }) => barcode === pack.barcode) ?? pack);
  return {
    // Older apps read only this, and show nothing of a reply that is not reachable.
    reachable: reachable || own.length > 0,
    answered: reachable && services.foodDatabase !== null,
    products: uniqueBy([...own, ...found], (pack) => pack.barcode ?? pack.nameEn),
  };
}
