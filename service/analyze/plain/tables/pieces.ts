import { wordTest } from '@/lib/catalog/wordTest';

/** Foods whose serving in the catalog is not one piece, by their English name there. */
export const PIECES: readonly { words: RegExp; grams: number }[] = [
  { words: wordTest('^(peanuts|pistachios|raisins)$'), grams: 0.7 },
  { words: wordTest('^(almonds|hazelnuts|cashews)'), grams: 1.2 },
  { words: wordTest('^(blue|rasp)berries'), grams: 2 },
  { words: wordTest('^(olives|walnuts?)$'), grams: 4 },
  { words: wordTest('^(brown )?sugar$'), grams: 5 },
  { words: wordTest('^(grapes|(sour )?cherries)>'), grams: 6 },
  { words: wordTest('^(dried apricots|mussels|prunes)$'), grams: 8 },
  { words: wordTest('^(strawberr(y|ies)|prawns|cherry tomatoes|chicken nuggets)$'), grams: 15 },
  { words: wordTest('^(loukoumades|sardines|loquats|dates|dolmadakia|sushi|falafel)'), grams: 25 },
  { words: wordTest('keftedes|fritters|^(egg white|apricots|pancakes|melomakarona|kourabiedes)'), grams: 35 },
  { words: wordTest('^(figs|lemon>|plums|soutzoukakia|scrambled eggs)'), grams: 50 },
  { words: wordTest('^giouvarlakia'), grams: 80 },
  { words: wordTest('patties|^tacos'), grams: 90 },
  { words: wordTest('^avocado$'), grams: 150 },
  { words: wordTest('^gemista'), grams: 200 },
];
