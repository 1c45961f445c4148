import { existsSync } from 'node:fs';
import { startService } from './server';
import { parseSettings, StartError } from './settings';

async function main(): Promise<void> {
  if (existsSync('.env')) process.loadEnvFile();
  const service = await startService(parseSettings(process.env));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.close().then(() => process.exit()));
  console.log(`Velmaris is running at ${service.url}`);
}

main().catch((error) => {
  console.error('Velmaris could not start.', error instanceof StartError ? error.message : error);
  process.exit(1);
});
