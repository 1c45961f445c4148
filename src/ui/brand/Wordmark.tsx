/*
 * Draws the brand name as two pieces of text with a leaf shape between them, all scaled from one
 * font size. Screen readers get a single element with the whole name, since both pieces are hidden
 * from them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { colors, serif } from '../theme/tokens';

interface WordmarkProps {
  /** The font size; every other measure follows from it. */
  size: number;
  color: string;
  leaf?: string;
  /**
   * Makes it a heading for screen readers; otherwise it counts as an image.
   */
  header?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Wordmark({ size, color, leaf = colors.oliveMid, header, style }: WordmarkProps) {
  // At size 40 the line is 48 high and the letters move about 0.57 closer.
  const letters = { ...serif(size), lineHeight: Math.round(size * 1.2), letterSpacing: -size / 70, color };
  return (
    <View accessible role={header ? 'heading' : 'img'} aria-label="Velmaris" style={[styles.row, style]}>
      <Text aria-hidden style={letters}>
        velma
      </Text>
      <View style={[leafShape(size), { backgroundColor: leaf }]} />
      <Text aria-hidden style={letters}>
        ris
      </Text>
    </View>
  );
}

/**
 * Rounding two opposite corners by the full side leaves the other two pointed, which gives the
 * leaf. At size 40 it is 18 wide with margins of 2, and sits 4 lower. The shift comes before the
 * rotation in the list, so it runs straight down and not along the tilted axis.
 */
function leafShape(size: number): ViewStyle {
  const side = Math.round(size * 0.45);
  return {
    width: side,
    height: side,
    marginHorizontal: Math.round(size * 0.05),
    borderTopLeftRadius: side,
    borderBottomRightRadius: side,
    transform: [{ translateY: Math.round(size * 0.09) }, { rotate: '-29deg' }],
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
