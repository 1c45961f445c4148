/*
 * Tests the streamed reply on two points: it pauses between pieces, and it stops reading pages
 * once the caller has gone.
 */
import { setImmediate } from 'node:timers/promises';
import { Hono } from 'hono';
import { expect, test, vi } from 'vitest';
import { streamedJson } from './streamedJson';

test('a long run of empty pages lets other work in, and leaves the list whole', async () => {
  let read = 0;
  async function* pages() {
    // Of the hundred pages only two hold an entry, since 39 % 40 and 79 % 40 are both 39.
    for (; read < 100; read++) yield read % 40 === 39 ? [read] : [];
  }
  const reply = await new Hono().get('/', (c) => streamedJson(c, { list: pages() })).request('/');
  const body = reply.json();

  // The reply waits for such a turn before each piece, empty ones included, so only a few pages
  // can have been read by now.
  await setImmediate();
  expect(read).toBeLessThan(10);
  expect(await body).toEqual({ list: [39, 79] });
});

test('a caller who leaves is no failure, and the pages are given up', async () => {
  const [logged, givenUp] = [vi.spyOn(console, 'error'), vi.fn()];
  async function* pages() {
    try {
      for (;;) yield ['page'];
    } finally {
      givenUp();
    }
  }
  const reply = await new Hono().get('/', (c) => streamedJson(c, { list: pages() })).request('/');
  const reader = reply.body?.getReader();
  for (let pieces = 0; pieces < 5; pieces++) await reader?.read();

  // This read is left pending on purpose, so that the cancelling falls into the middle of the
  // work.
  const unfinished = reader?.read();
  await reader?.cancel();
  await unfinished;
  await vi.waitFor(() => expect(givenUp).toHaveBeenCalled());
  expect(logged).not.toHaveBeenCalled();
});
