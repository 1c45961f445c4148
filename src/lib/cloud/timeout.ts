import { waitAtMost } from '@/lib/values/promises';

/** Long enough for a year's diary on a slow line. */
const BODY_TIMEOUT_MS = 120_000;

/** Runs a request with a signal that aborts it when it has not settled in time. */
export async function withTimeout<Result>(
  timeoutMs: number,
  request: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    return await request(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}

/** For the reading of a reply that other work waits on. A connection can die in mid-body without ever failing. */
export async function bodyInTime<Body>(reading: Promise<Body>): Promise<Body> {
  const read = await waitAtMost(
    BODY_TIMEOUT_MS,
    reading.then((body) => ({ body })),
  );
  if (!read) throw new Error('The reply stalled');
  return read.body;
}
