/*
 * Draws a product's photo inside a square box that turns white once the photo has loaded. The
 * outcome is stored as the id it belongs to, so a changed `id` counts as neither loaded nor
 * failed. A photo that fails to load gives way to the fallback and is reported through
 * `onMissing`; when photos are not offered, the fallback shows without a report.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { productPhotosOffered, productPhotoUrl } from '@/lib/catalog/shelf/photoUrl';
import { Picture } from '@/platform/photos/Picture';
import { colors, radius } from '../theme/tokens';

const INSET = 3;
const FADE_MS = 120;

export interface ProductPhotoProps {
  /** The shelf product. */
  id: string;
  size?: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of the box when the photo fails; `null` draws nothing at all. */
  fallback?: ReactNode;
  onMissing?: () => void;
  /**
   * Changes only the address that is loaded; the box keeps to `size`.
   */
  large?: boolean;
}

export function ProductPhoto({ id, size = 56, label, style, fallback, onMissing, large = false }: ProductPhotoProps) {
  // Ids and not flags, because a list reuses this view for other products.
  const [loadedId, setLoadedId] = useState<string | null>(null);
  const [failedId, setFailedId] = useState<string | null>(null);
  const failed = failedId === id || !productPhotosOffered();

  function noteFailure() {
    setFailedId(id);
    onMissing?.();
  }

  // `null` is a fallback too, so the test is against `undefined`. With no fallback given, the
  // empty box stays and holds its place in the layout.
  if (failed && fallback !== undefined) return fallback;
  return (
    <View
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
      style={[styles.box, { width: size, height: size }, loadedId === id && styles.loaded, style]}
    >
      {failed ? null : (
        <Picture
          source={{ uri: productPhotoUrl(id, large) }}
          fit="contain"
          fadeMs={FADE_MS}
          onLoad={() => setLoadedId(id)}
          onError={noteFailure}
          style={styles.photo}
        />
      )}
    </View>
  );
}

/**
 * The photo's corner radius is the box's less the inset, which keeps the two curves parallel.
 */
const styles = StyleSheet.create({
  box: { flexShrink: 0, borderRadius: radius.sm, backgroundColor: colors.paperSunken, overflow: 'hidden' },
  loaded: { backgroundColor: colors.white },
  photo: {
    position: 'absolute',
    top: INSET,
    right: INSET,
    bottom: INSET,
    left: INSET,
    borderRadius: radius.sm - INSET,
  },
});
