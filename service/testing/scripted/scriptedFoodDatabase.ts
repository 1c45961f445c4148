import { Hono } from 'hono';
import { pick } from '@/lib/values/records';
import { foldMarks } from '@/lib/values/text/foldMarks';
import { startScriptedServer, type Troubles } from './scriptedServer';

/** With the database's own field names. */
type OffProduct = Record<string, unknown>;

export interface ScriptedFoodDatabase extends Troubles {
  /** Point a service at it. */
  settings: Record<string, string>;
  /** All that it holds from now on. The service keeps answers, so give each test barcodes and words of its own. */
  stock(...products: OffProduct[]): void;
  /** The requests that it has answered, oldest first. */
  asked: { url: URL; userAgent?: string }[];
}

/** A pot of yogurt, unless the fields say otherwise. */
export function anOffProduct(fields: OffProduct = {}): OffProduct {
  return {
    code: '5201234567894',
    product_name: 'Sheep yogurt',
    brands: 'Pindos',
    quantity: '200 g',
    nutriments: { 'energy-kcal_100g': 95, proteins_100g: 5, carbohydrates_100g: 4.5, fat_100g: 6.3 },
    ...fields,
  };
}

/** Answers in the manner of Open Food Facts, with only the fields that were asked for. */
export async function startScriptedFoodDatabase(): Promise<ScriptedFoodDatabase> {
  let products: OffProduct[] = [];
  const asked: ScriptedFoodDatabase['asked'] = [];
  const shown = (product: OffProduct, fields = '') => pick(product, fields.split(','));

  const routes = new Hono()
    .use((c, next) => {
      asked.push({ url: new URL(c.req.url), userAgent: c.req.header('User-Agent') });
      return next();
    })
    .get('/api/v2/product/:code', (c) => {
      const product = products.find(({ code }) => code === c.req.param('code'));
      if (!product) return c.json({ status: 0, status_verbose: 'product not found' }, 404);
      return c.json({ status: 1, product: shown(product, c.req.query('fields')) });
    })
    .get('/search', (c) => {
      const words = foldMarks(c.req.query('q')).split(' ');
      const found = products.filter((product) =>
        words.every((word) => foldMarks(JSON.stringify(product)).includes(word)),
      );
      const hits = found.map((product) => shown({ ...product, brands: [product.brands] }, c.req.query('fields')));
      return c.json({ count: hits.length, hits });
    });
  const { url, ...troubles } = await startScriptedServer(routes);

  return {
    ...troubles,
    settings: { FOOD_DATABASE: 'on', FOOD_DATABASE_URL: url, FOOD_SEARCH_URL: url },
    asked,
    stock(...stocked) {
      products = stocked;
    },
  };
}
