import type { PageCookies } from './cookies.port';

export const pageCookies: PageCookies = () => {
  try {
    return document.cookie;
  } catch {
    // A sandboxed frame may not read its cookies.
    return '';
  }
};
