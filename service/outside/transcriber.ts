import * as v from 'valibot';
import { parseJson } from '@/lib/values/json';
import {
  type Answered,
  type Clip,
  failedCall,
  type ModelAccess,
  NO_TOKENS,
  type Transcriber,
  unusableAnswer,
} from './model';

const Count = v.fallback(v.number(), 0);

const Transcript = v.object({
  text: v.string(),
  // Endpoints that charge by the minute, and most local ones, count no tokens.
  usage: v.fallback(
    v.nullable(
      v.object({
        input_tokens: Count,
        output_tokens: Count,
        input_token_details: v.fallback(v.object({ text_tokens: Count }), { text_tokens: 0 }),
      }),
    ),
    null,
  ),
});

/** A plain request: the `ai` package has no transcription for OpenAI-compatible endpoints. */
export function transcriber(access: ModelAccess): Transcriber {
  async function transcribe(clip: Clip, timeoutMs: number): Promise<Answered<string>> {
    const { ok, status, body } = await send(access, clip, timeoutMs).catch((error: unknown) => {
      throw failedCall(access, error);
    });
    if (!ok) throw failedCall(access, body, status);

    const transcript = v.safeParse(Transcript, parseJson(body));
    if (!transcript.success) throw unusableAnswer(body, NO_TOKENS);
    const { text, usage } = transcript.output;
    if (!usage) return { answer: text, tokens: NO_TOKENS };
    const input = usage.input_token_details.text_tokens;
    return { answer: text, tokens: { input, audio: usage.input_tokens - input, output: usage.output_tokens } };
  }
  return { name: access.name, rates: access.rates, transcribe };
}

/** It names no language, because people speak Greek, English or both, whatever the language of their app. */
async function send({ url, key, name }: ModelAccess, { audio, type, extension }: Clip, timeoutMs: number) {
  const form = new FormData();
  form.set('model', name);
  form.set('file', new File([new Uint8Array(audio)], `clip.${extension}`, { type }));
  const reply = await fetch(`${url}/audio/transcriptions`, {
    method: 'POST',
    headers: key ? { Authorization: `Bearer ${key}` } : {},
    body: form,
    signal: AbortSignal.timeout(timeoutMs),
  });
  return { ok: reply.ok, status: reply.status, body: await reply.text() };
}
