import { airyUnitGrams } from '@/lib/catalog/shelf/sizes/airy';
import { sizeOf } from '@/lib/catalog/shelf/sizes/sizeMentions';

/** A larger figure is a catering size or no size at all. */
const MAX_UNIT_GRAMS = 5000;

const SIZE = /(?:(\d+)\s*[x×]\s*)?(\d+(?:[.,]\d+)?)\s*(kg|gr|g|ml|lt|l)(?![a-zα-ω])/i;

type Name = string | null | undefined;

/** A millilitre counts as a gram. */
function firstSizeIn(name: string): { grams: number; count: number } | null {
  const [, count = '1', figure, unit] = SIZE.exec(name) ?? [];
  const grams = figure && unit ? sizeOf(figure, unit) : 0;
  return grams > 0 && grams <= MAX_UNIT_GRAMS ? { grams, count: Number(count) } : null;
}

function firstGrams(names: Name[], gramsIn: (name: string) => number | null | undefined): number | null {
  for (const name of names) {
    const grams = gramsIn(name ?? '');
    if (grams) return Math.round(grams);
  }
  return null;
}

/** One pot of "Yogurt 4x150g" is 150 g. The first name that states a size holds. */
export function unitGramsFromName(...names: Name[]): number | null {
  return firstGrams(names, (name) => airyUnitGrams(name) ?? firstSizeIn(name)?.grams);
}

/** All of "Yogurt 4x150g" is 600 g. */
export function packGramsFromName(...names: Name[]): number | null {
  return firstGrams(names, (name) => {
    const size = firstSizeIn(name);
    return size && size.grams * size.count;
  });
}
