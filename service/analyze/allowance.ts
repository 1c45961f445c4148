import { READINGS_USED_UP, type ReadingsAllowance, type ReadingsRefusal } from '@/lib/analysis/reply';
import { DAY_MS } from '@/lib/time/instant';
import { nextMidnight, today } from '../clock';
import { Failure } from '../http/failure';
import { countSpent, type Limit, refund, trySpending, usesOf } from '../limits/limits';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import type { Settings } from '../settings';

/** Counted by address, so that deleting the account and making it again renews nothing. */
export function readingsToday({ READINGS_PER_DAY }: Settings): Limit {
  // The name ends it at midnight. The window has only to outlast the day, which once a year has 25 hours.
  return { name: `readings ${today()}`, max: READINGS_PER_DAY, windowMs: 2 * DAY_MS };
}

export async function allowanceOf({ db, settings }: Services, person: Person): Promise<ReadingsAllowance> {
  const used = await usesOf(db, readingsToday(settings), person.email);
  return { left: Math.max(0, settings.READINGS_PER_DAY - used), resetsAt: nextMidnight().toISOString() };
}

/** How many people have no reading left today. */
export function countUsedUp({ db, settings }: Services): Promise<number> {
  return countSpent(db, readingsToday(settings));
}

/** Takes one of today's readings, or fails with the refusal that the app knows. Returns the function that gives it back. */
export async function takeReading({ db, settings }: Services, person: Person): Promise<() => Promise<void>> {
  const limit = readingsToday(settings);
  const giveBack = () => refund(db, limit, person.email);
  if (await trySpending(db, limit, person.email)) return giveBack;
  await giveBack();
  throw usedUp();
}

function usedUp(): Failure {
  const refusal = { code: READINGS_USED_UP, reason: 'daily', resetsAt: nextMidnight().toISOString() } as const;
  return new Failure(429, "Today's readings are used up", refusal satisfies ReadingsRefusal);
}
