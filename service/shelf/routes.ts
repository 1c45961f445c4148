/*
 * Serves the catalog as JSON from bytes that are kept between requests. Each request first asks
 * for the revision of the labels, and the catalog is built and encoded anew only when that differs
 * from the revision kept with the bytes. The entity tag goes out with them, and etag() uses it to
 * answer 304.
 */
import { Hono } from 'hono';
import { etag } from 'hono/etag';
import { catalogEntityTag } from '@/lib/catalog/shelf/records';
import type { Services } from '../services';
import { labelledCatalog, labelsRevision } from './labelled';

async function encodeCatalog(services: Services, revision: string) {
  const catalog = await labelledCatalog(services, revision);
  // With no-cache a device may keep its copy but must ask before each use, which is what makes the
  // tag count.
  const headers = { 'Content-Type': 'application/json', 'Cache-Control': 'no-cache', ETag: catalogEntityTag(catalog) };
  return { revision, headers, body: new TextEncoder().encode(JSON.stringify(catalog)) };
}

export function shelfRoutes(services: Services): Hono {
  // A real catalog is megabytes, so it is encoded only when it has changed.
  let encoded: Awaited<ReturnType<typeof encodeCatalog>> | undefined;

  return new Hono().get('/catalog/products', etag(), async (c) => {
    const revision = await labelsRevision(services.db);
    if (encoded?.revision !== revision) encoded = await encodeCatalog(services, revision);
    return c.body(encoded.body, 200, encoded.headers);
  });
}
