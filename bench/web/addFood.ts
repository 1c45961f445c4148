import type { Page } from '@playwright/test';
import { reportAtMost } from '../support/report';
import { BETWEEN_KEYS_MS, INTERACTION_LIMIT_MS, slowestInteraction } from './interactions';

/** One launch each. They fill the list, in English, in Latin letters for Greek, and with a slip. */
const QUERIES = ['strained yogurt', 'feta traditional', 'milk', 'giaourti', 'chocolte milk'];

// Test ids throughout: finding by role makes the page do work of its own, which would be measured too.

async function openSearch(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByTestId('add-food-today').click();
  await page.getByTestId('log-way-search').click();
  await page
    .getByTestId(/^food-add-/)
    .first()
    .waitFor();
}

async function typeQuery(page: Page, query: string): Promise<void> {
  await page.keyboard.type(query, { delay: BETWEEN_KEYS_MS });
  await page
    .getByTestId(/^food-add-/)
    .nth(20)
    .waitFor({ state: 'attached' });
}

async function logFirstResult(page: Page): Promise<void> {
  await page
    .getByTestId(/^food-add-/)
    .first()
    .click();
  await page.getByTestId('meal-totals').waitFor();
}

export async function measureAddFood(page: Page): Promise<void> {
  const typing: number[] = [];
  const logging: number[] = [];
  for (const query of QUERIES) {
    await openSearch(page);
    typing.push(await slowestInteraction(page, () => typeQuery(page, query)));
    logging.push(await slowestInteraction(page, () => logFirstResult(page)));
  }
  reportAtMost('The slowest key while typing a search', Math.max(...typing), INTERACTION_LIMIT_MS, 'ms');
  reportAtMost('The slowest press that logs a food', Math.max(...logging), INTERACTION_LIMIT_MS, 'ms');
}
