import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Glyph } from '@/platform/appearance/Glyph';
import type { GlyphName, GlyphProps } from '@/platform/appearance/glyph.port';

export type IconName = GlyphName;

interface IconProps extends GlyphProps {
  style?: StyleProp<ViewStyle>;
}

/** Silent to screen readers: the control around it carries the label. The box holds its place while the font loads. */
export function Icon({ name, size, color, style }: IconProps) {
  return (
    <View aria-hidden style={[styles.box, { width: size, height: size }, style]}>
      <Glyph name={name} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
