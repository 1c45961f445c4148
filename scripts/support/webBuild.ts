import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { publishBarcodeReader } from './barcodeReader';
import { runExpo } from './expo';
import { hashFiles } from './hashFiles';
import { refuseLookbehind } from './lookbehind';
import { writeServiceWorker } from './serviceWorker';
import { deferSharedCode } from './sharedCode';

const SOURCES = ['src', 'assets', 'public', 'scripts', 'app.config.ts', 'metro.config.js', 'package-lock.json', '.env'];
const STAMPS = '.cache/web-builds';

function stampOf(settings: Record<string, string>): string {
  const buildSettings = Object.entries({ ...process.env, ...settings }).filter(([name]) =>
    name.startsWith('VELMARIS_'),
  );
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
  runExpo(['export', '--platform', 'web', '--output-dir', folder], settings);
  refuseLookbehind(folder);
  deferSharedCode(folder);
  await writeServiceWorker(folder);

  mkdirSync(STAMPS, { recursive: true });
  writeFileSync(stampFile, stamp);
}
