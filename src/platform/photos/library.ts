import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PickPhotos } from './library.port';

export const pickPhotos: PickPhotos = async ({ quality, limit = 1 }) => {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    quality,
    exif: false,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  // Before Android 13 the picker may not keep to the limit.
  return (assets ?? []).slice(0, limit).map(({ uri, width, height }) => ({ uri, width, height }));
};
