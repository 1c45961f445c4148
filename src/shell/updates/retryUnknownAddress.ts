import { tabStorage } from '@/platform/storage/browser/pageStorage';
import { webUpdates } from '@/platform/updates/webUpdates';

const RETRIED_KEY = 'velmaris.unknownAddress';

/** A link may lead to a screen that only a newer version has. True when the page is restarting into one. */
export async function retryUnknownAddress(path: string): Promise<boolean> {
  if (!webUpdates.isServedFromCache() || tabStorage.get(RETRIED_KEY) === path) return false;
  if (!tabStorage.set(RETRIED_KEY, path)) return false;

  const check = await webUpdates.check();
  if (check.phase !== 'ready') return false;
  webUpdates.apply(check.waiting);
  return true;
}
