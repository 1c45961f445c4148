import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { OffCredit } from '@/ui/food/OffCredit';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';
import { ResultRow } from './ResultRow';
import type { SearchResult } from './useFoodSearch';
import type { RowActions } from './useRowActions';

const SKELETON_ROWS = [1, 2, 3, 4, 5, 6];

const NOTHING_LISTED = {
  idle: 'noFoodMatches',
  looking: 'lookingUpOff',
  none: 'offNoResults',
  unreachable: 'scanUnreachable',
} as const;

interface ResultListProps {
  result: SearchResult | null;
  actions: RowActions;
}

export const ResultList = memo(function ResultList({ result, actions }: ResultListProps) {
  const t = useT();

  if (!result) {
    return (
      <Loading style={styles.skeletons}>
        {SKELETON_ROWS.map((row) => (
          <Skeleton key={row} height={72} />
        ))}
      </Loading>
    );
  }

  const { foods, query, lookup } = result;
  const asked = query.trim() !== '';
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
      {foods.map((food) => (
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
