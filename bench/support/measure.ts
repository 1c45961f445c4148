/** Milliseconds that the work takes. */
export async function timed(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

export function percentile(values: readonly number[], percent: number): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.max(0, Math.ceil((sorted.length * percent) / 100) - 1)] ?? Number.NaN;
}

/** The median milliseconds of each piece of work. They take turns, so that a busy machine slows all of them alike. */
export async function medians<Name extends string>(
  works: Record<Name, () => unknown>,
  rounds: number,
): Promise<(name: Name) => number> {
  const runs = Object.entries<() => unknown>(works).map(([name, work]) => ({ name, work, times: [] as number[] }));
  for (const { work } of runs) await work();
  for (let round = 0; round < rounds; round++) {
    for (const { work, times } of runs) times.push(await timed(work));
  }
  return (name) => percentile(runs.find((run) => run.name === name)?.times ?? [], 50);
}

export function heapMegabytes(): number {
  globalThis.gc?.();
  return process.memoryUsage().heapUsed / 1e6;
}
