/*
 * Watches no keys and scrolls nothing, and marks no items.
 */
import type { ListKeys } from './listKeys.port';

export const listKeys: ListKeys = {
  watch: () => () => {},
  reveal() {},
};
