const FALLBACK_TIME_ZONE = 'Europe/Athens';

export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

export function nowIso(): string {
  return new Date().toISOString();
}

/** In milliseconds. A stamp that is missing or unreadable counts as 0, earlier than any other. */
export function instantOf(stamp: string | null | undefined): number {
  return Date.parse(stamp ?? '') || 0;
}

/** Leaves room between two stamps for those of `lib/diary/stamps`. */
const CHANGE_STEP_MS = 10;

/** The stamp of a person's change: now, unless a wrong clock has put the version that it changes later still. */
export function instantAfter(previous: number): number {
  return Math.max(Date.now(), previous + CHANGE_STEP_MS);
}

export function deviceTimeZone(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone || FALLBACK_TIME_ZONE;
}
