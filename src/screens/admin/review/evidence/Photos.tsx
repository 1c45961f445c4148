/*
 * Draws the photos of a proposal in a row that wraps, either at a fixed size or each across the
 * full width.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { labelPhotoUrl } from '@/lib/admin/review/api';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { space } from '@/ui/theme/tokens';
import { AdminPhoto } from '../../kit/AdminPhoto';

/**
 * Also the size of the product photo in ShelfProduct, so changing it affects both.
 */
export const PHOTO_SIZE = 168;

interface PhotosProps {
  proposal: AdminProposal;
  large?: boolean;
}

export function Photos({ proposal: { id, photos }, large = false }: PhotosProps) {
  const t = useT();
  if (photos.length === 0) return null;
  // Either a size or a fit with a style is passed on, not both.
  const look = large ? ({ fit: 'contain', style: styles.large } as const) : { size: PHOTO_SIZE };

  // The photo's number goes into its url and key, but its label counts by position: photos 4 and 7
  // are labelled with 1 and 2.
  return (
    <View style={styles.photos}>
      {photos.map((number, index) => (
        <AdminPhoto key={number} url={labelPhotoUrl(id, number)} label={t.admPropPhoto(index + 1)} opens {...look} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  large: { width: '100%', aspectRatio: 1 },
});
