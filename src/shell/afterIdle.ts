import { whenIdle } from '@/platform/launch/idle';

/** Runs the task that long after the next idle moment. Returns a function that cancels it. */
export function afterIdle(delayMs: number, task: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancelIdle = whenIdle(() => {
    timer = setTimeout(task, delayMs);
  });
  return () => {
    cancelIdle();
    clearTimeout(timer);
  };
}
