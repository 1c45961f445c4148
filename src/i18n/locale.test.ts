/*
 * Pins which cookie text starts the app in Greek, and when a Greek name stands alone.
 */
import { expect, test } from 'vitest';
import { defaultUiLocale } from './defaultLocale';
import { hidesOtherName } from './locale';

// The near misses show that name, value and case must match exactly. An undefined argument
// triggers the default parameter, so the last row reads the page's own cookies.
test.each([
  ['a=1; vm_country=GR', 'el'],
  ['vm_country=GR; a=1', 'el'],
  ['vm_country=GRE', 'en'],
  ['vm_country=gr', 'en'],
  ['xvm_country=GR', 'en'],
  [undefined, 'en'],
])('with the cookies "%s" the app starts in %s', (cookies, locale) => {
  expect(defaultUiLocale(cookies)).toBe(locale);
});

test('only in Greek does a name with a Greek letter hide the other name', () => {
  expect(hidesOtherName('el', 'Total 2% Φ')).toBe(true);
  expect(hidesOtherName('el', 'Total 2%')).toBe(false);
  expect(hidesOtherName('en', 'Φέτα')).toBe(false);
});
