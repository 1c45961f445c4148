import type { Page } from '@playwright/test';
import { reportAtMost } from '../support/report';
import { BETWEEN_KEYS_MS, INTERACTION_LIMIT_MS, slowestInteraction, untilIdle } from './interactions';

const QUERIES = ['strained yogurt', 'milk', 'giaourti'];
const AISLES = 3;

const aisleTiles = (page: Page) => page.getByTestId(/^aisle-/);

async function untilProducts(page: Page): Promise<void> {
  await page
    .getByTestId(/^product-/)
    .nth(20)
    .waitFor({ state: 'attached' });
}

async function typeQuery(page: Page, query: string): Promise<void> {
  await page.getByTestId('shop-search').pressSequentially(query, { delay: BETWEEN_KEYS_MS });
  await untilProducts(page);
}

async function openAisle(page: Page, position: number): Promise<void> {
  await aisleTiles(page).nth(position).click();
  await untilProducts(page);
}

export async function measureShop(page: Page): Promise<void> {
  await page.goto('/shop');
  await aisleTiles(page).first().waitFor({ timeout: 120_000 });
  await untilIdle(page);

  const opening: number[] = [];
  for (let position = 0; position < AISLES; position++) {
    opening.push(await slowestInteraction(page, () => openAisle(page, position)));
    await page.goBack();
  }

  const typing: number[] = [];
  for (const query of QUERIES) {
    typing.push(await slowestInteraction(page, () => typeQuery(page, query)));
    await page.getByTestId('shop-search').clear();
    await aisleTiles(page).first().waitFor();
  }
  reportAtMost('The slowest press that opens an aisle', Math.max(...opening), INTERACTION_LIMIT_MS, 'ms');
  reportAtMost('The slowest key while typing a shop search', Math.max(...typing), INTERACTION_LIMIT_MS, 'ms');
}
