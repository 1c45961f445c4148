/*
 * Draws a round badge with the given initials or a name's first letter, sized to fit, and hides it
 * from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { caps } from '@/lib/values/text/caps';
import { Text } from '../text/Text';
import { colors, radius, serif } from '../theme/tokens';

const LETTER_SHARE = 0.45;

interface AvatarProps {
  name: string;
  /** In place of the name's first letter. */
  initials?: string;
  size: number;
}

export function Avatar({ name, initials, size }: AvatarProps) {
  // Destructuring takes a whole code point, so an emoji made of two code units is not split. A
  // blank name yields nothing and leaves the dot.
  const [initial = '·'] = name.trim();
  return (
    <View aria-hidden style={[styles.avatar, { width: size, height: size }]}>
      <Text style={[serif(Math.round(size * LETTER_SHARE)), styles.initial]}>{caps(initials ?? initial)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
  initial: { color: colors.onAccent },
});
