import { Image } from 'expo-image';
import type { PictureProps } from './picture.port';

export function Picture({ source, fit, fadeMs, ...rest }: PictureProps) {
  return (
    <Image
      {...rest}
      source={source}
      accessibilityLabel=""
      contentFit={fit}
      cachePolicy="memory-disk"
      transition={fadeMs}
      // A view that gets another picture then drops the last one at once.
      recyclingKey={typeof source === 'number' ? String(source) : source.uri}
    />
  );
}
