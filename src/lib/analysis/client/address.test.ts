import { expect, test } from 'vitest';
import { PROD_API_ORIGIN } from '@/lib/cloud/address';
import { resolveAnalyzeUrl, resolveOffSearchUrl } from './address';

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
