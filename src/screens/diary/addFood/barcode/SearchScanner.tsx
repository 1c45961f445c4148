/*
 * Routes the result of a barcode scan within the add-food flow: a found food is added at once or
 * opened on its product screen, and a code to teach goes up to the parent.
 */
import { router } from 'expo-router';
import type { BarcodeLink } from '@/lib/barcode/lookup/barcodeLink';
import type { Food } from '@/lib/catalog/food';
import { productOfLink } from '@/screens/barcode/productOfLink';
import { BarcodeScanner } from '@/screens/barcode/scanner/BarcodeScanner';
import { useProductView } from '@/state/productView';
import { useCloseOnBack } from '@/ui/dialog/useCloseOnBack';
import type { AddFood } from '../useAddFood';

interface SearchScannerProps {
  addFood: AddFood;
  onTeach: (code: string) => void;
  onClose: () => void;
}

/** The scanner in the search's place. Whatever comes of a scan closes it. */
export function SearchScanner({ addFood, onTeach, onClose }: SearchScannerProps) {
  useCloseOnBack(true, onClose);

  function take(food: Food, link?: BarcodeLink) {
    onClose();
    // A food without a link is added as a whole pack; one with a link is first stored in the
    // product view, then its screen opens in pick mode.
    if (!link) return addFood(food, { wholePack: true });
    useProductView.getState().show(food);
    router.push(productOfLink(food, link, 'pick'));
  }

  function teach(code: string) {
    onClose();
    onTeach(code);
  }

  return <BarcodeScanner onFound={take} onTeach={teach} onCancel={onClose} />;
}
