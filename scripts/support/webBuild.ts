/*
 * Exports the web app into a folder, and skips the work when a stamp shows that sources and
 * settings are the same as last time. The new build is made and finished in a draft folder, which
 * then takes the place of the old one by renaming. The stamp is written last, so a step that
 * throws leaves the old stamp in place.
 */
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { publishBarcodeReader } from './barcodeReader';
import { runExpo } from './expo';
import { hashFiles } from './hashFiles';
import { refuseLookbehind } from './lookbehind';
import { writeServiceWorker } from './serviceWorker';
import { deferSharedCode } from './sharedCode';

const SOURCES = ['src', 'assets', 'public', 'scripts', 'app.config.ts', 'metro.config.js', 'package-lock.json'];
const STAMPS = '.cache/web-builds';

function stampOf(settings: Record<string, string>): string {
  const inFile = existsSync('.env') ? parseEnv(readFileSync('.env', 'utf8')) : {};
  // Later spreads win: the process overrides `.env`, and the caller's settings override both.
  // Other variables are left out, so a change in them forces no build.
  const buildSettings = Object.entries({ ...inFile, ...process.env, ...settings }).filter(([name]) =>
    name.startsWith('VELMARIS_'),
  );
  // Sorted, or the same settings in another order would give another stamp.
  return JSON.stringify([hashFiles(SOURCES), buildSettings.sort()]);
}

/** Exports the web app into a folder, unless that folder was made from the same sources and settings. */
export async function buildWeb(folder = 'dist', settings: Record<string, string> = {}): Promise<void> {
  publishBarcodeReader();
  const stamp = stampOf(settings);
  const stampFile = join(STAMPS, folder);
  const isBuilt = existsSync(join(folder, 'index.html')) && existsSync(stampFile);
  if (isBuilt && readFileSync(stampFile, 'utf8') === stamp) return;

  console.log(`Building the web app into ${folder}/…`);
  // A running service goes on serving the folder, so it changes only when the new build is whole.
  const draft = `${folder}-draft`;
  runExpo(['export', '--platform', 'web', '--output-dir', draft], settings);
  refuseLookbehind(draft);
  deferSharedCode(draft);
  await writeServiceWorker(draft);
  replaceFolder(folder, draft);

  mkdirSync(STAMPS, { recursive: true });
  writeFileSync(stampFile, stamp);
}

function replaceFolder(folder: string, draft: string): void {
  const old = `${folder}-old`;
  // Leftovers of a swap that broke off would block the rename below, as a folder cannot be renamed
  // onto a filled one.
  rmSync(old, { recursive: true, force: true });
  if (existsSync(folder)) renameSync(folder, old);
  renameSync(draft, folder);
  rmSync(old, { recursive: true, force: true });
}
