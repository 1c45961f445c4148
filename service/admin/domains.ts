/*
 * Lists, saves and removes the domains open for sign-up, each with the invitations a person there
 * gets. A change is written first and the list read afterwards, so the answer already shows it.
 */
import { count, eq, sql } from 'drizzle-orm';
import * as v from 'valibot';
import type { DomainList } from '@/lib/admin/accounts/wire';
import type { Db } from '../db/database';
import { openDomains, people } from '../people/schema';

/** "@example.gr" is taken too. */
const Domain = v.pipe(
  v.string(),
  v.trim(),
  v.toLowerCase(),
  v.transform((text) => text.replace(/^@/, '')),
  v.maxLength(253),
  v.regex(/^[a-z0-9-]+(\.[a-z0-9-]+)+$/),
);

/**
 * Zero is allowed: a domain can be open without giving its people invitations.
 */
const InviteCount = v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(999));

export const DomainAction = v.variant('action', [
  v.object({ action: v.literal('domains') }),
  v.object({ action: v.literal('save-domain'), domain: Domain, invitesPerPerson: InviteCount }),
  v.object({ action: v.literal('remove-domain'), domain: Domain }),
]);

/** Each action is answered with the whole list. */
export async function actOnDomains(db: Db, body: v.InferOutput<typeof DomainAction>): Promise<DomainList> {
  if (body.action === 'save-domain') {
    const { domain, invitesPerPerson } = body;
    // Saving a domain that is already listed changes its number of invitations and adds no second
    // row.
    await db
      .insert(openDomains)
      .values({ domain, invitesPerPerson })
      .onConflictDoUpdate({ target: openDomains.domain, set: { invitesPerPerson } });
  }
  if (body.action === 'remove-domain') await db.delete(openDomains).where(eq(openDomains.domain, body.domain));

  // The left join keeps domains without people, and `count(people.id)` skips the nulls, so they
  // show 0. An address counts for the exact domain after its "@": one at mail.example.gr does not
  // count for example.gr.
  const domains = await db
    .select({ domain: openDomains.domain, people: count(people.id), invitesPerPerson: openDomains.invitesPerPerson })
    .from(openDomains)
    .leftJoin(people, eq(sql`split_part(${people.email}, '@', 2)`, openDomains.domain))
    .groupBy(openDomains.domain)
    .orderBy(openDomains.domain);
  return { domains };
}
