import type { Page } from '@playwright/test';

export const SIGN_IN = 'input';
export const MEAL = '[data-testid^=meal-card-]';
export const MEAL_TOTALS = '[data-testid=meal-totals]';
export const FOOD = '[data-testid^=food-add-]';
export const AISLE = '[data-testid^=aisle-]';
export const PRODUCT = '[data-testid^=product-]';

/** Milliseconds from the start of the navigation to the first frame that holds the element. */
export async function timeToShow(page: Page, selector: string): Promise<number> {
  const find = (sought: string) => document.querySelector(sought) && performance.now();
  const shown = await page.waitForFunction(find, selector, { polling: 'raf' });
  return Number(await shown.jsonValue());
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
