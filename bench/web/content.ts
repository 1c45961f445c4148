import type { Page } from '@playwright/test';

export const SIGN_IN = 'input';
export const MEAL = '[data-testid^=meal-card-]';
export const MEAL_TOTALS = '[data-testid=meal-totals]';
export const FOOD = '[data-testid^=food-add-]';
export const AISLE = '[data-testid^=aisle-]';
export const PRODUCT = '[data-testid^=product-]';

// A launch is watched and pressed without Playwright's locators: on a new page, they first load a script of their own,
// which holds up a slowed page for half a second.

/** Milliseconds from the start of the navigation to the first frame that holds the element. */
export function timeToShow(page: Page, selector: string): Promise<number> {
  const look = (sought: string) =>
    new Promise<number>((resolve) => {
      const onFrame = () =>
        document.querySelector(sought) ? resolve(performance.now()) : requestAnimationFrame(onFrame);
      onFrame();
    });
  return page.evaluate(look, selector);
}

/** Presses the element as soon as it shows. */
export async function pressOnceShown(page: Page, selector: string): Promise<void> {
  await timeToShow(page, selector);
  const [x, y] = await page.evaluate((sought) => {
    const box = document.querySelector(sought)?.getBoundingClientRect() ?? new DOMRect();
    return [box.x + box.width / 2, box.y + box.height / 2] as const;
  }, selector);
  await page.mouse.click(x, y);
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
