import { withWebApp } from './web/app';
import { measureStart } from './web/start';

await withWebApp(async (app) => {
  await measureStart(app);
});
