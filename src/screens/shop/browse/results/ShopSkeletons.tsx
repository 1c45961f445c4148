import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/ui/notices/Skeleton';
import { radius, raised, space } from '@/ui/theme/tokens';
import { BAND_HEIGHT, ROW_PHOTO, TILE_PHOTO } from '../../kit/measures';

/**
 * The bars' column takes the free width between the photo and the round placeholder of 44 at the
 * end.
 */
export function ShopRowSkeleton() {
  return (
    <View style={[styles.card, styles.row]}>
      <Skeleton width={ROW_PHOTO} height={ROW_PHOTO} />
      <View style={styles.bars}>
        <Skeleton width="85%" height={15} />
        <Skeleton width="55%" height={15} />
        <Skeleton width="35%" height={11} />
        <Skeleton width={130} height={17} />
        <Skeleton width={110} height={22} style={styles.round} />
      </View>
      <Skeleton width={44} height={44} style={styles.round} />
    </View>
  );
}

interface ShopTileSkeletonProps {
  /** The phone's tile, with its photo across the top. */
  band?: boolean;
}

/**
 * The band passes no width, just a height; the other form has a square photo.
 */
export function ShopTileSkeleton({ band }: ShopTileSkeletonProps) {
  return (
    <View style={styles.card}>
      {band ? <Skeleton height={BAND_HEIGHT} /> : <Skeleton width={TILE_PHOTO} height={TILE_PHOTO} />}
      <Skeleton width="90%" height={14} />
      <Skeleton width="60%" height={14} />
      <Skeleton width="70%" height={16} />
    </View>
  );
}

/**
 * In a row, the gap of 14 replaces the card's own, because styles.row comes later in the array.
 */
const styles = StyleSheet.create({
  card: { ...raised, flexGrow: 1, gap: space.xs, padding: space.sm, borderRadius: radius.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  bars: { flex: 1, gap: space.xs },
  round: { borderRadius: radius.pill },
});
