import { execFileSync } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { scratchDatabase } from '../../service/testing/database';
import { type ServiceProcess, spawnService } from '../../service/testing/process';

export interface Setup {
  name: string;
  instances: number;
  /** Without it, the embedded database. */
  serverUrl?: string;
}

export interface Cluster {
  /** The instances take turns by number. */
  instance(number: number): ServiceProcess;
  /** Kills every instance without warning, and starts it again at the same address. */
  crash(): Promise<void>;
  /** The resident memory of the largest instance. */
  megabytes(): number;
}

/** Runs the work against real service processes on one new database, and leaves nothing behind. */
export async function withCluster(setup: Setup, work: (cluster: Cluster) => Promise<void>): Promise<void> {
  const DATA_DIR = await mkdtemp(join(tmpdir(), 'velmaris-'));
  const scratch = setup.serverUrl ? await scratchDatabase(setup.serverUrl) : undefined;
  const start = (PORT: string) => spawnService({ PORT, DATA_DIR, WEB_DIR: 'public', DATABASE_URL: scratch?.url ?? '' });
  let running: ServiceProcess[] = [];

  try {
    running = await Promise.all(Array.from({ length: setup.instances }, () => start('0')));
    await work({
      instance(number) {
        const instance = running[number % running.length];
        if (!instance) throw new Error('No instance is running');
        return instance;
      },
      async crash() {
        await Promise.all(running.map((instance) => instance.stop('SIGKILL')));
        running = await Promise.all(running.map((instance) => start(new URL(instance.url).port)));
      },
      megabytes: () => Math.max(...running.map(({ pid }) => residentKilobytes(pid) / 1000)),
    });
  } finally {
    await Promise.all(running.map((instance) => instance.stop()));
    await scratch?.drop();
    await rm(DATA_DIR, { recursive: true });
  }
}

function residentKilobytes(pid: number): number {
  return Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)], { encoding: 'utf8' }));
}
