/*
 * Draws what the food search has found, or why there is nothing to draw. Without a result yet it
 * shows placeholders; with one, either a status line or the rows, a growing number at a time. A
 * blank query lists the recent foods under a heading of their own.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useT } from '@/i18n/useT';
import { OffCredit } from '@/ui/food/OffCredit';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { useGrowingList } from '@/ui/rows/useGrowingList';
import { Muted } from '@/ui/text/Muted';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';
import { ResultRow } from './ResultRow';
import type { SearchResult } from './useFoodSearch';
import type { RowActions } from './useRowActions';

const SKELETON_ROWS = [1, 2, 3, 4, 5, 6];
/** Of a row with the shortest texts. */
const ROW_HEIGHT = 72;

/**
 * From the state of the lookup to the name of its text in the string table.
 */
const NOTHING_LISTED = {
  idle: 'noFoodMatches',
  looking: 'lookingUpOff',
  none: 'offNoResults',
  unreachable: 'scanUnreachable',
} as const;

interface ResultListProps {
  result: SearchResult | null;
  /** Something else has been typed since. */
  searching: boolean;
  actions: RowActions;
}

/**
 * The page renders at every keystroke. While typing goes on, the result, the actions and
 * `searching` stay the same, so memo spares the list.
 */
export const ResultList = memo(function ResultList({ result, searching, actions }: ResultListProps) {
  const t = useT();
  // A window 800 high gives a screenful of 11 rows. Growth is paused while the rows belong to an
  // older query.
  const drawn = useGrowingList({
    key: result?.query ?? '',
    total: result?.foods.length ?? 0,
    screenful: Math.floor(useWindowDimensions().height / ROW_HEIGHT),
    paused: searching,
  });

  if (!result) {
    return (
      <Loading style={styles.skeletons}>
        {SKELETON_ROWS.map((row) => (
          <Skeleton key={row} height={ROW_HEIGHT} />
        ))}
      </Loading>
    );
  }

  const { foods, query, lookup } = result;
  const asked = query.trim() !== '';
  // Having no recent foods is not a failed search, so a blank query shows nothing instead of a
  // message.
  if (foods.length === 0) {
    return asked ? (
      <Muted role="status" style={styles.status}>
        {t[NOTHING_LISTED[lookup]]}
      </Muted>
    ) : null;
  }

  return (
    <>
      {asked ? null : (
        <SectionLabel role="heading" style={styles.heading}>
          {t.recentFoods}
        </SectionLabel>
      )}
      {foods.slice(0, drawn).map((food) => (
        <ResultRow key={food.id} food={food} highlight={query} actions={actions} />
      ))}
      <OffCredit foods={foods} />
    </>
  );
});

const styles = StyleSheet.create({
  skeletons: { gap: space.sm, paddingTop: space.sm },
  status: { paddingVertical: space.lg, textAlign: 'center' },
  heading: { paddingTop: space.sm },
});
