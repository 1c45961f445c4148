import { parseDecimal } from '@/lib/values/numbers';

/** A size in a product's name, such as "500g" or "4 x 1,5lt". */
export interface SizeMention {
  position: number;
  measure: 'mass' | 'volume';
  count: number | null;
  /** Of one piece, in grams or millilitres; above 0. */
  size: number;
}

const SIZE_MENTION = /(?:(\d+)\s*[xχ×]\s*)?(\d+(?:[.,]\d+)?)\s*(kg|gr|γρ|g|ml|lt|l)(?!\p{L})/giu;
const COUNT_BY_SIZE = /\d+\s*[xχ×]\s*(\d+(?:[.,]\d+)?)\s*(kg|gr|g|ml|lt|l)(?![\p{L}\p{N}])/iu;
const VOLUME_UNIT = /^(ml|lt|l)$/i;
const LARGE_UNIT = /^(kg|lt|l)$/i;

/** In grams or millilitres. */
export function sizeOf(figure: string, unit: string): number {
  return parseDecimal(figure) * (LARGE_UNIT.test(unit) ? 1000 : 1);
}

export function sizeMentions(name: string): SizeMention[] {
  return Array.from(name.matchAll(SIZE_MENTION), (match): SizeMention => {
    const [, count, figure = '', unit = ''] = match;
    return {
      position: match.index,
      measure: VOLUME_UNIT.test(unit) ? 'volume' : 'mass',
      count: count ? Number(count) : null,
      size: sizeOf(figure, unit),
    };
  }).filter(({ size }) => size > 0);
}

export function withoutSizes(name: string): string {
  return name.replace(SIZE_MENTION, ' ');
}

export function wholeSizeOf(mention: SizeMention): number {
  return mention.size * (mention.count ?? 1);
}

/** Grams or millilitres of one piece, when the name is that of a multipack. */
export function multipackPieceSize(name: string): number | null {
  const [, figure, unit] = COUNT_BY_SIZE.exec(name) ?? [];
  return figure && unit ? sizeOf(figure, unit) : null;
}
