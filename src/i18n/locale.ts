import { isOneOf } from '@/lib/values/lists';

export const UI_LOCALES = ['en', 'el'] as const;

export type UiLocale = (typeof UI_LOCALES)[number];

const GREEK_LETTER = /[\u0370-\u03ff\u1f00-\u1fff]/;

export function parseUiLocale(value: unknown): UiLocale | null {
  return isOneOf(UI_LOCALES, value) ? value : null;
}

/** In Greek, a name written in Greek stands alone, without its English name beneath. */
export function hidesOtherName(locale: UiLocale, name: string): boolean {
  return locale === 'el' && GREEK_LETTER.test(name);
}

export function nameIn(locale: UiLocale, { nameEl, nameEn }: { nameEl: string | null; nameEn: string }): string {
  return locale === 'el' && nameEl ? nameEl : nameEn;
}
