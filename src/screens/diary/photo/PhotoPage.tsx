/*
 * Shows one meal's photo, or a notice in its place while there is no address to show.
 * `useViewedPhoto` supplies the address and takes the image's load errors, and the gesture
 * handlers pass straight through to `ZoomableImage`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useViewedPhoto } from '@/lib/diary/photos/useMealPhoto';
import type { Meal } from '@/lib/meal/records';
import { Icon } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { colors, space, touches } from '@/ui/theme/tokens';
import { mealName } from '../mealCaption';
import { ZoomableImage, type ZoomHandlers } from './ZoomableImage';

interface PhotoPageProps extends ZoomHandlers {
  /**
   * May be missing, in which case the image gets no label.
   */
  meal: Meal | null | undefined;
}

export function PhotoPage({ meal, ...handlers }: PhotoPageProps) {
  const t = useT();
  const { address, loading, onError } = useViewedPhoto(meal);

  // Built on each render, but drawn only while `address` is empty. Once loading has ended without
  // an address, the spinner gives way to the icon and message.
  const notice = loading ? (
    <ActivityIndicator aria-label={t.loading} size="large" color={colors.captureMuted} />
  ) : (
    <>
      <Icon name="image-outline" size={44} color={colors.captureMuted} />
      <Muted style={styles.message}>{t.photoUnavailable}</Muted>
    </>
  );

  // The image frame is mounted even without an address, and the notice above it takes no touches,
  // so a page without a photo can still be swiped or tapped.
  return (
    <>
      <ZoomableImage uri={address} label={meal ? mealName(t, meal) : undefined} onError={onError} {...handlers} />
      {address ? null : <View style={[styles.blank, touches.none]}>{notice}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  blank: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.xxxl,
  },
  message: { color: colors.captureMuted, textAlign: 'center' },
});
