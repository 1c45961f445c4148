/*
 * Previews the image attached to a feedback message, with a button on its corner to remove it. The
 * image is hidden from screen readers, which get the labelled button instead.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { colors, radius } from '@/ui/theme/tokens';

interface AttachedImageProps {
  uri: string;
  onRemove: () => void;
}

export function AttachedImage({ uri, onRemove }: AttachedImageProps) {
  const t = useT();
  return (
    <View style={styles.frame}>
      <Image aria-hidden source={{ uri }} resizeMode="cover" style={styles.image} />
      <Touchable aria-label={t.feedbackRemoveImage} hitSlop={8} onPress={onRemove} style={styles.remove}>
        <Icon name="close" size={16} color={colors.paper} />
      </Touchable>
    </View>
  );
}

/**
 * Without alignSelf the frame would stretch across its column, and the button, placed from the
 * right edge, would sit away from the 120 wide image. An icon of 16 with 6 of padding on each side
 * makes the button 28 wide.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start' },
  image: { width: 120, height: 200, borderWidth: 1, borderColor: colors.line, borderRadius: radius.sm },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    padding: 6,
    borderRadius: radius.pill,
    backgroundColor: colors.ink,
  },
});
