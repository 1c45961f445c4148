import { inspect } from 'node:util';
import { setFlagsFromString } from 'node:v8';
import { openDatabase } from './db/open';
import { log, logProblem } from './log';
import { startService } from './server';
import { loadSettings, StartError } from './settings';
import { startNotes } from './startNotes';

async function main(): Promise<void> {
  // On a machine with much memory, V8 would let garbage grow to several times what is in use.
  setFlagsFromString('--heap-growing-percent=50');
  const settings = loadSettings();
  const service = await startService(settings, await openDatabase(settings));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => service.close().then(() => process.exit()));
  log([`Velmaris is running at ${service.url}`, ...startNotes(settings, service.shelfNotes)].join('\n  '));
}

main().catch((error) => {
  logProblem(`Velmaris could not start. ${error instanceof StartError ? error.message : inspect(error)}`);
  process.exit(1);
});
