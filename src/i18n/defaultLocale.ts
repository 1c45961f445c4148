import { pageCookies } from '@/platform/storage/browser/cookies';
import type { UiLocale } from './locale';

const IN_GREECE = /(^|; *)vm_country=GR(;|$)/;

/** The language of a new installation: Greek when the web host has marked the visitor as being in Greece. */
export function defaultUiLocale(cookies = pageCookies()): UiLocale {
  return IN_GREECE.test(cookies) ? 'el' : 'en';
}
