/*
 * Spreads rows of one number and its kinds into a map from kind to number; a kind listed twice
 * keeps the later number.
 */
import type { PictureKind } from './pictureKind';

export function byKind(...rows: [value: number, kinds: PictureKind[]][]): ReadonlyMap<PictureKind, number> {
  return new Map(rows.flatMap(([value, kinds]) => kinds.map((kind) => [kind, value] as const)));
}
