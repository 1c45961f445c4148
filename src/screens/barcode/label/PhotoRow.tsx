/*
 * Shows the label photos as a wrapping row of thumbnails, which can be removed if the caller
 * allows it.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { LabelPhoto } from '@/lib/barcode/label/flow/machine';
import { Thumbnail } from '@/ui/figures/Thumbnail';
import { space } from '@/ui/theme/tokens';

interface PhotoRowProps {
  photos: readonly LabelPhoto[];
  /**
   * Left out while photos must not change; the thumbnails then get no remove action at all.
   */
  onRemove?: (key: string) => void;
}

export function PhotoRow({ photos, onRemove }: PhotoRowProps) {
  const t = useT();
  // Without photos there is not even an empty View.
  if (photos.length === 0) return null;
  return (
    <View style={styles.row}>
      {photos.map(({ key, data }) => (
        <Thumbnail
          key={key}
          uri={data}
          remove={onRemove && { label: t.labelRemovePhoto, onPress: () => onRemove(key) }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
