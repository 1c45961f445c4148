/*
 * Builds the web app once, then measures it in a browser against two sample catalogs, the first
 * for a first visit and launches, the second for launches and interactions.
 */
import { localDateOf } from '@/lib/time/localDate';
import { buildWeb } from '../scripts/support/webBuild';
import { largeSampleCatalog, sampleCatalog } from '../service/shelf/sample/sampleCatalog';
import { measureAddFood } from './web/addFood';
import { withWebApp } from './web/app';
import { measureLaunches } from './web/launches';
import { measureShop } from './web/shop';
import { measureStart } from './web/start';
import { measureToday } from './web/today';

await buildWeb();

await withWebApp(sampleCatalog(localDateOf()), async (app) => {
  await measureStart(app);
  await measureLaunches(app);
});

// The interactions are measured where they have the most to do.
await withWebApp(largeSampleCatalog(localDateOf()), async (app) => {
  // The three below go on with this page, whose diary and shelf have already arrived.
  const page = await measureLaunches(app);
  await measureToday(page);
  await measureAddFood(page);
  await measureShop(page);
});
