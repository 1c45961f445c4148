/*
 * Draws a sign with Expo's icon component, in a line exactly as high as the sign.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { GlyphProps } from './glyph.port';

export function Glyph(props: GlyphProps) {
  return <Ionicons {...props} style={{ lineHeight: props.size }} />;
}
