/*
 * Offers the main action for a food: hand it to the screen that asked for one, or log it as a meal
 * and go to that meal. `LogActions` picks the path and the label, while `useLogAsMeal` owns the
 * request, its guard against double presses and its failure state, which comes back as a banner.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { logProduct } from '@/lib/barcode/label/mealLabels';
import type { Food } from '@/lib/catalog/food';
import { useProductView } from '@/state/productView';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { Banner } from '@/ui/notices/Banner';
import { centredColumn } from '@/ui/page/columns';
import { space } from '@/ui/theme/tokens';
import { scanAnother } from './productLinks';

interface LogActionsProps {
  food: Food;
  /** The screen beneath asked for a food. */
  picking: boolean;
  /** The food's values may be about to change. */
  waiting: boolean;
}

export function LogActions({ food, picking, waiting }: LogActionsProps) {
  const t = useT();
  const { log, logging, failed } = useLogAsMeal(food);

  // Choosing needs a screen beneath to receive the food. When the route says picking but there is
  // nothing to go back to, the food is logged instead.
  function take() {
    if (picking && router.canGoBack()) useProductView.getState().choose(food);
    else log();
  }

  const label = picking ? t.productChoose : t.productLog;
  return (
    <View style={styles.actions}>
      {failed ? <Banner tone="danger">{t.couldNotLogFood}</Banner> : null}
      <Button label={waiting ? t.labelWait : label} onPress={take} disabled={waiting} loading={logging} />
      {picking ? null : <TextButton label={t.productScanAnother} onPress={scanAnother} style={styles.scan} />}
    </View>
  );
}

function useLogAsMeal(food: Food) {
  const queryClient = useQueryClient();
  // A second press can come before the button has been drawn disabled.
  const pressed = useRef(false);
  const { mutate, isPending, isError } = useMutation({ mutationFn: () => logProduct(food, queryClient) });

  function log() {
    if (pressed.current) return;
    // Set before the request starts and cleared only on failure, so that the user can try again.
    // After a success it stays set, because the screen is being replaced by the meal and another
    // press would log the food twice.
    pressed.current = true;
    mutate(undefined, {
      onSuccess: ({ mealId }) => router.replace(`/meal/${mealId}`),
      onError() {
        pressed.current = false;
      },
    });
  }

  return { log, logging: isPending, failed: isError };
}

const styles = StyleSheet.create({
  actions: { ...centredColumn(480), gap: space.sm },
  scan: { alignSelf: 'center' },
});
