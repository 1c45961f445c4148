/*
 * Lists meals under a heading with their count, each card inside a row that can be swiped. Delete
 * and retry are bound here to the meal's id and the query client, while a long press is handed up
 * with the whole meal. An empty list still draws the heading.
 */
import { useQueryClient } from '@tanstack/react-query';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { retryAnalysis } from '@/lib/diary/actions/runAnalysis';
import { deleteWithUndo } from '@/lib/diary/days/deleteWithUndo';
import type { Meal } from '@/lib/meal/records';
import { Group } from '@/ui/page/Group';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { MealCard } from './MealCard';
import { MealSwipeRow } from './MealSwipeRow';

interface MealListProps {
  meals: readonly Meal[];
  onLongPress: (meal: Meal) => void;
}

/**
 * The memo compares by reference. It saves a render only while the parent passes the same `meals`
 * array and the same `onLongPress`, so a callback made anew on each render would undo it. Keys are
 * meal ids, so a row keeps its swipe state when a meal above it goes.
 */
export const MealList = memo(function MealList({ meals, onLongPress }: MealListProps) {
  const t = useT();
  const queryClient = useQueryClient();
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <SectionLabel role="heading" aria-level={2}>
          {t.mealsHeading}
        </SectionLabel>
        <Text style={styles.count}>{t.mealsCount(meals.length)}</Text>
      </View>
      <Group flush>
        {meals.map((meal) => (
          <MealSwipeRow key={meal.id} onDelete={() => deleteWithUndo(meal.id, queryClient, t)}>
            <MealCard
              meal={meal}
              last={meal === meals.at(-1)}
              onLongPress={() => onLongPress(meal)}
              onRetry={() => void retryAnalysis(meal.id, queryClient)}
            />
          </MealSwipeRow>
        ))}
      </Group>
    </View>
  );
});

const styles = StyleSheet.create({
  list: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', paddingHorizontal: space.xxs },
  count: { ...sans(14), color: colors.muted },
});
