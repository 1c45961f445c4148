import { Image, type ImageStyle } from 'expo-image';
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View } from 'react-native';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { photoPackOf, photoPackOfFoodId } from '@/lib/catalog/load/packs';
import { useLoadedCatalog } from '@/lib/catalog/load/useLoadedCatalog';
import { productPhotosOffered, productPhotoUrl } from '@/lib/catalog/shelf/photoUrl';
import { colors } from '../theme/tokens';
import { foodArtSource } from './foodArt';

interface FoodPictureProps {
  /** The user's own photo, at an address that an image view can load. */
  uri?: string | null;
  kind?: PictureKind | null;
  food?: Food | null;
  /** Wins over the pack of `food`. */
  packId?: string | null;
  /** Finds a pack in the catalog when neither `packId` nor `food` gives one. */
  foodId?: string | null;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}

/**
 * The user's photo, else the photo of the food's pack, else the drawing of its kind. The name beside it is its label.
 * Memoised, because in a browser an image view forces a layout each time it is drawn again.
 */
export const FoodPicture = memo(function FoodPicture({
  uri,
  kind,
  food,
  packId,
  foodId,
  style,
  testID = 'food-picture',
}: FoodPictureProps) {
  const [failedPack, setFailedPack] = useState<string | null>(null);
  const photo = uri?.trim();
  const knownPack = packId || (food && photoPackOf(food));
  useLoadedCatalog(Boolean(foodId) && !photo && !knownPack);
  const pack = photo ? null : knownPack || photoPackOfFoodId(foodId);

  if (pack && pack !== failedPack && productPhotosOffered()) {
    return (
      <View style={[style, styles.packFrame]} testID={testID}>
        <Image
          source={{ uri: productPhotoUrl(pack) }}
          accessibilityLabel=""
          style={styles.pack}
          contentFit="contain"
          cachePolicy="memory-disk"
          recyclingKey={pack}
          onError={() => setFailedPack(pack)}
        />
      </View>
    );
  }

  const drawnKind = kind ?? (food && pictureKindFromFood(food));
  return (
    <Image
      source={photo ? { uri: photo } : foodArtSource(drawnKind)}
      accessibilityLabel=""
      style={[styles.ground, style]}
      contentFit="cover"
      cachePolicy="memory-disk"
      recyclingKey={photo || drawnKind}
      testID={testID}
    />
  );
});

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.oliveSoft },
  // Packs are photographed on white, so the frame is white in the dark palette too.
  packFrame: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line, overflow: 'hidden' },
  pack: { position: 'absolute', top: '8%', right: '8%', bottom: '8%', left: '8%' },
});
