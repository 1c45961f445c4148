/*
 * Finds a button by accessible name; a string must match whole, case included.
 */
import type { Locator, Page } from '@playwright/test';

export function button(page: Page, name: string | RegExp): Locator {
  return page.getByRole('button', { name, exact: true });
}
