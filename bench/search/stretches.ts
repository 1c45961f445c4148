import { setImmediate as nextTurn } from 'node:timers/promises';

function processorMs(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}

/**
 * The milliseconds of the longest stretch for which the work, and whatever it leaves running on timers, holds the
 * thread. A stretch counts for no more than its processor time, so that waiting for a busy machine is left out.
 */
export async function longestStretch(work: () => Promise<unknown>): Promise<number> {
  let longest = 0;
  let [clock, processor] = [performance.now(), processorMs()];
  const done = work();
  do {
    await nextTurn();
    const [clockBefore, processorBefore] = [clock, processor];
    [clock, processor] = [performance.now(), processorMs()];
    longest = Math.max(longest, Math.min(clock - clockBefore, processor - processorBefore));
  } while (process.getActiveResourcesInfo().includes('Timeout'));
  await done;
  return longest;
}
