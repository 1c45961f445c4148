import { createId } from '@/lib/ids/createId';
import { keyValue } from '@/platform/storage/keyValue';

const DEVICE_KEY = 'velmaris.device';

let loading: Promise<string> | null = null;

async function loadDeviceId(): Promise<string> {
  const fresh = createId();
  try {
    const stored = await keyValue.get(DEVICE_KEY);
    if (stored) return stored;
    await keyValue.set(DEVICE_KEY, fresh);
  } catch {
    // Without storage the id lasts for this launch only.
  }
  return fresh;
}

/** A random id, which tells this installation's events from another's and nothing else. */
export function deviceId(): Promise<string> {
  loading ??= loadDeviceId();
  return loading;
}
