import { and, eq, gte, lt, ne, or, sql } from 'drizzle-orm';
import { READINGS_USED_UP, type ReadingsAllowance, type ReadingsRefusal } from '@/lib/analysis/reply';
import { nextMidnight, today } from '../clock';
import { Failure } from '../http/failure';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { readingCounts } from './schema';

function onDay(person: Person, day: string) {
  return and(eq(readingCounts.personId, person.id), eq(readingCounts.day, day));
}

export async function allowanceOf({ db, settings }: Services, person: Person): Promise<ReadingsAllowance> {
  const [count] = await db.select().from(readingCounts).where(onDay(person, today()));
  return { left: Math.max(0, settings.READINGS_PER_DAY - (count?.used ?? 0)), resetsAt: nextMidnight().toISOString() };
}

/** How many people have no reading left today. */
export function countUsedUp({ db, settings }: Services): Promise<number> {
  const { day, used } = readingCounts;
  return db.$count(readingCounts, and(eq(day, today()), gte(used, settings.READINGS_PER_DAY)));
}

/**
 * Takes one of today's readings, or fails with the refusal that the app knows. One statement checks and counts, so that
 * requests at the same moment cannot overdraw. Returns the function that gives the reading back.
 */
export async function takeReading({ db, settings }: Services, person: Person): Promise<() => Promise<void>> {
  const day = today();
  const { used } = readingCounts;
  const isNewDay = ne(readingCounts.day, day);
  const [taken] = await db
    .insert(readingCounts)
    .values({ personId: person.id, day, used: 1 })
    .onConflictDoUpdate({
      target: readingCounts.personId,
      set: { day, used: sql`case when ${isNewDay} then 1 else ${used} + 1 end` },
      setWhere: or(isNewDay, lt(used, settings.READINGS_PER_DAY)),
    })
    .returning();
  if (!taken) throw usedUp();

  return async () => {
    await db
      .update(readingCounts)
      .set({ used: sql`${used} - 1` })
      .where(onDay(person, day));
  };
}

function usedUp(): Failure {
  const refusal = { code: READINGS_USED_UP, reason: 'daily', resetsAt: nextMidnight().toISOString() } as const;
  return new Failure(429, "Today's readings are used up", refusal satisfies ReadingsRefusal);
}
