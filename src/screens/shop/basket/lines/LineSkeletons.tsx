/*
 * Draws placeholders shaped like basket lines, with a photo, two bars of text and a pill for the
 * stepper.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/ui/notices/Skeleton';
import { radius, space } from '@/ui/theme/tokens';
import { shared } from '../basketStyles';

interface LineSkeletonsProps {
  count: number;
  photo: number;
}

export function LineSkeletons({ count, photo }: LineSkeletonsProps) {
  // Spreading keys() turns a count of 3 into 0, 1 and 2. Calling map on Array(3) directly would
  // skip its empty slots and draw nothing.
  return [...Array(count).keys()].map((place) => (
    <View key={place} style={shared.row}>
      <Skeleton width={photo} height={photo} />
      <View style={styles.bars}>
        <Skeleton width="85%" />
        <Skeleton width="45%" height={11} />
      </View>
      <Skeleton width={86} height={36} style={styles.stepper} />
    </View>
  ));
}

const styles = StyleSheet.create({
  bars: { flex: 1, gap: space.xs },
  stepper: { borderRadius: radius.pill },
});
