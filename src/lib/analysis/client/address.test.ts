/*
 * Checks how the address for reading meals and the one for searching foods both follow from a
 * single setting, the platform and the development flag. The first table passes explicit settings
 * to the pure resolvers. The second changes the shared build object and calls the functions that
 * read it when called.
 */
import { expect, test } from 'vitest';
import { offSearchUrl } from '@/lib/barcode/lookup/offRequest';
import { PROD_API_ORIGIN } from '@/lib/cloud/address';
import { build } from '@/platform/app/build';
import { analyzeUrl, resolveAnalyzeUrl, resolveOffSearchUrl } from './address';

// A blank setting counts as none. A configured address ending in "/read" has no analyze segment to
// swap, so the search falls back to the built-in address, which is relative on the web and
// absolute on a phone.
test.each([
  [undefined, 'web', false, '/api/analyze', '/api/off-search'],
  [' ', 'android', false, `${PROD_API_ORIGIN}/api/analyze`, `${PROD_API_ORIGIN}/api/off-search`],
  [undefined, 'android', true, 'http://localhost:8787/analyze', 'http://localhost:8787/off-search'],
  [
    ' https://a.test/api/analyze?v=2 ',
    'web',
    true,
    'https://a.test/api/analyze?v=2',
    'https://a.test/api/off-search?v=2',
  ],
  ['https://a.test/v2/analyze', 'android', false, 'https://a.test/v2/analyze', 'https://a.test/v2/off-search'],
  ['https://a.test/read', 'web', false, 'https://a.test/read', '/api/off-search'],
  ['https://a.test/read', 'android', false, 'https://a.test/read', `${PROD_API_ORIGIN}/api/off-search`],
] as const)(
  'the setting %j on %s (development: %s) gives %s and %s',
  (configured, platform, isDev, analyze, search) => {
    expect(resolveAnalyzeUrl({ configured, isDev, platform })).toBe(analyze);
    expect(resolveOffSearchUrl({ configured, isDev, platform })).toBe(search);
  },
);

test.each([
  [undefined, 'https://own.test', 'https://own.test/api/analyze', 'https://own.test/api/off-search'],
  ['', 'https://own.test/api/', 'https://own.test/api/analyze', 'https://own.test/api/off-search'],
  ['https://a.test/api/analyze', 'https://own.test', 'https://a.test/api/analyze', 'https://a.test/api/off-search'],
  ['https://a.test/read', 'https://own.test', 'https://a.test/read', 'https://own.test/api/off-search'],
])('a phone built with the setting %j and its service at %s asks %s and %s', (configured, apiUrl, analyze, search) => {
  // Both fields are set in each row, because the object is shared and would otherwise keep the
  // values of the row before.
  Object.assign(build, { analyzeUrl: configured, apiUrl });
  expect([analyzeUrl(), offSearchUrl()]).toEqual([analyze, search]);
});
