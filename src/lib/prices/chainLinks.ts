import { foldMarks } from '@/lib/values/text/foldMarks';
import { brandOf, isWord } from './brand';
import { CHAIN_SHOPS, type WordRule } from './tables/chainShops';

export interface LinkedProduct {
  /** In Greek, as the shops list it. */
  name: string;
  brand?: string | null;
  category?: string | null;
}

/** Enough to tell words apart, and too short to reach a Greek ending. */
const STEM_LENGTH = 4;

function stemOf(word: string): string {
  return foldMarks(word.slice(0, STEM_LENGTH));
}

/** The word of the name that the category has too. A category's last word is its most telling one. */
function kindWord(words: readonly string[], category: string): string | undefined {
  const stems = category
    .split(/[\s/,&-]+/)
    .filter(isWord)
    .map(stemOf)
    .reverse();
  return stems.flatMap((stem) => words.filter((word) => stemOf(word) === stem))[0] ?? words[0];
}

function chainSearchQuery(product: LinkedProduct, rule: WordRule): string {
  const { brand, rest } = brandOf(product.name, product.brand);
  const words = rest.filter(isWord);
  if (!brand) return words.slice(0, rule === 'name' ? 3 : 2).join(' ');

  const afterBrand = { brand: [], kind: [kindWord(words, product.category ?? '')], name: words.slice(0, 2) };
  return [brand, ...afterBrand[rule]].filter(Boolean).join(' ');
}

/** Null for a chain without a web shop, and for a name without a word to search by. */
export function chainSearchUrl(chainId: string, product: LinkedProduct): string | null {
  const shop = CHAIN_SHOPS.get(chainId);
  const text = shop && chainSearchQuery(product, shop.rule);
  return text ? shop.origin + shop.search + encodeURIComponent(text) : null;
}

/** The service's path that leads on to the product's page, for the chains whose pages it can tell. */
export function chainProductPath(chainId: string, rowId: string): string | null {
  if (!rowId || !CHAIN_SHOPS.get(chainId)?.productPages) return null;
  return `/api/prices/link?id=${encodeURIComponent(rowId)}&chain=${chainId}`;
}
