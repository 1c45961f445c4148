/*
 * Judges the environment of an Android release before anything is built. Faults are gathered in a
 * list, so one run reports them together, and an empty list means that the build may go on.
 */
import { existsSync } from 'node:fs';

export type Environment = Record<string, string | undefined>;

const ADDRESSES = ['VELMARIS_API_URL', 'VELMARIS_ANALYZE_URL', 'VELMARIS_UPDATES_URL'];
const THE_PHONE_ITSELF = /^(localhost|127\.[\d.]+|0\.0\.0\.0|\[::1\])$/;
const MAX_VERSION_CODE = 2_100_000_000;

/** A release build may not speak plain http. */
function isReachable(address: string): boolean {
  if (!address.trim().startsWith('https://') || !URL.canParse(address)) return false;
  return !THE_PHONE_ITSELF.test(new URL(address).hostname);
}

export function versionCodeOf(env: Environment): number {
  // Unset and empty both give 1. Text such as `1.2` or `abc` becomes 1.2 or NaN, which the
  // whole-number check below refuses.
  return Number(env.VELMARIS_VERSION_CODE || 1);
}

/** What would give an app that builds and then can't be used. */
export function androidSettingFaults(env: Environment): string[] {
  // Only the API address is required; the other two are checked when they are set.
  const faults = ADDRESSES.filter((name) => env[name] || name === 'VELMARIS_API_URL')
    .filter((name) => !isReachable(env[name] ?? ''))
    .map((name) => `${name} must be an https:// address that a phone can reach.`);

  const versionCode = versionCodeOf(env);
  if (!Number.isInteger(versionCode) || versionCode < 1 || versionCode > MAX_VERSION_CODE) {
    faults.push(`VELMARIS_VERSION_CODE must be a whole number from 1 to ${MAX_VERSION_CODE}.`);
  }
  if (env.VELMARIS_KEYSTORE && !existsSync(env.VELMARIS_KEYSTORE)) faults.push('VELMARIS_KEYSTORE names no file.');
  if (env.VELMARIS_KEYSTORE && !env.VELMARIS_KEY_ALIAS) faults.push('VELMARIS_KEYSTORE needs VELMARIS_KEY_ALIAS.');
  return faults;
}
