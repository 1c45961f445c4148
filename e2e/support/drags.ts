import { setTimeout as rest } from 'node:timers/promises';
import type { Page } from '@playwright/test';

export type Spot = [x: number, y: number];

/** A finger that lifts while it moves starts a fling, and Chromium spends the next tap on stopping that: no click follows. */
const REST_BEFORE_LIFT_MS = 200;

export async function dragMouse(page: Page, from: Spot, to: Spot): Promise<void> {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

/** The second press of a slow double click, which finds what the first one has opened. */
export async function pressAgain(page: Page, clickCount = 2): Promise<void> {
  await page.mouse.down({ clickCount });
  await page.mouse.up({ clickCount });
}

/** Two taps of a finger on one spot. Their times say how slow they are, however fast the test runs. */
export async function tapTwice(page: Page, [x, y]: Spot, msBetween: number): Promise<void> {
  const input = await page.context().newCDPSession(page);
  const start = Date.now();
  for (const at of [start, start + msBetween]) {
    const timestamp = at / 1000;
    await input.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }], timestamp });
    await input.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
    // For the page to draw what the first one has changed.
    await rest(200);
  }
}

/** Moves all the fingers at once, each from its first spot to its second. */
export async function dragFingers(page: Page, ...fingers: [Spot, Spot][]): Promise<void> {
  const input = await page.context().newCDPSession(page);
  for (let step = 0; step <= 8; step++) {
    const between = (from: number, to: number) => from + ((to - from) * step) / 8;
    const touchPoints = fingers.map(([from, to], id) => ({
      id,
      x: between(from[0], to[0]),
      y: between(from[1], to[1]),
    }));
    await input.send('Input.dispatchTouchEvent', { type: step === 0 ? 'touchStart' : 'touchMove', touchPoints });
  }
  await rest(REST_BEFORE_LIFT_MS);
  await input.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
