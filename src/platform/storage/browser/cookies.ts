/*
 * Gives an empty text, as there is no page here to hold cookies.
 */
import type { PageCookies } from './cookies.port';

export const pageCookies: PageCookies = () => '';
