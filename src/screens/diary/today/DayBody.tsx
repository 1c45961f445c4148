/*
 * Lays out one day: its summary, a link to the ideas, and its meals or the ways to log one. The
 * summary and the meals each choose between skeleton and content, because a day that is still
 * arriving affects them differently. Everything shown comes in through the props; presses and
 * drags go back out through the handlers.
 */
import { router } from 'expo-router';
import { type GestureResponderHandlers, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Meal } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';
import { gestures } from '@/platform/input/gestures';
import { TextButton } from '@/ui/controls/TextButton';
import { MacroSummarySkeleton } from '@/ui/food/summary/MacroSummary';
import { Skeleton } from '@/ui/notices/Skeleton';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { space } from '@/ui/theme/tokens';
import { DaySummary } from './DaySummary';
import { LogWays } from './LogWays';
import { MealList } from './meals/MealList';

interface DayBodyProps {
  day: LocalDate;
  today: LocalDate;
  meals: readonly Meal[];
  loading: boolean;
  /** Meals of this day may still be on their way to a new device. */
  arriving: boolean;
  /** Links to the ideas while today is viewed. */
  withIdeas: boolean;
  /**
   * Spread on the summary block alone, so a sideways drag that begins on the meals does not turn
   * the day through these handlers.
   */
  swipe: GestureResponderHandlers;
  onMealLongPress: (meal: Meal) => void;
}

/** The summary above the meals or, on a wide window, beside them. */
export function DayBody({ day, today, meals, loading, arriving, withIdeas, swipe, onMealLongPress }: DayBodyProps) {
  const t = useT();
  const wide = useWideLayout();
  const isToday = day === today;
  // An empty list means an empty day only once loading is over, so this is held back behind the
  // skeleton until then.
  const loaded =
    meals.length > 0 ? <MealList meals={meals} onLongPress={onMealLongPress} /> : <LogWays isToday={isToday} />;

  // While meals are arriving, the summary is a skeleton on any day, since totals of a partial day
  // would mislead. Below it, today already offers the ways to log, whereas another day shows the
  // meals skeleton. While `loading`, both blocks are skeletons.
  return (
    <View style={[styles.body, wide && styles.columns]} testID="today-day-body">
      <View
        {...swipe}
        style={[styles.block, gestures.sideDragSurface, wide && styles.summaryColumn]}
        testID="day-swipe"
      >
        {loading || arriving ? <MacroSummarySkeleton /> : <DaySummary day={day} today={today} meals={meals} />}
        {withIdeas && isToday ? (
          <TextButton
            label={t.todayIdeas}
            role="link"
            onPress={() => router.push('/ideas')}
            style={styles.ideas}
            testID="today-ideas"
          />
        ) : null}
      </View>
      <View style={[styles.block, wide && styles.mealsColumn]}>
        {/* Today can be logged on meanwhile. */}
        {loading || (arriving && !isToday) ? <MealsSkeleton /> : loaded}
      </View>
    </View>
  );
}

function MealsSkeleton() {
  return (
    <>
      <Skeleton height={74} />
      <Skeleton height={74} />
    </>
  );
}

/**
 * On a wide window the summary keeps to 360, or to the full width if that is less, and the meals
 * take what is left. On a narrow one `columns` is not applied and the blocks stack.
 */
const styles = StyleSheet.create({
  body: { gap: 24 },
  columns: { flexDirection: 'row', alignItems: 'flex-start' },
  block: { gap: space.sm },
  summaryColumn: { width: 360, maxWidth: '100%' },
  mealsColumn: { flex: 1 },
  ideas: { alignSelf: 'center' },
});
