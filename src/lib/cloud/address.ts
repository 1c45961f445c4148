/** A reserved name that never resolves: a phone build names its own service in the `apiUrl` setting. */
export const PROD_API_ORIGIN = 'https://api.velmaris.example';
export const DEV_API_ORIGIN = 'http://localhost:8787';

const API_ROOT = '/api';

/** The origin of the cloud service. It is empty on the web, where the service is what serves the page. */
export function resolveApiOrigin(
  configured: string | undefined,
  development: boolean,
  platform: 'android' | 'web',
): string {
  const origin = configured?.trim().replace(/\/$/, '');
  if (origin) return origin;
  if (development) return DEV_API_ORIGIN;
  return platform === 'web' ? '' : PROD_API_ORIGIN;
}

/** Joins an origin and a path, with "/api" once also when the origin ends in it. */
export function apiPath(origin: string, path: string): string {
  const rooted = path.startsWith('/') ? path : `/${path}`;
  const repeatsRoot = origin.endsWith(API_ROOT) && rooted.startsWith(`${API_ROOT}/`);
  return origin + (repeatsRoot ? rooted.slice(API_ROOT.length) : rooted);
}
