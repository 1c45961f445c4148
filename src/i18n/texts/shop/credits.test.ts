import { expect, test, vi } from 'vitest';
import type { UiLocale } from '../../locale';

async function creditsBuiltWith(priceSource: string | undefined, locale: UiLocale): Promise<string[]> {
  vi.resetModules();
  const { build } = await import('@/platform/app/build');
  build.priceSource = priceSource;
  const { credits } = await import('./credits');
  return Object.values(credits[locale]).map((text) => (typeof text === 'string' ? text : text('5 Dec 2026')));
}

test.each([
  ['en', /sample prices/i],
  ['el', /δοκιμαστικές τιμές/i],
] as const)(
  'in %s, every credit names the source, or else says that the prices are samples',
  async (locale, samples) => {
    for (const text of await creditsBuiltWith(undefined, locale)) expect(text).toMatch(samples);
    for (const text of await creditsBuiltWith('prices.example', locale)) expect(text).toContain('prices.example');
  },
);
