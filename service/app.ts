/*
 * Builds the service's Hono application from the services it is handed. Every request first passes
 * the middleware for compression and security headers, and one under `/api` then gets its cache
 * rule and its caller looked up. Only after that do the resource routes run, each built from the
 * same services. What they leave unmatched goes to the closing handlers, and a thrown error
 * becomes a reply in `answerFailure`. The order of registration is the order of execution, so
 * moving a line here changes behaviour.
 */
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { accountRoutes } from './account/routes';
import { statsRoutes } from './admin/home/routes';
import { adminRoutes } from './admin/routes';
import { analyzeRoutes } from './analyze/routes';
import { identifyCaller } from './auth/caller';
import { authRoutes } from './auth/routes';
import { feedbackRoutes } from './feedback/routes';
import { healthRoutes } from './health';
import { answerFailure } from './http/failure';
import { labelRoutes } from './labels/routes';
import { inLanes } from './limits/bounds';
import { offRoutes } from './off/routes';
import { photoRoutes } from './photos/routes';
import { priceRoutes } from './prices/routes';
import { proposalRoutes } from './proposals/routes';
import type { Services } from './services';
import { shelfRoutes } from './shelf/routes';
import { syncRoutes } from './sync/routes';
import { transcribeRoutes } from './transcribe/routes';
import { usageRoutes } from './usage/routes';
import { devServerRoutes } from './web/devServer';
import { webRoutes } from './web/routes';
import { securityHeaders } from './web/securityHeaders';

/** What is served under `/api`. */
const RESOURCES: ((services: Services) => Hono)[] = [
  healthRoutes,
  authRoutes,
  accountRoutes,
  syncRoutes,
  photoRoutes,
  usageRoutes,
  feedbackRoutes,
  shelfRoutes,
  priceRoutes,
  analyzeRoutes,
  transcribeRoutes,
  offRoutes,
  labelRoutes,
  proposalRoutes,
  statsRoutes,
  adminRoutes,
];

export function createApp(services: Services): Hono {
  const { settings } = services;
  const app = new Hono().use(compress(), securityHeaders(settings));

  // A reply is somebody's own, unless its route says how it may be cached.
  app.use('/api/*', async (c, next) => {
    // The route has to finish first: only then is it known whether it set a `Cache-Control` of its
    // own, which is kept.
    await next();
    if (!c.res.headers.has('Cache-Control')) c.header('Cache-Control', 'no-store');
  });
  // Stays ahead of the resources, because `requireCaller` reads the `caller` set here and answers
  // 401 when there is none.
  app.use('/api/*', identifyCaller(services.db));
  app.use(inLanes(settings));
  for (const routes of RESOURCES) app.route('/api', routes(services));

  // The catch-all comes after the resources and before the web routes mounted at `/`. Without it
  // an unknown `/api` path would fall through to them instead of getting the JSON 404.
  return app
    .all('/api/*', (c) => c.notFound())
    .route('/', settings.WEB_DEV_SERVER ? devServerRoutes(settings.WEB_DEV_SERVER) : webRoutes(settings))
    .notFound((c) => c.json({ error: 'Not found' }, 404))
    .onError(answerFailure);
}
