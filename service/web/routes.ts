import { extname } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { setCookie } from 'hono/cookie';
import { etag } from 'hono/etag';
import type { Settings } from '../settings';

/** Metro puts a hash of the content into the name of every script, style sheet and asset. */
const HASHED_NAME = /[.-][0-9a-f]{32}[.@][^/]+$/;
const FOREVER = 'public, max-age=31536000, immutable';

export function webRoutes({ WEB_DIR, COUNTRY_HEADER }: Settings): Hono {
  const page = serveStatic({ root: WEB_DIR, path: 'index.html' });
  const routes = new Hono();
  if (COUNTRY_HEADER) routes.use(countryCookie(COUNTRY_HEADER));
  return routes.get('*', caching(), serveStatic({ root: WEB_DIR }), (c, next) => (isPage(c) ? page(c, next) : next()));
}

/** A missing script must be a 404: answered with the page, it would be cached as that script. */
function isPage(c: Context): boolean {
  if (HASHED_NAME.test(c.req.path)) return false;
  return !extname(c.req.path) || Boolean(c.req.header('Accept')?.includes('text/html'));
}

function caching(): MiddlewareHandler {
  const revalidate = etag();
  return async (c, next) => {
    const hashed = HASHED_NAME.test(c.req.path);
    await (hashed ? next() : revalidate(c, next));
    c.header('Cache-Control', hashed && c.res.ok ? FOREVER : 'no-cache');
  };
}

/** The app reads this cookie once, to start in Greek for a visitor from Greece. */
function countryCookie(header: string): MiddlewareHandler {
  return async (c, next) => {
    await next();
    const country = c.req.header(header)?.toUpperCase() ?? '';
    if (isPage(c) && /^[A-Z]{2}$/.test(country)) setCookie(c, 'vm_country', country, { sameSite: 'Lax' });
  };
}
