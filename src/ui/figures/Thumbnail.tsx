/*
 * Shows a picture cropped to fill its frame, with a round button over the corner when a `remove`
 * action is given. Screen readers skip the picture and meet only the button, under the action's
 * label.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icon/Icon';
import type { Action } from '../notices/action';
import { colors, radius } from '../theme/tokens';

interface ThumbnailProps {
  uri: string;
  width?: number;
  /**
   * Falls back to `width`, so a width of 120 alone gives a square of 120.
   */
  height?: number;
  remove?: Action;
}

/** A picture that goes with what the user is about to send. */
export function Thumbnail({ uri, width = 96, height = width, remove }: ThumbnailProps) {
  return (
    <View style={styles.frame} testID="thumbnail">
      <Image aria-hidden source={{ uri }} resizeMode="cover" style={[styles.image, { width, height }]} />
      {remove ? (
        <Touchable aria-label={remove.label} hitSlop={8} onPress={remove.onPress} style={styles.remove}>
          <Icon name="close" size={16} color={colors.paper} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * `alignSelf` keeps the frame as wide as the picture, so that the button is placed from the
 * picture's own corner.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  image: { borderWidth: 1, borderColor: colors.line, borderRadius: radius.sm },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    padding: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
});
