import { buildWeb } from '../../scripts/support/webBuild';

export default async function globalSetup(): Promise<void> {
  await buildWeb();
}
