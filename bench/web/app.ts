import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { type RunningService, startService } from '../../e2e/support/service';
import { findChromium } from '../../scripts/support/chromium';

/** Brings a developer's machine down to about a mid-range phone. */
const CPU_SLOWDOWN = 4;
const SHELF_FILE = resolve('.cache/bench-shelf.json');
const PATIENCE_MS = 300_000;

export interface WebApp {
  service: RunningService;
  /** A phone-sized page with storage of its own and a slowed processor. Close its context when done. */
  openDevice(): Promise<Page>;
}

/** Runs the measurements against the production build, served by the real service with that shelf. */
export async function withWebApp(shelf: ShelfCatalog, measure: (app: WebApp) => Promise<void>): Promise<void> {
  writeFileSync(SHELF_FILE, JSON.stringify(shelf));
  const browser = await chromium.launch({ executablePath: findChromium() });
  const service = await startService({ SHELF_CATALOG_FILE: SHELF_FILE });

  async function openDevice(): Promise<Page> {
    const context = await browser.newContext({ baseURL: service.origin, viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    page.setDefaultTimeout(PATIENCE_MS);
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
