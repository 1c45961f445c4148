import Ionicons from '@expo/vector-icons/Ionicons';
import { isLoaded } from 'expo-font';
import { useSyncExternalStore } from 'react';
import type { GlyphProps } from './glyph.port';

const FONT = Ionicons.getFontFamily();

const isFontLoaded = () => isLoaded(FONT);

function watchFont(onLoad: () => void): () => void {
  // After a failure, the next glyph tries again.
  if (!isFontLoaded()) Ionicons.loadFont().then(onLoad, () => {});
  return () => {};
}

/** A plain element. Expo's icon takes seven components to show one sign, and a page has dozens of them. */
export function Glyph({ name, size, color }: GlyphProps) {
  const canShow = useSyncExternalStore(watchFont, isFontLoaded);
  return (
    <span style={{ fontFamily: FONT, fontSize: size, lineHeight: `${size}px`, color, userSelect: 'none' }}>
      {canShow ? String.fromCodePoint(Number(Ionicons.glyphMap[name])) : null}
    </span>
  );
}
