import { type ScriptedModel, startScriptedModel } from '../../../service/testing/scripted/scriptedModel';
import { test } from '../test';

/** For tests whose service reads with a model. Each starts with an empty script. */
export const testWithModel = test.extend<{ model: ScriptedModel }, { modelServer: ScriptedModel }>({
  modelServer: [
    async ({ browserName: _ }, provide) => {
      const server = await startScriptedModel();
      await provide(server);
      await server.close();
    },
    { scope: 'worker' },
  ],

  serviceSettings: [({ modelServer }, provide) => provide(modelServer.settings), { scope: 'worker' }],

  async model({ modelServer }, provide) {
    await provide(modelServer);
    modelServer.reset();
  },
});
