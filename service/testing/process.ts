import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { SETTING_NAMES } from '../settings';

export interface ServiceProcess {
  url: string;
  dataDir: string;
  pid: number;
  /** Resolves with the exit code, which is null when the signal killed the process. */
  stop(signal?: NodeJS.Signals): Promise<number | null>;
}

/** So that neither the shell nor a developer's `.env` points the process at anything real. */
const BLANK_SETTINGS = Object.fromEntries(SETTING_NAMES.map((name) => [name, '']));

/** The service as an operator runs it. Rejects with what it printed if it ends before it is ready. */
export function spawnService(env: { DATA_DIR: string } & Record<string, string>): Promise<ServiceProcess> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'service/main.ts'], {
    env: { ...process.env, ...BLANK_SETTINGS, PORT: '0', FOOD_DATABASE: 'off', ...env },
  });
  const closed = once(child, 'close');
  let output = '';

  async function stop(signal: NodeJS.Signals = 'SIGTERM'): Promise<number | null> {
    child.kill(signal);
    await closed;
    return child.exitCode;
  }

  return new Promise((resolve, reject) => {
    child.stderr.on('data', (text) => {
      output += text;
      process.stderr.write(text);
    });
    child.stdout.on('data', (text) => {
      const url = /running at (\S+)/.exec(text)?.[1];
      if (url && child.pid) resolve({ url, dataDir: env.DATA_DIR, pid: child.pid, stop });
    });
    closed.then(() => reject(new Error(`The service ended with code ${child.exitCode}: ${output}`)), reject);
  });
}
