import type { Page } from '@playwright/test';
import { reportAtMost } from '../support/report';
import { FOOD, MEAL_TOTALS } from './content';
import {
  ANSWER_LIMIT_MS,
  BETWEEN_KEYS_MS,
  INTERACTION_LIMIT_MS,
  longest,
  longestWaits,
  usualWaits,
  type Waits,
} from './interactions';

/**
 * Each is typed after a launch. They fill the list, in English, in Latin letters for Greek, and with a slip. The last
 * letter of each changes the foods in view, so that there is an answer to wait for.
 */
const QUERIES = ['greek yogurt', 'traditional feta', 'milk', 'giaourti', 'chocolte milk'];

// Test ids throughout: finding by role makes the page do work of its own, which would be measured too.

async function openSearch(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByTestId('add-food-today').click();
  await page.getByTestId('log-way-search').click();
  await page.locator(FOOD).first().waitFor();
}

async function typeQuery(page: Page, query: string): Promise<void> {
  await page.keyboard.type(query, { delay: BETWEEN_KEYS_MS });
  await page.locator(FOOD).nth(20).waitFor({ state: 'attached' });
}

async function measureQuery(page: Page, query: string): Promise<Waits> {
  await openSearch(page);
  return longestWaits(page, FOOD, [() => typeQuery(page, query)]);
}

async function logFirstResult(page: Page): Promise<void> {
  await page.locator(FOOD).first().click();
  await page.locator(MEAL_TOTALS).waitFor();
}

export async function measureAddFood(page: Page): Promise<void> {
  const typing: Waits[] = [];
  const logging: Waits[] = [];
  for (const query of QUERIES) {
    typing.push(await usualWaits(() => measureQuery(page, query)));
    logging.push(await longestWaits(page, MEAL_TOTALS, [() => logFirstResult(page)]));
  }
  reportAtMost('The slowest key while typing a search', longest(typing).frame, INTERACTION_LIMIT_MS, 'ms');
  reportAtMost('  until the foods that answer it', longest(typing).content, ANSWER_LIMIT_MS, 'ms');
  reportAtMost('The slowest press that logs a food', longest(logging).frame, INTERACTION_LIMIT_MS, 'ms');
}
