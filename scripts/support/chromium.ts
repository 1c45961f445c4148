/*
 * Finds a Chromium for Playwright to launch: the path in `CHROMIUM_PATH`, else one on the `PATH`,
 * else Playwright's own, downloaded if need be.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const NOT_FOUND = `No Chromium was found, and Playwright could not download one.
Install it (Debian: "apt-get install chromium"; macOS: "brew install --cask chromium"),
or set CHROMIUM_PATH to the executable of any Chromium or Chrome.`;

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // Names count before folders: `chromium` in the last folder beats `google-chrome` in the first.
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file));
}

function downloaded(): string {
  const file = chromium.executablePath();
  if (!existsSync(file)) spawnSync('npx playwright install chromium', { shell: true, stdio: 'inherit' });
  // Looking again for the file tells whether the download worked.
  if (!existsSync(file)) throw new Error(NOT_FOUND);
  return file;
}

export function findChromium(): string {
  return process.env.CHROMIUM_PATH || onPath() || downloaded();
}
