import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { sumBy } from '@/lib/values/lists';
import { percentile } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import type { WebApp } from './app';
import { SIGN_IN, timeToShow } from './content';

const ROUNDS = 3;
const SCRIPTS_LIMIT_KB = 480;

/** What a visitor must not have to fetch, each known by texts that occur in it alone and outlive minifying. */
const UNWANTED: Record<string, string[]> = {
  'food tables': ['staple:apple-raw', 'yogurt-walnut-honey', 'cafe-freddo-espresso'],
  'the barcode reader': ['zxing'],
  // Not its sign-out, which any start may still owe the service.
  'the admin console': ['/api/admin/home', '/api/admin/people', '/api/admin/login'],
};

/** SQLite's worker counts. What the service worker stores in the background does not. */
async function scriptsBeforeSignIn({ openDevice }: WebApp): Promise<string[]> {
  const page = await openDevice();
  const paths = new Set<string>();
  page.on('request', (request) => paths.add(new URL(request.url()).pathname));
  await page.goto('/', { waitUntil: 'commit' });
  await timeToShow(page, SIGN_IN);
  await page.context().close();
  return [...paths].filter((path) => path.endsWith('.js')).map((path) => readFileSync(join('dist', path), 'utf8'));
}

function weighScripts(scripts: string[]): void {
  const bytes = sumBy(scripts, (script) => gzipSync(script).length);
  reportAtMost(`The ${scripts.length} scripts before the sign-in screen, gzip`, bytes / 1000, SCRIPTS_LIMIT_KB, 'kB');

  for (const [name, marks] of Object.entries(UNWANTED)) {
    const holding = scripts.filter((script) => marks.some((mark) => script.includes(mark)));
    reportAtMost(`Those of them that hold ${name}`, holding.length, 0);
  }
}

/** What a visitor waits for at the first visit. `launches.ts` has the later ones. */
export async function measureStart(app: WebApp): Promise<void> {
  weighScripts(await scriptsBeforeSignIn(app));

  const cold: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const page = await app.openDevice();
    await page.goto('/', { waitUntil: 'commit' });
    cold.push(await timeToShow(page, SIGN_IN));
    await page.context().close();
  }
  report('To the sign-in screen at a quarter of the speed, cold', percentile(cold, 50), 'ms');
}
