import type { Page } from '@playwright/test';

export const INTERACTION_LIMIT_MS = 200;

/** Longer than the search waits, so that every key meets the work for the one before. */
export const BETWEEN_KEYS_MS = 170;

/** The browser reports no event that takes less. */
const SHORTEST_REPORTED_MS = 16;

/** The longest that a press or a key waited for its next frame during the steps, by the browser's event timing. */
export async function slowestInteraction(page: Page, steps: () => Promise<void>): Promise<number> {
  const durations = await page.evaluateHandle((durationThreshold) => {
    const seen = [durationThreshold];
    const options = { type: 'event', durationThreshold };
    new PerformanceObserver((entries) => {
      for (const entry of entries.getEntries()) {
        if ('interactionId' in entry && entry.interactionId) seen.push(entry.duration);
      }
    }).observe(options);
    return seen;
  }, SHORTEST_REPORTED_MS);

  await steps();
  await untilIdle(page);
  return Math.max(...(await durations.jsonValue()));
}

/** The sum of all layout shifts since the page was loaded. */
export function layoutShift(page: Page): Promise<number> {
  return page.evaluate(() => {
    const observer = new PerformanceObserver(Boolean);
    observer.observe({ type: 'layout-shift', buffered: true });
    return observer.takeRecords().reduce((sum, shift) => sum + ('value' in shift ? Number(shift.value) : 0), 0);
  });
}

/** Waits until the script thread has had time to spare for a whole second. */
export async function untilIdle(page: Page): Promise<void> {
  await page.evaluate(async () => {
    let quietSince = performance.now();
    while (performance.now() - quietSince < 1000) {
      const { didTimeout } = await new Promise<IdleDeadline>((resolve) =>
        requestIdleCallback(resolve, { timeout: 100 }),
      );
      if (didTimeout) quietSince = performance.now();
    }
  });
}
