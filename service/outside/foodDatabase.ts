import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { isRecord, parseJson } from '@/lib/values/json';
import { uniqueBy } from '@/lib/values/lists';
import { PRODUCT_FIELDS, packOfProduct } from './offProduct';

const TIMEOUT_MS = 10_000;
const SEARCH_PAGE_SIZE = 20;

/** Each fails when the database cannot be asked. An empty list means that it has nothing usable. */
export interface FoodDatabase {
  /** At most one pack. */
  byBarcode(code: string): Promise<OffPack[]>;
  search(text: string): Promise<OffPack[]>;
}

/** Open Food Facts asks every app to say who it is and where it can be found. */
export function openFoodFacts(url: string, publicUrl: string): FoodDatabase {
  async function ask(path: string, query: Record<string, string> = {}): Promise<Record<string, unknown>> {
    const reply = await fetch(`${url}${path}?${new URLSearchParams({ ...query, fields: PRODUCT_FIELDS.join() })}`, {
      headers: { 'User-Agent': `Velmaris/1.0 (${publicUrl})`, Accept: 'application/json' },
      signal: AbortSignal.timeout(TIMEOUT_MS),
    });
    const body = parseJson(await reply.text());
    // An unknown barcode is a 404 in JSON. Under load, anything may be a page of HTML.
    if ((reply.ok || reply.status === 404) && isRecord(body)) return body;
    throw new Error(`It answered ${reply.status} without data`);
  }

  return {
    async byBarcode(code) {
      const { status, product } = await ask(`/api/v2/product/${code}`);
      if (status === 0) return [];
      if (!isRecord(product)) throw new Error('It answered without a product');
      const pack = packOfProduct({ ...product, code });
      return pack ? [pack] : [];
    },
    async search(text) {
      const page = { json: '1', search_simple: '1', action: 'process', page_size: String(SEARCH_PAGE_SIZE) };
      const { products } = await ask('/cgi/search.pl', { ...page, search_terms: text });
      if (!Array.isArray(products)) throw new Error('It answered without a list of products');
      const packs = products.filter(isRecord).flatMap((product) => packOfProduct(product) ?? []);
      return uniqueBy(packs, (pack) => pack.barcode ?? pack.nameEn).slice(0, SEARCH_PAGE_SIZE);
    },
  };
}
