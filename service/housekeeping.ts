import { lte } from 'drizzle-orm';
import { HOUR_MS } from '@/lib/time/instant';
import { adminSessions } from './admin/schema';
import { sessions, signInCodes, signUpTickets } from './auth/schema';
import type { Database } from './db/database';
import { limitCounts } from './limits/schema';
import { logFailure } from './log';
import { forgetOldMedia } from './modelCalls/calls';
import { offAnswers } from './off/schema';
import { forgetDeletedMeals } from './sync/erasure';

/** Every read of these checks the expiry itself; sweeping only frees the room. */
const EXPIRING = [signInCodes, signUpTickets, sessions, adminSessions, limitCounts, offAnswers];

export async function sweep({ db, maintain }: Omit<Database, 'close'>): Promise<void> {
  for (const table of EXPIRING) await db.delete(table).where(lte(table.expiresAt, new Date()));
  await forgetOldMedia(db);
  await forgetDeletedMeals(db);
  await maintain?.();
}

/** Sweeps at once, since a service may never be up for an hour. Returns the function that stops it. */
export async function startHousekeeping(database: Database): Promise<() => void> {
  const trySweeping = () => sweep(database).catch((error) => logFailure('Sweeping', error));
  await trySweeping();
  const timer = setInterval(trySweeping, HOUR_MS);
  return () => clearInterval(timer);
}
