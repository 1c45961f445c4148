export const TEXT_MAX_SCALE = 1.2;

interface TextSize {
  fontSize?: number;
  lineHeight?: number;
}

/** The size of a text under the reader's scale. As on the phone, a cap below 1 or none means no limit. */
export function scaledSize({ fontSize, lineHeight }: TextSize, scale: number, cap: number | null): TextSize {
  if (fontSize === undefined) return {};
  const factor = cap !== null && cap >= 1 ? Math.min(scale, cap) : scale;
  if (lineHeight === undefined) return { fontSize: fontSize * factor };
  return { fontSize: fontSize * factor, lineHeight: lineHeight * factor };
}
