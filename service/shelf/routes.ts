import { Hono } from 'hono';
import { etag } from 'hono/etag';
import { catalogEntityTag } from '@/lib/catalog/shelf/records';
import type { Services } from '../services';

export function shelfRoutes({ shelf }: Services): Hono {
  // A real catalog is megabytes, so it is encoded once.
  const body = new TextEncoder().encode(JSON.stringify(shelf));
  const headers = { 'Content-Type': 'application/json', 'Cache-Control': 'no-cache', ETag: catalogEntityTag(shelf) };

  return new Hono().get('/catalog/products', etag(), (c) => c.body(body, 200, headers));
}
