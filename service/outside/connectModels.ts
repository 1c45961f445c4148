import type { Settings } from '../settings';
import type { ChatModel, Transcriber } from './model';
import { transcriber } from './transcriber';

/** Null when none is configured, and then the `ai` package, which takes a second to load, stays unloaded. */
export async function connectChatModel(settings: Settings): Promise<ChatModel | null> {
  const { MODEL_URL: url, MODEL_KEY: key, MODEL_NAME: name, MODEL_RATES: rates } = settings;
  if (!url || !name) return null;
  const { chatModel } = await import('./chatModel');
  return chatModel({ url, key, name, rates });
}

export function connectTranscriber(settings: Settings): Transcriber | null {
  const { TRANSCRIBE_URL, TRANSCRIBE_KEY, TRANSCRIBE_NAME: name, TRANSCRIBE_RATES: rates } = settings;
  // A key goes only to the address that it was set for.
  const [url, key] = TRANSCRIBE_URL
    ? [TRANSCRIBE_URL, TRANSCRIBE_KEY]
    : [settings.MODEL_URL, TRANSCRIBE_KEY ?? settings.MODEL_KEY];
  return url && name ? transcriber({ url, key, name, rates }) : null;
}
