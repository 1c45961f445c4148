import { apiPath, DEV_API_ORIGIN, resolveApiOrigin } from '@/lib/cloud/address';
import { build } from '@/platform/app/build';
import type { Build } from '@/platform/app/build.port';

export const PROD_WEB_ANALYZE_URL = '/api/analyze';
export const PROD_WEB_OFF_SEARCH_URL = '/api/off-search';

const ANALYZE_SEGMENT = /\/analyze$/;

interface AddressSettings {
  configured: string | undefined;
  /** The cloud service's origin, where the analyzer is unless it is configured elsewhere. */
  apiUrl?: string;
  isDev: boolean;
  platform: Build['platform'];
}

function builtInUrl(path: string, { apiUrl, isDev, platform }: AddressSettings): string {
  return isDev ? DEV_API_ORIGIN + path.replace('/api', '') : apiPath(resolveApiOrigin(apiUrl, false, platform), path);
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

export function buildAddressSettings(): AddressSettings {
  // A development build too talks to the real service, as the cloud client does.
  return { configured: build.analyzeUrl, apiUrl: build.apiUrl, isDev: false, platform: build.platform };
}

export function analyzeUrl(): string {
  return resolveAnalyzeUrl(buildAddressSettings());
}
