import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { createInterface } from 'node:readline';

export type ServiceSettings = Record<string, string>;

export interface RunningService {
  origin: string;
  dataDir: string;
  stop(): Promise<void>;
}

async function announcedOrigin(child: ChildProcess): Promise<string> {
  if (child.stdout) {
    for await (const line of createInterface(child.stdout)) {
      const origin = /running at (http\S+)/.exec(line)?.[1];
      if (origin) return origin;
    }
  }
  throw new Error('The service did not start');
}

/** The real service, on a free port and an empty database. */
export async function startService(settings: ServiceSettings = {}): Promise<RunningService> {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmaris-'));
  // It runs from its data folder with a bare environment, so that a developer's own settings never reach it.
  const child = spawn(process.execPath, [resolve('node_modules/tsx/dist/cli.mjs'), resolve('service/main.ts')], {
    cwd: dataDir,
    env: {
      NODE_ENV: 'test',
      TSX_TSCONFIG_PATH: resolve('tsconfig.json'),
      PORT: '0',
      DATA_DIR: dataDir,
      WEB_DIR: resolve('dist'),
      ...settings,
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const exited = once(child, 'exit');
  const origin = await announcedOrigin(child);
  child.stdout.resume();

  return {
    origin,
    dataDir,
    async stop() {
      child.kill();
      await exited;
      rmSync(dataDir, { recursive: true, force: true });
    },
  };
}
