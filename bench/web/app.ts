import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { type RunningService, startService } from '../../e2e/support/service';
import { findChromium } from '../../scripts/support/chromium';
import { buildWeb } from '../../scripts/support/webBuild';
import { generateProducts } from '../search/products';
import { seededRandom } from '../support/random';

/** Brings a developer's machine down to about a mid-range phone. */
const CPU_SLOWDOWN = 4;
const SHELF_ROWS = 15_000;
const SHELF_FILE = resolve('.cache/bench-shelf.json');

export interface WebApp {
  service: RunningService;
  /** A phone-sized page with storage of its own and a slowed processor. Close its context when done. */
  openDevice(): Promise<Page>;
}

function writeShelf(): string {
  const products = generateProducts(SHELF_ROWS, seededRandom(1));
  const retailers = Object.fromEntries(products.flatMap(({ p }) => p.map(([chain]) => [chain, chain])));
  const shelf: ShelfCatalog = { version: localDateDaysAgo(1), retailers, products };
  writeFileSync(SHELF_FILE, JSON.stringify(shelf));
  return SHELF_FILE;
}

/** Runs the measurements against the production build, served by the real service. */
export async function withWebApp(measure: (app: WebApp) => Promise<void>): Promise<void> {
  await buildWeb();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const service = await startService({ SHELF_CATALOG_FILE: writeShelf() });

  async function openDevice(): Promise<Page> {
    const context = await browser.newContext({ baseURL: service.origin, viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
    return page;
  }

  try {
    await measure({ service, openDevice });
  } finally {
    await browser.close();
    await service.stop();
  }
}
