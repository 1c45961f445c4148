/*
 * Serves the shop's prices, photos, labels and links to anyone. Each route validates its query
 * first and then answers from the catalog in memory, the price history, the photo folder or the
 * approved proposals. Merged ids work like current ones, since products are looked up through
 * byId.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { isBarcode } from '@/lib/catalog/packs/isBarcode';
import { unique } from '@/lib/values/lists';
import { Failure } from '../http/failure';
import { textUpTo } from '../http/fields';
import { readQuery } from '../http/input';
import { approvedFor } from '../proposals/approved';
import { tableOfPack } from '../proposals/packs';
import { codesOfProduct } from '../proposals/shelfProducts';
import type { Services } from '../services';
import { priceHistory } from './history';
import { shopAddress } from './links';
import { findPhoto } from './photos';

const MAX_DAYS = 365;
const MAX_IDS = 60;

/**
 * Seven days, in seconds.
 */
const PHOTO_CACHING = 'public, max-age=604800';
/** Every row of the shop asks for its photo, and would ask again each time it is drawn. */
const NO_PHOTO_CACHING = 'public, max-age=3600';

const Code = v.pipe(textUpTo(64), v.nonEmpty());

const ProductQuery = v.object({ id: Code });
const ImageQuery = v.object({ id: Code, size: v.optional(v.literal('large')) });
const LinkQuery = v.object({ id: Code, chain: Code });
const MatchQuery = v.object({ barcode: v.custom<string>(isBarcode) });
/**
 * Repeated ids are dropped before they are counted, and an empty one, as in 'a,,b', is refused.
 * Days arrive as text: none means 365, '-1' and '1.5' fail as digits, and 0 leaves the prices in
 * force on the catalog's own day.
 */
const HistoryQuery = v.object({
  ids: v.pipe(
    v.string(),
    v.transform((ids) => unique(ids.split(','))),
    v.array(Code),
    v.maxLength(MAX_IDS),
  ),
  days: v.pipe(v.optional(v.string(), String(MAX_DAYS)), v.digits(), v.transform(Number), v.maxValue(MAX_DAYS)),
  retailer: v.optional(Code),
});

/** The shop is open to visitors, so none of these asks for a session. */
export function priceRoutes(services: Services): Hono {
  const { db, settings, shelf, products } = services;
  return new Hono()
    .get('/prices/product', async (c) => {
      const { id } = readQuery(c, ProductQuery);
      // The history of an unknown id is merely empty, so without this line a wrong id would look
      // like a product that has no prices.
      if (!products.byId.has(id)) throw new Failure(404, 'No such product');
      return c.json({ history: await priceHistory(services, [id], MAX_DAYS) });
    })
    .get('/prices/history', async (c) => {
      const { ids, days, retailer } = readQuery(c, HistoryQuery);
      const history = await priceHistory(services, ids, days);
      return c.json({ history: retailer ? history.filter((point) => point.retailer === retailer) : history });
    })
    .get('/prices/match', (c) => {
      const product = products.withBarcode(readQuery(c, MatchQuery).barcode);
      const { retailers, version, sample, source } = shelf;
      // An unknown barcode is no error: match is null and the details of the catalog are sent
      // anyway.
      return c.json({ match: product?.row ?? null, retailers, version, sample, source });
    })
    .get('/prices/image', async (c) => {
      const { id, size } = readQuery(c, ImageQuery);
      // A diary still shows the pack of a product that has left the shelf.
      const ids = products.byId.get(id)?.ids ?? [id];
      const photo = settings.PRODUCT_PHOTO_DIR && (await findPhoto(settings.PRODUCT_PHOTO_DIR, ids, size === 'large'));
      // Returned and not thrown, so that the 404 can carry its caching header. A service without a
      // photo folder ends here too.
      if (!photo) return c.json({ error: 'No such photo' }, 404, { 'Cache-Control': NO_PHOTO_CACHING });
      return c.body(photo.image, 200, { 'Content-Type': photo.type, 'Cache-Control': PHOTO_CACHING });
    })
    .get('/prices/label', async (c) => {
      const product = products.byId.get(readQuery(c, ProductQuery).id);
      const label = product && (await approvedFor(db, codesOfProduct(product)));
      const code = product?.barcode;
      // What is in force may also be a link to another product, which carries no pack to make a
      // table from, so it counts as none here. For an unknown product the code is undefined and
      // drops out of the JSON.
      if (label?.source !== 'proposal') return c.json({ status: 'none', code });
      return c.json({ status: 'found', t: tableOfPack(label.pack), source: label.source, code });
    })
    .get('/prices/link', (c) => {
      const { id, chain } = readQuery(c, LinkQuery);
      const address = shopAddress(chain, products.byId.get(id));
      // Depends on the chain alone: an unknown product still gets the front page of a chain that
      // has a shop.
      if (!address) throw new Failure(404, 'That chain has no web shop');
      return c.redirect(address);
    });
}
