import { whenIdle } from '@/platform/launch/idle';

/** Runs the task at an idle moment that long after the next one. Returns a function that cancels it. */
export function afterIdle(delayMs: number, task: () => void): () => void {
  let cancel = whenIdle(() => {
    const timer = setTimeout(() => {
      cancel = whenIdle(task);
    }, delayMs);
    cancel = () => clearTimeout(timer);
  });
  return () => cancel();
}
