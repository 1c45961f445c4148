/*
 * Measures the Today page in two parts: how far its layout shifts while opening, then how long a
 * person waits while changing day. Both results go to reportAtMost together with their limits.
 * turnDays loads the page again on each run, so days read in one run don't speed up the next.
 */
import type { Page } from '@playwright/test';
import { dragMouse } from '../../e2e/support/drags';
import { button } from '../../e2e/support/find';
import { reportAtMost } from '../support/report';
import { MEAL, untilIdle } from './content';
import { INTERACTION_LIMIT_MS, longestWaits, usualWaits, type Waits } from './interactions';

const TURNS = 3;
const LAYOUT_SHIFT_LIMIT = 0.1;

/** The sum of all layout shifts since the page was loaded. */
function layoutShift(page: Page): Promise<number> {
  return page.evaluate(() => {
    // The callback is only a placeholder. takeRecords reads the buffered entries straight from the
    // queue, before a callback could run.
    const observer = new PerformanceObserver(Boolean);
    observer.observe({ type: 'layout-shift', buffered: true });
    return observer.takeRecords().reduce((sum, shift) => sum + ('value' in shift ? Number(shift.value) : 0), 0);
  });
}

async function openToday(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByTestId('day-quality').waitFor();
  await untilIdle(page);
}

/** On a fresh page, which has read none of the days before. */
async function turnDays(page: Page): Promise<Waits> {
  await openToday(page);
  // Seven interactions in order: three clicks back, three drags to the right, and one jump to
  // Today.
  return longestWaits(page, MEAL, [
    ...Array.from({ length: TURNS }, () => () => button(page, 'Previous day').click()),
    ...Array.from({ length: TURNS }, () => () => dragMouse(page, [100, 200], [250, 200])),
    () => button(page, 'Today').click(),
  ]);
}

export async function measureToday(page: Page): Promise<void> {
  await openToday(page);
  reportAtMost('Layout shift on opening Today', await layoutShift(page), LAYOUT_SHIFT_LIMIT);

  const waits = await usualWaits(() => turnDays(page));
  reportAtMost('The slowest interaction while changing day', waits.frame, INTERACTION_LIMIT_MS, 'ms');
  reportAtMost("  until the new day's meals", waits.content, INTERACTION_LIMIT_MS, 'ms');
}
