/*
 * There is no such media here, so callers must check for null.
 */
import type { CookieMedia } from './cookieMedia.port';

export const cookieMedia: CookieMedia | null = null;
