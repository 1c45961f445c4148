import {
  type ScriptedFoodDatabase,
  startScriptedFoodDatabase,
} from '../../../service/testing/scripted/scriptedFoodDatabase';
import { test } from '../test';

/** For tests whose service asks an open food database. Merge it after any other that has settings of its own. */
export const testWithFoodDatabase = test.extend<
  { foodDatabase: ScriptedFoodDatabase },
  { foodDatabaseServer: ScriptedFoodDatabase }
>({
  foodDatabaseServer: [
    async ({ browserName: _ }, provide) => {
      const server = await startScriptedFoodDatabase();
      await provide(server);
      await server.close();
    },
    { scope: 'worker' },
  ],

  serviceSettings: [
    ({ serviceSettings, foodDatabaseServer }, provide) =>
      provide({ ...serviceSettings, ...foodDatabaseServer.settings }),
    { scope: 'worker' },
  ],

  async foodDatabase({ foodDatabaseServer }, provide) {
    await provide(foodDatabaseServer);
    foodDatabaseServer.recover();
  },
});
