import type Ionicons from '@expo/vector-icons/Ionicons';

export type GlyphName = keyof typeof Ionicons.glyphMap;

/** A sign of the icon font, as wide and high as its size. It shows once the font has loaded. */
export interface GlyphProps {
  name: GlyphName;
  size: number;
  color: string;
}
