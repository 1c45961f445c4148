/*
 * Tells that the meal is missing, below the first-pull notice, and replaces the route on the way
 * home, so that going back does not return here.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { FirstPullNotice } from '@/shell/refresh/FirstPullNotice';
import { EmptyState } from '@/ui/notices/EmptyState';

export function MealNotFound() {
  const t = useT();
  return (
    <>
      <FirstPullNotice />
      <EmptyState
        icon="alert-circle-outline"
        title={t.mealNotFoundTitle}
        body={t.mealNotFoundBody}
        action={{ label: t.backToToday, onPress: () => router.replace('/') }}
      />
    </>
  );
}
