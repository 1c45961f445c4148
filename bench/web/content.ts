import type { Page } from '@playwright/test';

export const SIGN_IN = 'input';
export const MEAL = '[data-testid^=meal-card-]';
export const MEAL_TOTALS = '[data-testid=meal-totals]';
export const FOOD = '[data-testid^=food-add-]';
export const AISLE = '[data-testid^=aisle-]';
export const PRODUCT = '[data-testid^=product-]';

// A launch is watched and pressed without Playwright's locators: on a new page, they first load a script of their own,
// which holds up a slowed page for half a second.

/** When the first frame that holds the element comes, in milliseconds from the start of the navigation, and its middle. */
function whenShown(page: Page, selector: string) {
  // Looking at every frame would have the page draw frames that it has no other need of.
  const look = (sought: string) =>
    new Promise<{ at: number; x: number; y: number }>((resolve) => {
      const observer = new MutationObserver(onChange);
      function onChange() {
        const element = document.querySelector(sought);
        if (!element) return;
        observer.disconnect();
        requestAnimationFrame(() => {
          const at = performance.now();
          const box = element.getBoundingClientRect();
          resolve({ at, x: box.x + box.width / 2, y: box.y + box.height / 2 });
        });
      }
      observer.observe(document, { childList: true, subtree: true, attributes: true });
      addEventListener('focusin', onChange);
      onChange();
    });
  return page.evaluate(look, selector);
}

export async function timeToShow(page: Page, selector: string): Promise<number> {
  return (await whenShown(page, selector)).at;
}

/** Presses the element as soon as it shows. */
export async function pressOnceShown(page: Page, selector: string): Promise<void> {
  const { x, y } = await whenShown(page, selector);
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
