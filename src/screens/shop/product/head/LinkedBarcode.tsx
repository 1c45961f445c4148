/*
 * Shows a barcode under the product's head and, if the route says a link from a scanned code led
 * here, offers to correct that link. Everything about the link comes from the route's parameters;
 * the food only supplies its own barcode.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { barcodeOf } from '@/lib/catalog/packs/foodPrices';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useParam } from '@/shell/navigation/useParam';
import { useProductView } from '@/state/productView';
import { Note, NoteLink } from '../Note';

interface LinkedBarcodeProps {
  food: Food;
  /** The add-food screen lies beneath. */
  picking: boolean;
}

/** The barcode that no nutrition card shows, and a way out for someone whom a barcode led to the wrong product. */
export function LinkedBarcode({ food, picking }: LinkedBarcodeProps) {
  const t = useT();
  const goBack = useGoBack();
  const scanned = useParam('barcode');
  // Relinking needs the scanned code, so the flag alone does not count.
  const linked = useParam('linked') === '1' && scanned !== '';
  const pending = useParam('pending') === '1';
  const own = barcodeOf(food);

  // With the add-food screen beneath, the code is left in the store before going back to it;
  // otherwise add-food replaces this screen and gets the code as a parameter.
  function relink() {
    if (picking && router.canGoBack()) {
      useProductView.getState().askTeach(scanned);
      goBack();
    } else {
      router.replace({ pathname: '/add-food', params: { key: 'scan', teach: scanned, relink: '1' } });
    }
  }

  return (
    <>
      {own && food.nonFood ? <Note selectable>{t.productBarcode(own)}</Note> : null}
      {linked && !own ? <Note selectable>{t.productBarcode(scanned)}</Note> : null}
      {linked && pending ? <Note>{t.productLinkPending}</Note> : null}
      {linked ? <NoteLink label={t.productWrongLink} onPress={relink} /> : null}
    </>
  );
}
