/*
 * Decides whether the home screen may be suggested, and shapes the record that decision rests on.
 * parseNudge restores the record from stored text, noteVisitDay and dismissNudge return its next
 * version without altering the old one, and shouldSuggestInstall weighs it against the route, the
 * device and the diary. Nothing here stores anything or reads the clock: useInstall does the
 * storing, and callers pass the time.
 */
import * as v from 'valibot';
import { DAY_MS } from '@/lib/time/instant';
import type { LocalDate } from '@/lib/time/localDate';
import { isRecord, parseJson } from '@/lib/values/json';
import { isFiniteNumber } from '@/lib/values/numbers';
import { validItems } from '@/lib/values/parse';
import { canInstall, type InstallRoute } from './route';

/**
 * Matters after the first dismissal only, as the second ends the suggestions for good.
 */
const NUDGE_QUIET_MS = 14 * DAY_MS;
const NUDGE_MAX_DISMISSALS = 2;
/**
 * Must not fall below REGULAR_FROM_DAYS, or someone without meals could never qualify.
 */
const KEPT_DAYS = 3;
/** Someone without meals is asked only once they have come back on another day. */
const REGULAR_FROM_DAYS = 2;

/** What decides whether to suggest the home screen. */
export interface Nudge {
  /** The first days on which the app was visited. */
  days: readonly LocalDate[];
  dismissals: number;
  dismissedAt: number | null;
}

export const EMPTY_NUDGE: Nudge = { days: [], dismissals: 0, dismissedAt: null };

/**
 * Damaged fields fall back one by one, so a bad count doesn't cost the visit days.
 */
export function parseNudge(text: string | null): Nudge {
  const stored = parseJson(text);
  if (!isRecord(stored)) return EMPTY_NUDGE;
  return {
    days: validItems(v.string(), stored.days).slice(0, KEPT_DAYS),
    dismissals: isFiniteNumber(stored.dismissals) ? stored.dismissals : 0,
    dismissedAt: isFiniteNumber(stored.dismissedAt) ? stored.dismissedAt : null,
  };
}

export function noteVisitDay(nudge: Nudge, day: LocalDate): Nudge {
  if (nudge.days.includes(day) || nudge.days.length >= KEPT_DAYS) return nudge;
  return { ...nudge, days: [...nudge.days, day] };
}

export function dismissNudge(nudge: Nudge, now: number): Nudge {
  return { ...nudge, dismissals: nudge.dismissals + 1, dismissedAt: now };
}

interface Occasion {
  route: InstallRoute;
  mobile: boolean;
  nudge: Nudge;
  hasMeals: boolean;
  now: number;
}

export function shouldSuggestInstall({ route, mobile, nudge, hasMeals, now }: Occasion): boolean {
  if (!mobile || !canInstall(route) || nudge.dismissals >= NUDGE_MAX_DISMISSALS) return false;
  // Strictly less: after 13 days it stays quiet, at exactly 14 it may ask again.
  if (nudge.dismissedAt !== null && now - nudge.dismissedAt < NUDGE_QUIET_MS) return false;
  return hasMeals || nudge.days.length >= REGULAR_FROM_DAYS;
}
