import { measureAddFood } from './web/addFood';
import { withWebApp } from './web/app';
import { openAsLongTimeUser } from './web/longTimeUser';
import { measureStart } from './web/start';
import { measureToday } from './web/today';

await withWebApp(async (app) => {
  await measureStart(app);
  const page = await openAsLongTimeUser(app);
  await measureToday(page);
  await measureAddFood(page);
});
