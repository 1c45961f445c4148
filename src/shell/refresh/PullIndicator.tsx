/*
 * Draws the disc that a pull uncovers: an arrow while the finger drags, a spinner while the
 * refresh runs. Both the fading and the turning are derived from `offset`, so they follow the list
 * without a render of their own.
 */
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Icon } from '@/ui/icon/Icon';
import { colors, radius, raised, shadows, touches } from '@/ui/theme/tokens';
import { PULL_THRESHOLD } from './pullDistance';

const SIZE = 40;

interface PullIndicatorProps {
  offset: Animated.Value;
  refreshing: boolean;
}

/** Rides above the list's top edge. Its arrow has turned to point up once letting go would refresh. */
export function PullIndicator({ offset, refreshing }: PullIndicatorProps) {
  const t = useT();
  // The arrow starts to turn at 36, half the threshold, and is upside down at 72; at 54 it lies at
  // 90 degrees. Clamping matters because a pull can go on to 120, which would otherwise turn it
  // further.
  const inputRange = [PULL_THRESHOLD / 2, PULL_THRESHOLD];
  const opacity = offset.interpolate({ inputRange: [0, PULL_THRESHOLD], outputRange: [0, 1], extrapolate: 'clamp' });
  const rotate = offset.interpolate({ inputRange, outputRange: ['0deg', '180deg'], extrapolate: 'clamp' });

  return (
    <Animated.View style={[styles.disc, touches.none, { opacity }]}>
      {refreshing ? (
        <ActivityIndicator aria-label={t.loading} color={colors.olive} />
      ) : (
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="arrow-down" size={20} color={colors.olive} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The `top` of -(72 + 40) / 2 = -56 puts the disc's lower edge 16 above the list. While the list
 * rests at 72 during a refresh, the disc therefore has 16 free on either side.
 */
const styles = StyleSheet.create({
  disc: {
    ...raised,
    ...shadows.card,
    position: 'absolute',
    top: -(PULL_THRESHOLD + SIZE) / 2,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
