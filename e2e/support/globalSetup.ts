import { buildWeb } from '../../scripts/support/webBuild';

/** The web app with meal ideas switched on. */
export const IDEAS_BUILD = 'dist-ideas';

export default async function globalSetup(): Promise<void> {
  await buildWeb();
  await buildWeb(IDEAS_BUILD, { VELMARIS_IDEAS: 'on' });
}
