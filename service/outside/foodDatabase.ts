import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { SECOND_MS } from '@/lib/time/instant';
import { isRecord, parseJson } from '@/lib/values/json';
import { uniqueBy } from '@/lib/values/lists';
import type { Settings } from '../settings';
import { numberOf } from './foreignValues';
import { PRODUCT_FIELDS, packOfProduct } from './offProduct';

const TIMEOUT_MS = 10_000;
const SEARCH_PAGE_SIZE = 20;
const BUSY_STATUSES = [429, 503];
const LONGEST_WAIT_SECONDS = 86_400;
/** A search is read as Lucene syntax, whose operators are these signs, and words in capitals. */
const OPERATORS = /[\s+\-=&|<>!(){}[\]^"~*?:\\/]+/g;

/** Each fails when the database cannot be asked. An empty list means that it has nothing usable. */
export interface FoodDatabase {
  /** At most one pack. */
  byBarcode(code: string): Promise<OffPack[]>;
  search(text: string): Promise<OffPack[]>;
}

/** The database wants to be left alone. `waitMs` is 0 unless it said for how long. */
export class DatabaseBusy extends Error {
  constructor(readonly waitMs: number) {
    super('It is busy');
  }
}

/** Open Food Facts asks every app to say who it is and how it can be reached. */
export function openFoodFacts(settings: Settings, publicUrl: string): FoodDatabase {
  const userAgent = `Velmaris/1.0 (${settings.FEEDBACK_EMAIL ?? publicUrl})`;

  async function ask(url: string, query: Record<string, string> = {}): Promise<Record<string, unknown>> {
    const reply = await fetch(`${url}?${new URLSearchParams({ ...query, fields: PRODUCT_FIELDS.join() })}`, {
      headers: { 'User-Agent': userAgent, Accept: 'application/json' },
      signal: AbortSignal.timeout(TIMEOUT_MS),
    });
    const body = parseJson(await reply.text());
    if (BUSY_STATUSES.includes(reply.status)) {
      throw new DatabaseBusy((numberOf(reply.headers.get('Retry-After'), 0, LONGEST_WAIT_SECONDS) ?? 0) * SECOND_MS);
    }
    // An unknown barcode is a 404 in JSON. Under load, anything may be a page of HTML.
    if ((reply.ok || reply.status === 404) && isRecord(body)) return body;
    throw new Error(`It answered ${reply.status} without data`);
  }

  return {
    async byBarcode(code) {
      const { status, product } = await ask(`${settings.FOOD_DATABASE_URL}/api/v2/product/${code}`);
      if (status === 0) return [];
      if (!isRecord(product)) throw new Error('It answered without a product');
      const pack = packOfProduct({ ...product, code });
      return pack ? [pack] : [];
    },
    async search(text) {
      const q = text.toLowerCase().replace(OPERATORS, ' ').trim();
      const query = { q, langs: 'el,en', page_size: String(SEARCH_PAGE_SIZE) };
      const { hits } = await ask(`${settings.FOOD_SEARCH_URL}/search`, query);
      if (!Array.isArray(hits)) throw new Error('It answered without a list of products');
      const packs = hits.filter(isRecord).flatMap((product) => packOfProduct(product) ?? []);
      return uniqueBy(packs, (pack) => pack.barcode ?? pack.nameEn).slice(0, SEARCH_PAGE_SIZE);
    },
  };
}
