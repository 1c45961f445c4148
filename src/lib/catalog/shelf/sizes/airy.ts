import { sizeMentions, wholeSizeOf } from './sizeMentions';

const ICE_CREAM = /παγωτ|ice ?cream|gelato/iu;
const PIECE_COUNT = /(\d+)\s*(?:τεμ|τμχ|pcs)/iu;

// Grams per millilitre. Outside the plausible range, the two sizes of a name describe different things.
const MIN_DENSITY = 0.3;
const MAX_DENSITY = 1.1;
const AIRY_BELOW_DENSITY = 0.9;
const ICE_CREAM_DENSITY = 0.6;

/** What a name says of the whole pack; 0 for a size that it doesn't state. */
function packOf(name: string): { grams: number; millilitres: number; count: number } {
  const mentions = sizeMentions(name).filter((mention) => wholeSizeOf(mention) > 0);
  const mass = mentions.find(({ measure }) => measure === 'mass');
  const volume = mentions.find(({ measure }) => measure === 'volume');
  const counted = mentions.find((mention) => (mention === mass || mention === volume) && mention.count !== null);
  return {
    grams: mass ? wholeSizeOf(mass) : 0,
    millilitres: volume ? wholeSizeOf(volume) : 0,
    count: counted?.count ?? Number(PIECE_COUNT.exec(name)?.[1] ?? 1),
  };
}

/** The density of a product that is sold by volume but is largely air, as ice cream is; null for any other. */
export function airyGramsPerMl(name: string): number | null {
  const { grams, millilitres } = packOf(name);
  const density = millilitres > 0 ? grams / millilitres : 0;
  const isPlausible = density >= MIN_DENSITY && density <= MAX_DENSITY;
  if (ICE_CREAM.test(name)) return isPlausible ? density : ICE_CREAM_DENSITY;
  return isPlausible && density < AIRY_BELOW_DENSITY ? density : null;
}

/** Grams of one piece of such a product. */
export function airyUnitGrams(name: string): number | null {
  const density = airyGramsPerMl(name);
  if (density === null) return null;

  const { grams, millilitres, count } = packOf(name);
  const totalGrams = grams || millilitres * density;
  return totalGrams > 0 && count > 0 ? Math.round(totalGrams / count) : null;
}
