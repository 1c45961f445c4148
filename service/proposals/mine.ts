import { and, desc, eq, inArray } from 'drizzle-orm';
import type { MyProposalsReply, ProposalKind } from '@/lib/barcode/proposals/wire';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import type { Person } from '../people/schema';
import { approvedFor } from './approved';
import { withCodeLocked } from './decisions';
import { proposals } from './schema';

const MOST_LISTED = 100;

function madeBy(person: Person) {
  return eq(proposals.personId, person.id);
}

/** `asked` has the ids that a device remembers. It stops waiting for one that was taken back on another device. */
export async function myProposals(db: Db, person: Person, ids: string[]): Promise<MyProposalsReply> {
  const { id, kind, status, reason, name, code, target, barcode, createdAt, unseen } = proposals;
  // News of an old proposal must not fall off the end of the list.
  const listed = await db
    .select({ id, kind, status, reason, name, code, target, barcode, createdAt, unseen })
    .from(proposals)
    .where(madeBy(person))
    .orderBy(desc(unseen), desc(createdAt))
    .limit(MOST_LISTED);
  const known = await db
    .select({ id, status })
    .from(proposals)
    .where(and(madeBy(person), inArray(id, ids)));
  const statuses = new Map(known.map((proposal) => [proposal.id, proposal.status]));

  return {
    proposals: listed
      .toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
      .map((proposal) => ({ ...proposal, createdAt: proposal.createdAt.toISOString() })),
    asked: Object.fromEntries(ids.map((asked) => [asked, statuses.get(asked) ?? 'withdrawn'])),
  };
}

export async function acknowledge(db: Db, person: Person, ids: string[]): Promise<void> {
  await db
    .update(proposals)
    .set({ unseen: false })
    .where(and(madeBy(person), inArray(proposals.id, ids)));
}

/** Only one that still waits can be taken back. False when none did. */
export async function withdraw(db: Db, person: Person, kind: ProposalKind, code: string): Promise<boolean> {
  const withdrawn = await db
    .delete(proposals)
    .where(and(madeBy(person), eq(proposals.kind, kind), eq(proposals.code, code), eq(proposals.status, 'pending')))
    .returning({ id: proposals.id });
  return withdrawn.length > 0;
}

/** Refuses when it comes too late, and the person's link is what the barcode opens for everyone. */
export function withdrawLink(db: Db, person: Person, code: string): Promise<void> {
  return withCodeLocked(db, code, async (tx) => {
    if (await withdraw(tx, person, 'link', code)) return;
    const approved = await approvedFor(tx, [code]);
    if (approved?.source !== 'link') return;
    const saysSo = and(eq(proposals.code, code), eq(proposals.target, approved.link.target));
    const own = await tx.$count(proposals, and(madeBy(person), saysSo, eq(proposals.status, 'applied')));
    if (own > 0) throw new Failure(409, 'This link was approved already');
  });
}

export function proposalsOf(db: Db, person: Person) {
  const { kind, code, target, name, pack, ingredients, status, reason, createdAt } = proposals;
  return db
    .select({ kind, code, target, name, pack, ingredients, status, reason, createdAt })
    .from(proposals)
    .where(madeBy(person))
    .orderBy(createdAt);
}
