import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef } from 'react';
import { logProduct } from '@/lib/barcode/label/mealLabels';
import type { Food } from '@/lib/catalog/food';
import { searchForBarcode } from '@/shell/navigation/searchLinks';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { productOfLink } from './productOfLink';
import type { BarcodeScannerProps } from './scanner/BarcodeScanner';

type ScanRoutes = Required<Pick<BarcodeScannerProps, 'onFound' | 'onCancel' | 'onTeach' | 'onAddLabel'>>;

/** Where a scan leads. Each move replaces the scanner, so that going back never returns to it. */
export function useScanRoutes(): ScanRoutes {
  const queryClient = useQueryClient();
  // Stays set: the camera still sees the code while the screen leaves, and must not log it twice.
  const leaving = useRef(false);

  async function log(food: Food) {
    const logged = await logProduct(food, queryClient).catch(() => null);
    router.replace(logged ? `/meal/${logged.mealId}` : `/product/${food.id}`);
  }

  return {
    async onFound(food, link) {
      if (leaving.current) return;
      leaving.current = true;
      if (link) router.replace(productOfLink(food, link));
      else await log(food);
    },
    onTeach: (code) => router.replace(searchForBarcode(code)),
    onAddLabel: (code) => router.replace({ pathname: '/pack', params: { code } }),
    onCancel: useGoBack(),
  };
}
