/*
 * Writes the embedded database to the file named on the command line. Lines are streamed from the
 * open database into a `.part` file, the database is closed whether or not that worked, and only a
 * complete file takes the final name.
 */
import { createWriteStream } from 'node:fs';
import { rename } from 'node:fs/promises';
import { pipeline } from 'node:stream/promises';
import { dumpLines } from '../service/db/dump';
import { hasEmbedded, openEmbedded } from '../service/db/embedded';
import { loadSettings, StartError } from '../service/settings';

async function dump(file?: string): Promise<void> {
  if (!file) throw new StartError('Name the file: npm run db:dump -- velmaris.sql');
  const { DATA_DIR } = loadSettings();
  if (!hasEmbedded(DATA_DIR)) throw new StartError(`${DATA_DIR} holds no embedded database.`);

  const { client, close } = await openEmbedded(DATA_DIR);
  async function* text() {
    for await (const line of dumpLines(client)) yield `${line}\n`;
  }
  // Renamed into place, so that a dump that fails does not cost the one before it.
  await pipeline(text, createWriteStream(`${file}.part`, { mode: 0o600, flush: true })).finally(close);
  await rename(`${file}.part`, file);
  console.log(`The embedded database in ${DATA_DIR} was written to ${file}.`);
}

// A `StartError` is a message for the user, so it is printed without its stack; anything else is
// printed whole.
dump(process.argv[2]).catch((error) => {
  console.error('Nothing was dumped.', error instanceof StartError ? error.message : error);
  process.exitCode = 1;
});
