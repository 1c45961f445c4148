import type { Context } from 'hono';
import * as v from 'valibot';
import { isRecord, parseJson } from '@/lib/values/json';
import { Failure } from './failure';

export const MEGABYTE = 1024 * 1024;
const SMALL_BODY_BYTES = 16 * 1024;
const MAX_DEPTH = 12;
/** Parsed, a body of nothing but "{}," would take thirty times its size. The largest push holds fewer. */
const MOST_VALUES = 500_000;

declare module 'hono' {
  interface ContextVariableMap {
    /** Fails when the caller has sent too much for one day. */
    countBody?: (bytes: number) => Promise<void>;
  }
}

/** The request's JSON body, checked against the schema. Anything else is a 4xx. */
export async function readBody<Schema extends v.GenericSchema>(
  c: Context,
  schema: Schema,
  maxBytes = SMALL_BODY_BYTES,
): Promise<v.InferOutput<Schema>> {
  requireJson(c);
  const bytes = await readBytes(c.req.raw, maxBytes);
  await c.get('countBody')?.(bytes.length);
  const text = bytes.toString();
  if (hasTooManyValues(text)) throw new Failure(413, 'The body holds too many values');
  const body = parseJson(text);
  if (!isRecord(body)) throw new Failure(400, 'The body must be a JSON object');
  return checked(schema, body);
}

/** No form on another site can send this type, so no such form can write with a visitor's cookie. */
export function requireJson(c: Context): void {
  if (!/^application\/json\s*(;|$)/i.test(c.req.header('Content-Type') ?? '')) {
    throw new Failure(415, 'Send the body as application/json');
  }
}

export function readQuery<Schema extends v.GenericSchema>(c: Context, schema: Schema): v.InferOutput<Schema> {
  return checked(schema, c.req.query());
}

async function readBytes(request: Request, maxBytes: number): Promise<Buffer> {
  const tooLarge = () => new Failure(413, 'The body is too large');
  if (Number(request.headers.get('Content-Length')) > maxBytes) throw tooLarge();

  const reader = request.body?.getReader();
  const parts: Uint8Array[] = [];
  let size = 0;
  while (reader) {
    const { value } = await reader.read().catch(() => {
      throw new Failure(400, 'The body broke off');
    });
    if (!value) break;
    size += value.length;
    if (size > maxBytes) throw tooLarge();
    parts.push(value);
  }
  return Buffer.concat(parts);
}

function hasTooManyValues(json: string): boolean {
  const beforeValue = /[,[{]/g;
  let values = 0;
  while (values <= MOST_VALUES && beforeValue.test(json)) values++;
  return values > MOST_VALUES;
}

function checked<Schema extends v.GenericSchema>(schema: Schema, input: unknown): v.InferOutput<Schema> {
  const result = v.safeParse(schema, storable(input), { abortEarly: true });
  if (result.success) return result.output;
  const [issue] = result.issues;
  const why = issue.type === 'max_length' ? `: longer than ${issue.requirement}` : '';
  throw new Failure(400, `Invalid ${v.getDotPath(issue)?.slice(0, 200) ?? 'request'}${why}`);
}

/**
 * PostgreSQL can hold neither a NUL nor half a surrogate pair. The first is refused. The second is mended, because
 * the app itself makes one whenever it cuts a text in the middle of an emoji.
 */
function storable(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') {
    if (value.includes('\0')) throw new Failure(400, 'Text must not hold a NUL character');
    return value.toWellFormed();
  }
  if (depth > MAX_DEPTH) throw new Failure(400, 'The body is nested too deeply');
  if (Array.isArray(value)) return value.map((entry) => storable(entry, depth + 1));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [storable(key), storable(entry, depth + 1)]));
}
