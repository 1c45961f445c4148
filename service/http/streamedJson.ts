import { ReadableStream } from 'node:stream/web';
import { setImmediate } from 'node:timers/promises';
import type { Context } from 'hono';
import { isRecord } from '@/lib/values/json';
import { logFailure } from '../log';

/**
 * A JSON reply that is never in memory whole. Among its fields, a function is called when its turn comes, and the
 * pages of an async generator become one list.
 */
export function streamedJson(c: Context, fields: Record<string, unknown>): Response {
  async function* body(): AsyncGenerator<Uint8Array> {
    try {
      for await (const piece of piecesOf(fields)) {
        // The embedded database answers without ever letting another request in.
        await setImmediate();
        yield Buffer.from(piece);
      }
    } catch (error) {
      // The status has been sent. What tells the caller is that the JSON breaks off.
      logFailure(`${c.req.method} ${c.req.path}`, error);
    }
  }
  return c.body(ReadableStream.from(body()) as globalThis.ReadableStream, 200, { 'Content-Type': 'application/json' });
}

async function* piecesOf(fields: Record<string, unknown>): AsyncGenerator<string> {
  let separator = '';
  yield '{';
  for (const [name, field] of Object.entries(fields)) {
    const value = typeof field === 'function' ? await field() : field;
    if (value === undefined) continue;
    yield `${separator}${JSON.stringify(name)}:`;
    separator = ',';
    if (isPaged(value)) yield* listOf(value);
    else if (isRecord(field)) yield* piecesOf(field);
    else yield JSON.stringify(value);
  }
  yield '}';
}

function isPaged(value: unknown): value is AsyncIterable<unknown[]> {
  return isRecord(value) && Symbol.asyncIterator in value;
}

async function* listOf(pages: AsyncIterable<unknown[]>): AsyncGenerator<string> {
  let separator = '';
  yield '[';
  for await (const page of pages) {
    // An empty page is a piece too, or a long run of them could be neither paused nor called off.
    yield page.length > 0 ? separator + JSON.stringify(page).slice(1, -1) : '';
    if (page.length > 0) separator = ',';
  }
  yield ']';
}
