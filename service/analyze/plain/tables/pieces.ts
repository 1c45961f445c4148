import { wordTest } from '@/lib/catalog/wordTest';

/** Foods whose serving in the catalog is not one piece, by their English name there. */
export const PIECES: readonly { words: RegExp; grams: number }[] = [
  { words: wordTest('^almonds'), grams: 1.2 },
  { words: wordTest('^(blue|rasp)berries'), grams: 2 },
  { words: wordTest('^(olives|walnut)>'), grams: 4 },
  { words: wordTest('^(grapes|(sour )?cherries)>'), grams: 6 },
  { words: wordTest('^(strawberr(y|ies)|prawns)$'), grams: 15 },
  { words: wordTest('^(loukoumades|sardines|loquats)'), grams: 25 },
  { words: wordTest('keftedes|fritters|^apricots'), grams: 35 },
  { words: wordTest('^(figs|plums|soutzoukakia)'), grams: 50 },
  // Its bread and fillings, into which the app splits it.
  { words: wordTest('^(turkey cheese )?toast$'), grams: 126 },
];
