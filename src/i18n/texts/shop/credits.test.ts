/*
 * Holds the credits to two expectations in each language: a notice that the prices are samples
 * when no source is given, and the source's own name when one is.
 */
import { expect, test } from 'vitest';
import type { UiLocale } from '../../locale';
import { credits } from './credits';

/**
 * The three credits taken out by name expect a day before the source, so they get a fixed one.
 */
function creditsNaming(source: string | undefined, locale: UiLocale): string[] {
  const { pricesSource, basketSource, householdSource, ...undated } = credits[locale];
  return [
    ...[pricesSource, basketSource, householdSource].map((text) => text('5 Dec 2026', source)),
    ...Object.values(undated).map((text) => text(source)),
  ];
}

test.each([
  ['en', /sample prices/i],
  ['el', /δοκιμαστικές τιμές/i],
] as const)('in %s, every credit names the source, or else says that the prices are samples', (locale, samples) => {
  for (const text of creditsNaming(undefined, locale)) expect(text).toMatch(samples);
  for (const text of creditsNaming('prices.example', locale)) expect(text).toContain('prices.example');
});
