/*
 * Takes the meal id from the route and decides which of three things to show: the meal page, a
 * skeleton or the not-found message. The message is the last resort, given only when the meal is
 * neither loading nor possibly still on its way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useParam } from '@/shell/navigation/useParam';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { Skeleton } from '@/ui/notices/Skeleton';
import { detailColumnStyle } from '@/ui/page/columns';
import { Screen } from '@/ui/page/Screen';
import { space } from '@/ui/theme/tokens';
import { MealNotFound } from './MealNotFound';
import { MealPage } from './MealPage';
import { useOpenMeal } from './useOpenMeal';

/** One meal, while it is read and afterwards: where its amounts, its foods and its time are corrected. */
export function MealDetailScreen() {
  const mealId = useParam('id');
  // The key remounts everything below when the route moves to another meal, so no preview, open
  // editor or pending removal carries over.
  return (
    <Screen>
      <MealStates key={mealId} mealId={mealId} />
    </Screen>
  );
}

function MealStates({ mealId }: { mealId: string }) {
  const { open, isLoading } = useOpenMeal(mealId);
  const arriving = useDiaryArriving();
  // Tested first, so a meal that is at hand stays on the screen even while the diary is still
  // arriving.
  if (open) return <MealPage {...open} />;

  if (isLoading || arriving) {
    return (
      <Column>
        <Skeleton height={200} />
        <Skeleton height={28} width={180} />
        <Skeleton height={18} width={120} />
      </Column>
    );
  }
  return (
    <Column>
      <MealNotFound />
    </Column>
  );
}

function Column({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.column, { marginTop: top }]}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { ...detailColumnStyle, gap: space.sm, padding: space.md },
});
