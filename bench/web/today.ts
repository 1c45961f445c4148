import type { Page } from '@playwright/test';
import { dragMouse } from '../../e2e/support/drags';
import { button } from '../../e2e/support/find';
import { reportAtMost } from '../support/report';
import { INTERACTION_LIMIT_MS, layoutShift, slowestInteraction, untilIdle } from './interactions';

const TURNS = 5;
const LAYOUT_SHIFT_LIMIT = 0.1;

async function turnDays(page: Page): Promise<void> {
  const turns = [
    ...Array.from({ length: TURNS }, () => () => button(page, 'Previous day').click()),
    ...Array.from({ length: TURNS }, () => () => dragMouse(page, [100, 200], [250, 200])),
    () => button(page, 'Today').click(),
  ];
  for (const turn of turns) {
    await turn();
    await untilIdle(page);
  }
}

export async function measureToday(page: Page): Promise<void> {
  await page.reload();
  await page.getByTestId('day-quality').waitFor();
  await untilIdle(page);
  reportAtMost('Layout shift on opening Today', await layoutShift(page), LAYOUT_SHIFT_LIMIT);

  const slowest = await slowestInteraction(page, () => turnDays(page));
  reportAtMost('The slowest interaction while changing day', slowest, INTERACTION_LIMIT_MS, 'ms');
}
