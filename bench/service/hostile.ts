/*
 * Loads one instance with very large requests from one person and watches its memory, while other
 * people push and pull small diaries. The hostile diary is filled first, so that reading it back
 * is costly too. The kinds of request then take turns, and the bystanders keep going until
 * `seen.over` is set. All clients use instance 0, because that is the process whose memory is
 * watched.
 */
import { spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { text } from 'node:stream/consumers';
import { setTimeout } from 'node:timers/promises';
import { MAX_IMAGE_BYTES } from '@/lib/config/constants';
import { MONTHS_PER_GET, MONTHS_PER_PUT } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { MINUTE_MS } from '@/lib/time/instant';
import type { Client } from '../../service/testing/client';
import { labelProposal } from '../../service/testing/proposals';
import { aJpeg, dataUrlOf, mealOf, pushOf } from '../../service/testing/records';
import { signInByMail } from '../../service/testing/signIn';
import { report, reportAtLeast, reportAtMost } from '../support/report';
import type { Cluster } from './cluster';

const CONNECTIONS = 3;
const BYSTANDERS = 5;
/** The app's own. */
const TIMEOUT_MS = 30_000;
const PAUSE_MS = 1000;
/**
 * All in 2024, so `MONTHS_PER_GET` can be at most 12 before names such as 2024-13 appear.
 */
const MONTHS = Array.from({ length: MONTHS_PER_GET }, (_, n) => `2024-${String(n + 1).padStart(2, '0')}`);
const BARCODE = '5201234567894';

type Send = (client: Client, signal?: AbortSignal) => Promise<Response>;

function sending(method: string, path: string, body?: object): Send {
  // Serialised once here and not for each send; a Blob, unlike a stream, can be sent again and
  // again.
  const init = { method, headers: { 'Content-Type': 'application/json' }, body: new Blob([JSON.stringify(body)]) };
  // Without a body the method isn't passed on, so such requests have to be GETs.
  return (client, signal) => client.fetch(path, body ? { ...init, signal } : { signal });
}

/** As much as a month may hold, in long notes or in many items. */
function fullMonth(month: string, number: number): Meal[] {
  const localDate = `${month}-01`;
  const foods = Array.from({ length: 17 }, (_, n) => `food${n}`);
  const notes = () => `α${randomBytes(4990).toString('hex')}`;
  // `number` is the month's index, so the two kinds alternate: 2024-01, at index 0, gets 370 notes
  // of 9,981 characters, and 2024-02 gets 370 × 17 = 6,290 items. The notes are random for each
  // meal, so no two are alike.
  return Array.from({ length: 370 }, (_, n) =>
    number % 2
      ? mealOf(`${month}-${n}`, foods, { localDate })
      : mealOf(`${month}-${n}`, [], { localDate, notes: notes() }),
  );
}

function attacks(diary: Meal[][]): Send[] {
  // The second argument of `concat` cuts the result to exactly `bytes`, and the small JPEG at the
  // front keeps the start of a real image.
  const noise = (bytes: number) => dataUrlOf(Buffer.concat([aJpeg(), randomBytes(bytes)], bytes));
  const photo = noise(MAX_IMAGE_BYTES);
  // Three photos that together stay within the size of one.
  const photos = Array(3).fill(noise(Math.floor(MAX_IMAGE_BYTES / 3)));
  // Two months in a row, so one with notes and one with items.
  const rewritten = diary.slice(0, 2).flat();
  // Each undoes the other, so that every push is written.
  const rewrite = (modelId: string) =>
    sending('PUT', '/api/sync', pushOf(...rewritten.map((meal) => ({ ...meal, modelId }))));
  const [one, other] = [rewrite('one'), rewrite('other')];
  // Shared by all connections, so the two versions alternate over all the pushes and not within
  // each connection.
  let pushes = 0;
  const unchanged = Object.fromEntries(MONTHS.slice(0, MONTHS_PER_PUT).map((month) => [month, { meals: [] }]));
  // The order matters: the photo `large` has to be stored before it is asked for. In the last
  // entry, three million empty objects come to about 9 MB of JSON, so it is their number that
  // weighs and not their content.
  return [
    (client) => (pushes++ % 2 ? one : other)(client),
    sending('PUT', '/api/sync', { months: unchanged }),
    sending('GET', `/api/sync?months=${MONTHS}`),
    sending('GET', '/api/account'),
    sending('PUT', '/api/photo', { id: 'large', dataUrl: photo }),
    sending('GET', '/api/photo?id=large'),
    sending('POST', '/api/analyze', { mealId: 'large', photoDataUrl: photo }),
    sending('POST', '/api/labels/read', { photos, code: BARCODE }),
    sending('POST', '/api/proposals', { ...labelProposal(BARCODE), photos }),
    sending('POST', '/api/proposals', { countless: Array(3_000_000).fill({}) }),
  ];
}

/** One person sends the largest requests that are allowed, on many connections, while others keep their diaries. */
export async function measureHostile(cluster: Cluster): Promise<void> {
  const signIn = (name: string) => signInByMail(cluster.instance(0), `${name}@example.com`);
  const hostile = await signIn('hostile');
  const bystanders = await Promise.all(Array.from({ length: BYSTANDERS }, (_, n) => signIn(`bystander${n}`)));
  const diary = MONTHS.map(fullMonth);
  for (const month of diary) {
    const { status } = await hostile.put('/api/sync', pushOf(...month));
    // With a month missing, the later reads would be smaller than they are meant to be.
    if (status !== 200) throw new Error(`A full month was answered with ${status}`);
  }

  const sends = attacks(diary);
  // Started once the diary is stored, so the peak leaves out the filling.
  const peakMegabytes = watchMemory(cluster.instance(0).pid);
  const seen = { served: 0, failed: 0, slowestMs: 0, over: false };

  async function attack(send: Send): Promise<void> {
    // The minute is divided among the kinds, six seconds for each of the ten. The time is checked
    // only before a send, so a slow request may run past it.
    const end = Date.now() + MINUTE_MS / sends.length;
    while (Date.now() < end) if (await succeeds(send(hostile))) seen.served++;
  }
  async function keepDiary(person: Client): Promise<void> {
    for (let meal = 0; !seen.over; meal++) {
      const push = sending('PUT', '/api/sync', pushOf(mealOf(`meal${meal}`, ['rice'])));
      for (const send of [push, sending('GET', '/api/sync?months=2025-03')]) {
        const start = performance.now();
        if (!(await succeeds(send(person, AbortSignal.timeout(TIMEOUT_MS))))) seen.failed++;
        // Failed requests count here as well, so one that times out shows up as about 30,000 ms.
        seen.slowestMs = Math.max(seen.slowestMs, performance.now() - start);
      }
      await setTimeout(PAUSE_MS);
    }
  }

  const diaries = bystanders.map(keepDiary);
  // One kind at a time: sent together, the slowest would keep the others from ever having their turn.
  for (const send of sends) await Promise.all(Array.from({ length: CONNECTIONS }, () => attack(send)));
  // The bystanders finish the round they are in, and have to be awaited before their figures are
  // read.
  seen.over = true;
  await Promise.all(diaries);

  // Makes sure that the others did well under real load, and not because the large requests were
  // all refused.
  reportAtLeast('requests of a hostile client that were served', seen.served, 10);
  reportAtMost('most memory meanwhile', await peakMegabytes(), 1000, 'MB');
  reportAtMost("other people's requests that failed", seen.failed, 0);
  report('the slowest of theirs', seen.slowestMs, 'ms');
}

/** From a process of its own: this one is too large and too busy to start `ps` again and again. */
function watchMemory(pid: number): () => Promise<number> {
  // The loop also ends by itself once `ps` no longer finds the process. A peak shorter than the
  // pause between samples can be missed.
  const watcher = spawn('sh', ['-c', `while ps -o rss= -p ${pid}; do sleep 0.1; done`]);
  // Reading starts at once, so that the pipe can't fill up and stall the watcher; the text is
  // complete only when the watcher has ended.
  const kilobytes = text(watcher.stdout);
  return async () => {
    watcher.kill();
    // The blank after the last newline becomes 0, which doesn't affect the maximum.
    return Math.max(...(await kilobytes).split('\n').map(Number)) / 1000;
  };
}

async function succeeds(request: Promise<Response>): Promise<boolean> {
  try {
    const reply = await request;
    // Reads the answer to its end, so that the time includes the whole body and an answer that
    // breaks off counts as failed.
    await reply.body?.pipeTo(new WritableStream());
    return reply.ok;
  } catch {
    return false;
  }
}
