/*
 * Makes up shelf rows by joining a brand, a good, a variety and a pack size, each drawn from a
 * table. The only source of chance is the `random` passed in, so the same draws give the same
 * rows.
 */
import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import type { Random } from '../support/random';
import { GOODS, PACK_SIZES, SYLLABLES, type Term, VARIETIES } from './tables/productWords';

const BRANDS = 1_200;
const MOST_CHAINS = 9;

function brandOf(random: Random): Term {
  const syllables = Array.from({ length: 3 + random.below(2) }, () => random.pick(SYLLABLES));
  // One draw of syllables is spelt in both languages: βα, λα, κα become ΒΑΛΑΚΑ and VALAKA.
  const spelt = (language: keyof Term) => syllables.map((syllable) => syllable[language].toUpperCase()).join('');
  return { el: spelt('el'), en: spelt('en') };
}

function offersOf(random: Random): ShelfOffer[] {
  return Array.from({ length: 1 + random.below(MOST_CHAINS) }, (_, chain) => [`chain-${chain}`, 2, 4, 0]);
}

function tableOf(random: Random): number[] {
  const [protein, carb, fat] = [random.below(25), random.below(50), random.below(25)];
  // The first entry follows from the next three: protein 10, carb 30 and fat 10 give 4 × 40 + 9 ×
  // 10 = 250. The thirds can't exceed the carb and fat they come from.
  return [4 * (protein + carb) + 9 * fat, protein, carb, fat, random.below(8), carb / 3, fat / 3, random.below(900)];
}

/** Made-up shelf products, each named once. Every other one is named in Greek, with its English name beside it. */
export function generateProducts(count: number, random: Random): ShelfRow[] {
  const brands = Array.from({ length: BRANDS }, () => brandOf(random));
  const rows = new Map<string, ShelfRow>();
  // Ends only if the tables allow `count` different names, since a repeated name adds no row.
  while (rows.size < count) {
    const [brand, good, variety] = [random.pick(brands), random.pick(GOODS), random.pick(VARIETIES)];
    const size = random.pick(PACK_SIZES);
    const nameIn = (language: keyof Term) => `${brand[language]} ${good[language]} ${variety[language]} ${size}`;
    // Goes by the rows kept, so a discarded draw doesn't upset the alternation.
    const language = rows.size % 2 === 0 ? 'el' : 'en';
    if (rows.has(nameIn('en'))) continue;
    rows.set(nameIn('en'), {
      id: rows.size.toString(16),
      n: nameIn(language),
      e: nameIn('en'),
      b: brand[language],
      c: good.el,
      ce: good.en,
      t: tableOf(random),
      p: offersOf(random),
    });
  }
  return [...rows.values()];
}
