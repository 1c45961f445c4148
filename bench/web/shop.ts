/*
 * Measures the shop in a browser page: opening aisles, changing an aisle's order and typing
 * searches. Each measurement starts from the list of aisles and must leave the page there again,
 * as the next one presses an aisle or types into the search from it. The worst aisle and the worst
 * query decide, not an average.
 */
import type { Page } from '@playwright/test';
import { reportAtMost } from '../support/report';
import { AISLE, PRODUCT, untilIdle } from './content';
import {
  ANSWER_LIMIT_MS,
  BETWEEN_KEYS_MS,
  INTERACTION_LIMIT_MS,
  longest,
  longestWaits,
  usualWaits,
  type Waits,
} from './interactions';

/** The last letter of each changes the products in view. */
const QUERIES = ['traditional feta', 'milk', 'gala'];
const AISLES = 3;

async function untilProducts(page: Page): Promise<void> {
  // Waits for the 21st product, so a list that has only begun to be drawn does not pass. An aisle
  // or query with 20 products or fewer would wait until the page's timeout.
  await page.locator(PRODUCT).nth(20).waitFor({ state: 'attached' });
}

async function typeQuery(page: Page, query: string): Promise<void> {
  await page.getByTestId('shop-search').pressSequentially(query, { delay: BETWEEN_KEYS_MS });
  await untilProducts(page);
}

async function measureQuery(page: Page, query: string): Promise<Waits> {
  const waits = await longestWaits(page, PRODUCT, [() => typeQuery(page, query)]);
  // Cleared once the waits are taken, so that it is not measured; the next query would otherwise
  // join this one in the field.
  await page.getByTestId('shop-search').clear();
  await page.locator(AISLE).first().waitFor();
  return waits;
}

async function openAisle(page: Page, position: number): Promise<void> {
  await page.locator(AISLE).nth(position).click();
  await untilProducts(page);
}

/** The rest of the aisle is still being drawn when its order is changed. */
async function reorderAisle(page: Page): Promise<void> {
  await page.locator(AISLE).first().click();
  await page.locator(PRODUCT).first().waitFor({ state: 'attached' });
  await page.getByTestId('shop-order').click();
  await untilProducts(page);
}

async function measureReordering(page: Page): Promise<Waits> {
  // The wait for the content counts from the last press, which is the one on the order, not the
  // one that opens the aisle.
  const waits = await longestWaits(page, PRODUCT, [() => reorderAisle(page)]);
  await page.goBack();
  return waits;
}

export async function measureShop(page: Page): Promise<void> {
  await page.goto('/shop');
  await page.locator(AISLE).first().waitFor();
  await untilIdle(page);

  const opening: Waits[] = [];
  for (let position = 0; position < AISLES; position++) {
    opening.push(await longestWaits(page, PRODUCT, [() => openAisle(page, position)]));
    await page.goBack();
  }
  const reordering = await usualWaits(() => measureReordering(page));

  const typing: Waits[] = [];
  for (const query of QUERIES) typing.push(await usualWaits(() => measureQuery(page, query)));
  reportAtMost('The slowest press that opens an aisle', longest(opening).frame, INTERACTION_LIMIT_MS, 'ms');
  reportAtMost('From the press that reorders it to its first products', reordering.content, ANSWER_LIMIT_MS, 'ms');
  reportAtMost('The slowest key while typing a shop search', longest(typing).frame, INTERACTION_LIMIT_MS, 'ms');
  reportAtMost('  until the products that answer it', longest(typing).content, ANSWER_LIMIT_MS, 'ms');
}
