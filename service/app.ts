import { Hono } from 'hono';
import { compress } from 'hono/compress';
import type { Settings } from './settings';
import { devServerRoutes } from './web/devServer';
import { webRoutes } from './web/routes';
import { securityHeaders } from './web/securityHeaders';

export function createApp(settings: Settings): Hono {
  return new Hono()
    .use(compress(), securityHeaders(settings))
    .all('/api/*', (c) => c.json({ error: 'Not found' }, 404))
    .route('/', settings.WEB_DEV_SERVER ? devServerRoutes(settings.WEB_DEV_SERVER) : webRoutes(settings));
}
