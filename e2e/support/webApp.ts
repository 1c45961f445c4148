import type { Page } from '@playwright/test';

/** From here on the app opens offline. */
export async function waitUntilCached(page: Page): Promise<void> {
  await page.waitForFunction(() => navigator.serviceWorker.controller?.state === 'activated', null, {
    timeout: 60_000,
  });
}

/** A browser under test never hides its page. */
export function setVisibility(page: Page, visibilityState: DocumentVisibilityState): Promise<void> {
  return page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);
}

/** Drags a finger that far down the page, from near its top. The browser needs `hasTouch`. */
export async function pullDown(page: Page, distance: number): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  const at = (drag: number) => [{ x: 200, y: 120 + drag }];
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  for (let drag = 20; drag <= distance; drag += 20) {
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(drag) });
  }
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
