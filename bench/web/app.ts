import { chromium, type Page } from '@playwright/test';
import { type RunningService, startService } from '../../e2e/support/service';
import { findChromium } from '../../scripts/support/chromium';
import { buildWeb } from '../../scripts/support/webBuild';

/** Brings a developer's machine down to about a mid-range phone. */
const CPU_SLOWDOWN = 4;

export interface WebApp {
  service: RunningService;
  /** A phone-sized page with storage of its own and a slowed processor. Close its context when done. */
  openDevice(): Promise<Page>;
}

/** Runs the measurements against the production build, served by the real service. */
export async function withWebApp(measure: (app: WebApp) => Promise<void>): Promise<void> {
  await buildWeb();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const service = await startService();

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
