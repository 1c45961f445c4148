import { router, useLocalSearchParams } from 'expo-router';
import type { BarcodeLink } from '@/lib/barcode/lookup/barcodeLink';
import type { Food } from '@/lib/catalog/food';
import { isShelfTarget } from '@/lib/catalog/shelf/pkId';
import { BarcodeScanner } from './scanner/BarcodeScanner';
import { useScanRoutes } from './useScanRoutes';

/** Unless the code is confirmed for this very product, the label is sent with a link to it. */
function openLabel(target: string, code: string, food: Food | null, link?: BarcodeLink): void {
  const isConfirmed = food?.externalId === target && link !== undefined && !link.pending;
  router.replace({ pathname: '/label', params: { target, code, ...(!isConfirmed && { link: '1' }) } });
}

/** With a shelf product in `for`, it only reads that product's barcode, on the way to photographing its label. */
export function ScanScreen() {
  const routes = useScanRoutes();
  const target = useLocalSearchParams().for;

  if (typeof target !== 'string' || !isShelfTarget(target)) return <BarcodeScanner {...routes} />;
  return (
    <BarcodeScanner
      onFound={routes.onFound}
      onCancel={routes.onCancel}
      onCode={(code, food, link) => openLabel(target, code, food, link)}
    />
  );
}
