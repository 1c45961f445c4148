import { DEV_API_ORIGIN, resolveApiOrigin } from '@/lib/cloud/address';
import { build } from '@/platform/app/build';
import type { Build } from '@/platform/app/build.port';

export const PROD_WEB_ANALYZE_URL = '/api/analyze';
export const PROD_WEB_OFF_SEARCH_URL = '/api/off-search';

const ANALYZE_SEGMENT = /\/analyze$/;

interface AddressSettings {
  configured: string | undefined;
  isDev: boolean;
  platform: Build['platform'];
}

/** On the web the path alone, so that the request goes to the page's own origin. */
function builtInUrl(path: string, { isDev, platform }: AddressSettings): string {
  return isDev ? DEV_API_ORIGIN + path.replace('/api', '') : resolveApiOrigin(undefined, false, platform) + path;
}

export function resolveAnalyzeUrl(settings: AddressSettings): string {
  return settings.configured?.trim() || builtInUrl(PROD_WEB_ANALYZE_URL, settings);
}

/** The search of the open food database lives beside the analyzer, wherever that was moved to. */
export function resolveOffSearchUrl(settings: AddressSettings): string {
  const base = resolveAnalyzeUrl(settings);
  if (base.includes(PROD_WEB_ANALYZE_URL)) return base.replace(PROD_WEB_ANALYZE_URL, PROD_WEB_OFF_SEARCH_URL);
  if (ANALYZE_SEGMENT.test(base)) return base.replace(ANALYZE_SEGMENT, '/off-search');
  return builtInUrl(PROD_WEB_OFF_SEARCH_URL, settings);
}

export function analyzeUrl(): string {
  // A development build too talks to the real service, as the cloud client does.
  return resolveAnalyzeUrl({ configured: build.analyzeUrl, isDev: false, platform: build.platform });
}
