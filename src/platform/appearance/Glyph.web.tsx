import Ionicons from '@expo/vector-icons/Ionicons';
import { useSyncExternalStore } from 'react';
import type { GlyphProps } from './glyph.port';

const FONT = Ionicons.getFontFamily();
const RETRY_MS = 2000;

const waiting = new Set<() => void>();
let isAskedFor = false;
let isLoaded = false;

/** Expo calls the font loaded as soon as it has asked for it, and without the font a sign shows as an empty box. */
async function loadFont(): Promise<void> {
  isAskedFor = true;
  try {
    document.fonts.add(await new FontFace(FONT, `url("${Ionicons.font[FONT]}")`).load());
    isLoaded = true;
    for (const show of waiting) show();
  } catch {
    setTimeout(loadFont, RETRY_MS);
  }
}

function watchFont(onLoad: () => void): () => void {
  waiting.add(onLoad);
  if (!isAskedFor) void loadFont();
  return () => waiting.delete(onLoad);
}

/** A plain element. Expo's icon takes seven components to show one sign, and a page has dozens of them. */
export function Glyph({ name, size, color }: GlyphProps) {
  const canShow = useSyncExternalStore(watchFont, () => isLoaded);
  return (
    <span style={{ fontFamily: FONT, fontSize: size, lineHeight: `${size}px`, color, userSelect: 'none' }}>
      {canShow ? String.fromCodePoint(Number(Ionicons.glyphMap[name])) : null}
    </span>
  );
}
