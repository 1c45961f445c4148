import { Hono } from 'hono';
import { startScriptedServer, type Troubles } from './scriptedServer';

const KEY = 'scripted-key';

type Part = { type: 'text'; text: string } | { type: 'image_url'; image_url: { url: string } };

interface ChatRequest {
  messages: [{ content: string }, { content: string | Part[] }];
  response_format: { type: string };
}

interface Asked {
  instructions: string;
  /** What the user wrote, as the model was given it. */
  data: unknown;
  /** As data addresses. */
  photos: string[];
  format: object;
}

/** Each script holds for every later request, until another takes its place. */
export interface ScriptedModel extends Troubles {
  /** Point a service at it. */
  settings: Record<string, string>;
  /** An object is sent as JSON. A text is sent as it is, so it can be nonsense or half an answer. */
  answer(said: object | string): void;
  /** From now on it takes only plain JSON mode. */
  refuseSchemas(): void;
  /** What it makes of any clip. */
  hear(text: string): void;
  /** The requests that it has answered, oldest first. */
  asked: Asked[];
  clips: File[];
  /** Back to how it started. */
  reset(): void;
}

function askedIn({ messages: [system, user], response_format }: ChatRequest): Asked {
  const parts: Part[] = typeof user.content === 'string' ? [{ type: 'text', text: user.content }] : user.content;
  return {
    instructions: system.content,
    data: JSON.parse(parts.find((part) => part.type === 'text')?.text ?? 'null'),
    photos: parts.flatMap((part) => (part.type === 'image_url' ? [part.image_url.url] : [])),
    format: response_format,
  };
}

/**
 * An OpenAI-compatible endpoint for the real adapters to talk to:
 *
 *     const model = await startScriptedModel();
 *     const service = await startTestService(model.settings);
 *     model.answer(anAnswer([aVisionItem('Moussaka', { estimatedGrams: 350 })]));
 */
export async function startScriptedModel(): Promise<ScriptedModel> {
  const script = { content: '', transcript: '', takesSchemas: true };
  const asked: Asked[] = [];
  const clips: File[] = [];

  const routes = new Hono()
    .use(async (c, next) => (c.req.header('Authorization') === `Bearer ${KEY}` ? next() : c.text('Wrong key', 401)))
    .post('/v1/chat/completions', async (c) => {
      const request = await c.req.json<ChatRequest>();
      if (request.response_format.type === 'json_schema' && !script.takesSchemas) return c.text('No schemas', 400);
      asked.push(askedIn(request));
      return c.json({
        choices: [{ message: { role: 'assistant', content: script.content }, finish_reason: 'stop' }],
        usage: { prompt_tokens: 1000, completion_tokens: 200 },
      });
    })
    .post('/v1/audio/transcriptions', async (c) => {
      const { file } = await c.req.parseBody();
      if (typeof file !== 'object') return c.text('No file', 400);
      clips.push(file);
      const usage = { input_tokens: 60, output_tokens: 10, input_token_details: { text_tokens: 10, audio_tokens: 50 } };
      return c.json({ text: script.transcript, usage });
    });
  const { url, ...troubles } = await startScriptedServer(routes);

  return {
    ...troubles,
    settings: { MODEL_URL: `${url}/v1`, MODEL_KEY: KEY, MODEL_NAME: 'scripted-eyes', TRANSCRIBE_NAME: 'scripted-ears' },
    asked,
    clips,
    answer(said) {
      script.content = typeof said === 'string' ? said : JSON.stringify(said);
    },
    refuseSchemas() {
      script.takesSchemas = false;
    },
    hear(text) {
      script.transcript = text;
    },
    reset() {
      troubles.recover();
      Object.assign(script, { content: '', transcript: '', takesSchemas: true });
      asked.length = 0;
      clips.length = 0;
    },
  };
}
