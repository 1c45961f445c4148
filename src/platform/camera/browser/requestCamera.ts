import type { ImageSize } from '../../photos/images.port';
import { tabStorage } from '../../storage/browser/pageStorage';

const REOPENED_KEY = 'velmaris.cameraReopenedAt';
/** Nobody answers a question this fast, so the browser has not asked one. */
const UNASKED_MS = 700;
const BETWEEN_RELOADS_MS = 60_000;

export function isDenial(failure: unknown): boolean {
  return failure instanceof Error && /NotAllowed|Permission|Security|NotReadable/i.test(failure.name);
}

/** Safari remembers a refusal until the page is loaded anew. */
function reloadToBeAskedAfresh(): void {
  const now = Date.now();
  const reloadedLately = now - Number(tabStorage.get(REOPENED_KEY)) < BETWEEN_RELOADS_MS;
  if (!reloadedLately && tabStorage.set(REOPENED_KEY, String(now))) location.reload();
}

/** Only a request that the user repeats on purpose may reload the page: any other would lose what they were doing. */
export async function requestCamera({ width, height }: ImageSize, isRetry: boolean): Promise<MediaStream> {
  const askedAt = Date.now();
  try {
    return await navigator.mediaDevices.getUserMedia({
      audio: false,
      video: { facingMode: { ideal: 'environment' }, width: { ideal: width }, height: { ideal: height } },
    });
  } catch (failure) {
    if (isRetry && isDenial(failure) && Date.now() - askedAt < UNASKED_MS) reloadToBeAskedAfresh();
    throw failure;
  }
}
