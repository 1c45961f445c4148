/*
 * Checks on the real Greek dishes that an everyday name, in Greek, in English or in Greek put into
 * Latin letters, brings up the expected dish first.
 */
import { expect, test } from 'vitest';
import { searchCatalog } from './searchCatalog';

test.each([
  ['mousaka', 'moussaka'],
  ['greek salad', 'horiatiki'],
  ['καλαμάκι', 'souvlaki-pork'],
  ['πιτόγυρο', 'gyros-pita'],
  ['φακές', 'fakes'],
  ['giouvetsi', 'youvetsi'],
  ['stuffed eggplant', 'papoutsakia'],
  ['γιαούρτι', 'strained-yogurt'],
  ['fries', 'patates-tiganites'],
  ['σαγανάκι', 'saganaki'],
  ['κρασί', 'house-wine'],
])('the everyday name "%s" finds %s first', (query, slug) => {
  expect(searchCatalog(query)[0]?.externalId).toBe(slug);
});
