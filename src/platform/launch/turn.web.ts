import type { GiveTurn } from './turn.port';

// A timer would do, but browsers make it wait for 4 ms when it follows others: half as long as the work between two turns.
const { port1, port2 } = new MessageChannel();
const waiting: (() => void)[] = [];
port1.onmessage = () => waiting.shift()?.();

function afterMessage(): Promise<void> {
  return new Promise((resolve) => {
    waiting.push(resolve);
    port2.postMessage(null);
  });
}

/** A page that is never done with the rest must not keep its work waiting for good. */
const LONGEST_WAIT_MS = 100;

/** Answers go first too, such as those of the diary's database. */
function afterUrgentWork(): Promise<void> {
  const whenever = (options: SchedulerPostTaskOptions) => scheduler.postTask(() => {}, options);
  return Promise.race([whenever({ priority: 'background' }), whenever({ delay: LONGEST_WAIT_MS })]);
}

// Safari has no scheduler.
export const giveTurn: GiveTurn = 'scheduler' in globalThis ? afterUrgentWork : afterMessage;
