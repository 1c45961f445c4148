import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { photoPackOf, photoPackOfFoodId } from '@/lib/catalog/load/packs';
import { useLoadedCatalog } from '@/lib/catalog/load/useLoadedCatalog';
import { productPhotosOffered, productPhotoUrl } from '@/lib/catalog/shelf/photoUrl';
import { Picture } from '@/platform/photos/Picture';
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

/** The user's photo, else the photo of the food's pack, else the drawing of its kind. The name beside it is its label. */
export function FoodPicture({ uri, kind, food, packId, foodId, style, testID = 'food-picture' }: FoodPictureProps) {
  const [failedPack, setFailedPack] = useState<string | null>(null);
  const photo = uri?.trim();
  const knownPack = packId || (food && photoPackOf(food));
  useLoadedCatalog(Boolean(foodId) && !photo && !knownPack);
  const pack = photo ? null : knownPack || photoPackOfFoodId(foodId);

  if (pack && pack !== failedPack && productPhotosOffered()) {
    return (
      <View style={[style, styles.packFrame]} testID={testID}>
        <Picture
          source={{ uri: productPhotoUrl(pack) }}
          fit="contain"
          onError={() => setFailedPack(pack)}
          style={styles.pack}
        />
      </View>
    );
  }

  const drawnKind = kind ?? (food && pictureKindFromFood(food));
  return (
    <Picture
      source={photo ? { uri: photo } : foodArtSource(drawnKind)}
      fit="cover"
      style={[styles.ground, style]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.oliveSoft },
  // Packs are photographed on white, so the frame is white in the dark palette too.
  packFrame: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line, overflow: 'hidden' },
  pack: { position: 'absolute', top: '8%', right: '8%', bottom: '8%', left: '8%' },
});
