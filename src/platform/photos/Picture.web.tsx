import { StyleSheet, View } from 'react-native';
import type { PictureProps } from './picture.port';

const FILL = { position: 'absolute', width: '100%', height: '100%' } as const;

/** A plain image. Expo's view draws itself three times to show one, which a list of them can't afford. */
export function Picture({ source, fit, fadeMs, style, onLoad, onError, testID }: PictureProps) {
  const address = typeof source === 'number' ? undefined : source.uri;
  return (
    <View style={[styles.frame, style]} testID={testID}>
      <img
        key={address}
        src={address}
        alt=""
        loading="lazy"
        onLoad={({ currentTarget }) => {
          if (fadeMs) currentTarget.animate({ opacity: [0, 1] }, fadeMs);
          onLoad?.();
        }}
        onError={({ currentTarget }) => {
          // Else the browser draws its broken image over the ground.
          currentTarget.hidden = true;
          onError?.();
        }}
        style={{ ...FILL, objectFit: fit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
