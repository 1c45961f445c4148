import { lte } from 'drizzle-orm';
import { HOUR_MS } from '@/lib/time/instant';
import { adminSessions } from './admin/schema';
import { sessions, signInCodes, signUpTickets } from './auth/schema';
import type { Database } from './db/database';
import { limitCounts } from './limits/schema';
import { forgetOldMedia } from './modelCalls/calls';
import { offAnswers } from './off/schema';

/** Every read of these checks the expiry itself; sweeping only frees the room. */
const EXPIRING = [signInCodes, signUpTickets, sessions, adminSessions, limitCounts, offAnswers];

export async function sweep({ db, maintain }: Omit<Database, 'close'>): Promise<void> {
  for (const table of EXPIRING) await db.delete(table).where(lte(table.expiresAt, new Date()));
  await forgetOldMedia(db);
  await maintain?.();
}

/** Returns the function that stops it. */
export function startHousekeeping(database: Database): () => void {
  const timer = setInterval(() => sweep(database).catch((error) => console.warn('Sweeping failed:', error)), HOUR_MS);
  return () => clearInterval(timer);
}
