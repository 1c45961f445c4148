/*
 * Posts one recorded clip to the transcription endpoint and hands back the trimmed text, throwing
 * on a refused status or a reply of another shape.
 */
import * as v from 'valibot';
import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import type { Clip } from '@/platform/microphone/microphone.port';

export type VoicePurpose = 'search' | 'describe';

/**
 * A missing or null text becomes an empty string, which the voice entry reports as nothing heard.
 */
const Transcript = v.object({ text: v.nullish(v.string(), '') });

/** Waits as long as the service takes, or until the signal aborts. */
export async function transcribeClip(clip: Clip, purpose: VoicePurpose, signal: AbortSignal): Promise<string> {
  const reply = await cloudFetch('/api/transcribe', { ...jsonRequest('POST', { ...clip, purpose }), signal });
  if (!reply.ok) throw new Error(`transcribe ${reply.status}`);
  return v.parse(Transcript, await reply.json()).text.trim();
}
