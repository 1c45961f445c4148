/*
 * Holds the place of the ranking while it loads, with grey shapes for the hero, the heading, the
 * price switch and five rows. The sizes are fixed numbers that approximate the real layout, so a
 * change there has to be repeated here by hand.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { radius, raised, space } from '@/ui/theme/tokens';

/**
 * Falling widths suggest a ranking's bars. They also serve as the row keys, so no two may be
 * equal.
 */
const BAR_WIDTHS = ['90%', '78%', '66%', '54%', '42%'] as const;

export function RankingSkeleton() {
  const t = useT();
  return (
    <Loading label={t.shopLoading} style={styles.stack}>
      <Skeleton height={useWideLayout() ? 170 : 220} />
      <Skeleton width={200} height={22} />
      <Skeleton width={190} height={40} style={styles.pill} />
      <View style={[styles.stack, styles.table]}>
        {BAR_WIDTHS.map((width) => (
          <View key={width} style={styles.row}>
            <View style={styles.line}>
              <Skeleton width={16} />
              <Skeleton width="45%" height={15} />
              <Skeleton width={64} height={15} style={styles.total} />
            </View>
            <Skeleton width={width} height={6} />
          </View>
        ))}
      </View>
    </Loading>
  );
}

/**
 * The automatic left margin pushes the last shape of a line to the right edge, where the totals
 * stand.
 */
const styles = StyleSheet.create({
  stack: { gap: space.md },
  pill: { borderRadius: radius.pill },
  table: { ...raised, padding: space.md, borderRadius: radius.md },
  row: { gap: space.xs },
  line: { flexDirection: 'row', gap: space.sm },
  total: { marginLeft: 'auto' },
});
