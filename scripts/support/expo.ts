import { type ChildProcess, spawn, spawnSync } from 'node:child_process';

const EXPO_CLI = 'node_modules/expo/bin/cli';

// Online, Expo would look up package versions and report usage on every run.
const EXPO_ENV = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs an Expo command to its end. Its output shows only when it fails, and the failure ends this process too. */
export function runExpo(args: string[], env: Record<string, string> = {}): void {
  const result = spawnSync(process.execPath, [EXPO_CLI, ...args], { env: { ...EXPO_ENV, ...env }, encoding: 'utf8' });
  if (result.status === 0) return;
  console.error(result.stdout, result.stderr);
  process.exit(result.status ?? 1);
}

export function startExpo(args: string[]): ChildProcess {
  return spawn(process.execPath, [EXPO_CLI, ...args], { env: EXPO_ENV, stdio: 'inherit' });
}
