import { foldSearchText } from '@/lib/catalog/search/fold';
import { englishStem } from '@/lib/catalog/search/spelling/inflection';
import { phoneticKey } from '@/lib/catalog/search/spelling/phonetic';
import { greekStem, namingWords } from '@/lib/catalog/search/spelling/words';
import { unique } from '@/lib/values/lists';
import { memoize } from '@/lib/values/memoize';
import { FAT_WORDS, IDLE_WORDS, PRODUCT_WORDS } from '../tables/words';

const PACK_SIZE = /\b\d[\dpx]* ?(?:g|gr|kg|ml|l|lt|γρ)(?= |$)/g;

/** Its endings and its spelling make no difference to what a word means. */
const senseOf = memoize((word) => (/\d/.test(word) ? word : phoneticKey(greekStem(word) ?? englishStem(word))));

/** What a name says about the food. A fat percentage is a word like any other. */
export function sensesIn(name: string, ofProduct: boolean): string[] {
  const words = namingWords(foldSearchText(name).replace(PACK_SIZE, ''));
  const statesFat = words.some((word) => word.endsWith('pct'));
  const isOptional = (word: string) => PRODUCT_WORDS.has(word) || (statesFat && FAT_WORDS.has(word));
  return words.filter((word) => !IDLE_WORDS.has(word) && !(ofProduct && isOptional(word))).map(senseOf);
}

/** Equal for two names that say the same, in whatever order. */
export function nameKey(name: string, ofProduct: boolean): string {
  return unique(sensesIn(name, ofProduct)).sort().join(' ');
}
