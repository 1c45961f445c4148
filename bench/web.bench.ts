import { measureAddFood } from './web/addFood';
import { withWebApp } from './web/app';
import { openAsLongTimeUser } from './web/longTimeUser';
import { measureShop } from './web/shop';
import { measureStart } from './web/start';
import { measureToday } from './web/today';

await withWebApp(async (app) => {
  await measureStart(app);
  const page = await openAsLongTimeUser(app);
  await measureToday(page);
  await measureAddFood(page);
  await measureShop(page);
});
