import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import { nowIso, SECOND_MS } from '@/lib/time/instant';
import { build } from '@/platform/app/build';
import { foreground } from '@/platform/app/foreground';
import { deviceId } from './deviceId';
import { cleanProps, type EventName, type EventProps, type UsageEvent } from './events';

const FLUSH_DELAY_MS = 15 * SECOND_MS;
const FLUSH_THRESHOLD = 50;
const MAX_EVENTS = 500;

/** Oldest first, and in memory only: usage figures are not worth a write to the device. */
let queue: { event: UsageEvent; retried: boolean }[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let flushing = false;

function flushLater(): void {
  timer ??= setTimeout(() => void flushEvents(), FLUSH_DELAY_MS);
}

export function track(name: EventName, props: EventProps = {}): void {
  const event = { name, at: nowIso(), props: cleanProps(props) };
  queue = [...queue, { event, retried: false }].slice(-MAX_EVENTS);
  if (queue.length >= FLUSH_THRESHOLD) void flushEvents();
  else flushLater();
}

/** They name a person's foods and notes, which must not arrive after an erasure or under somebody else's name. */
export function dropEvents(): void {
  queue = [];
}

async function send(events: UsageEvent[], keepalive: boolean): Promise<boolean> {
  const body = { device: await deviceId(), platform: build.platform, appVersion: build.version ?? null, events };
  const reply = await cloudFetch('/api/events', { ...jsonRequest('POST', body), keepalive });
  return reply.ok;
}

/** Sends one batch and never fails. With `leaving`, the request may outlive a page that is closing. */
export async function flushEvents({ leaving = false } = {}): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  if (flushing || queue.length === 0) return;

  flushing = true;
  const batch = queue.splice(0, MAX_EVENTS);
  const events = batch.map(({ event }) => event);
  const sent = await send(events, leaving).catch(() => false);
  if (!sent) queue.unshift(...batch.filter(({ retried }) => !retried).map(({ event }) => ({ event, retried: true })));
  flushing = false;
  if (queue.length > 0) flushLater();
}

export function watchEventFlush(): () => void {
  // A closing page can't wait for its storage, so the id is read ahead.
  void deviceId();
  return foreground.watch((active) => {
    // A hidden page gets no further notice before it is closed.
    if (!active) void flushEvents({ leaving: build.platform === 'web' });
  });
}
