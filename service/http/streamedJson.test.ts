import { setImmediate } from 'node:timers/promises';
import { Hono } from 'hono';
import { expect, test } from 'vitest';
import { streamedJson } from './streamedJson';

test('a long run of empty pages lets other work in, and leaves the list whole', async () => {
  let read = 0;
  async function* pages() {
    for (; read < 100; read++) yield read % 40 === 39 ? [read] : [];
  }
  const reply = await new Hono().get('/', (c) => streamedJson(c, { list: pages() })).request('/');
  const body = reply.json();

  await setImmediate();
  expect(read).toBeLessThan(10);
  expect(await body).toEqual({ list: [39, 79] });
});
