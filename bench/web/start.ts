import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from '@playwright/test';
import { sumBy } from '@/lib/values/lists';
import { waitUntilCached } from '../../e2e/support/webApp';
import { percentile } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import type { WebApp } from './app';

const ROUNDS = 5;
const SCRIPTS_LIMIT_KB = 480;

/** What a visitor must not have to fetch, each known by texts that occur in it alone and outlive minifying. */
const UNWANTED: Record<string, string[]> = {
  'food tables': ['staple:apple-raw', 'yogurt-walnut-honey', 'cafe-freddo-espresso'],
  'the barcode reader': ['zxing'],
  'admin code': ['/api/admin'],
};

/** Milliseconds from the start of the navigation to the first frame with the sign-in form, by the page's own clock. */
async function timeToSignIn(page: Page): Promise<number> {
  await page.goto('/', { waitUntil: 'commit' });
  const shown = await page.waitForFunction(() => document.querySelector('input') && performance.now());
  return Number(await shown.jsonValue());
}

/** SQLite's worker counts. What the service worker stores in the background does not. */
async function scriptsBeforeSignIn({ openDevice }: WebApp): Promise<string[]> {
  const page = await openDevice();
  const paths = new Set<string>();
  page.on('request', (request) => paths.add(new URL(request.url()).pathname));
  await timeToSignIn(page);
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

export async function measureStart(app: WebApp): Promise<void> {
  weighScripts(await scriptsBeforeSignIn(app));

  const cold: number[] = [];
  const cached: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const page = await app.openDevice();
    cold.push(await timeToSignIn(page));
    await waitUntilCached(page);
    await page.goto('about:blank');
    cached.push(await timeToSignIn(page));
    await page.context().close();
  }
  report('To the sign-in screen at a quarter of the speed, cold', percentile(cold, 50), 'ms');
  report('The same from the service worker', percentile(cached, 50), 'ms');
}
