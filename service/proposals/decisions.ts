import { and, eq, inArray, or, sql } from 'drizzle-orm';
import type { RejectionReason } from '@/lib/barcode/proposals/wire';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { sameJson } from '@/lib/values/json';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { approvedFor, reportedTarget } from './approved';
import { tableOfPack } from './packs';
import { type Proposal, proposals, type Shown } from './schema';

export type Decider = 'trusted' | `admin:${string}`;

/** A report is settled by whatever takes the place of the link that it names, without saying the same. */
type Bearing = 'agrees' | 'settled' | 'conflict';

/** A transaction that waits for the others about this code, on any instance. */
export function withCodeLocked<Result>(db: Db, code: string, work: (tx: Db) => Promise<Result>): Promise<Result> {
  return db.transaction(async (tx) => {
    await tx.execute(sql`select pg_advisory_xact_lock(hashtext('proposals'), hashtext(${code}))`);
    return work(tx);
  });
}

async function requireProposal(db: Db, id: string): Promise<Proposal> {
  const [proposal] = await db.select().from(proposals).where(eq(proposals.id, id));
  if (!proposal) throw new Failure(404, 'No such proposal');
  return proposal;
}

async function decide(db: Db, id: string, work: (tx: Db, proposal: Proposal) => Promise<unknown>): Promise<void> {
  const { code } = await requireProposal(db, id);
  await withCodeLocked(db, code, async (tx) => work(tx, await requireProposal(tx, id)));
}

/** A label also names its product and gives its size, which a shelf product has already. */
function saidBy({ kind, name, pack, target }: Proposal): unknown {
  if (!pack) return target;
  return kind === 'label' ? [tableOfPack(pack), foldSearchText(name), pack.packGrams, pack.liquid] : tableOfPack(pack);
}

/** What approving one proposal means for another about the same code. Null when it says nothing about that one. */
export function bearingOn(other: Proposal, approved: Proposal): Bearing | null {
  const [denied, deniedByApproved] = [reportedTarget(other), reportedTarget(approved)];
  if (deniedByApproved) {
    if (other.target === deniedByApproved) return 'conflict';
    return denied === deniedByApproved ? 'agrees' : null;
  }
  if (denied) return denied === approved.target ? 'conflict' : 'settled';
  return sameJson(saidBy(other), saidBy(approved)) ? 'agrees' : 'conflict';
}

/** Puts a waiting proposal in place for everyone, and with it decides the others that wait for its code. */
export function applyProposal(db: Db, id: string, decidedBy: Decider): Promise<void> {
  return decide(db, id, async (tx, proposal) => {
    if (proposal.status !== 'pending') throw new Failure(409, 'This proposal was decided already');
    const base = await replacedNow(tx, proposal);
    const decidedAt = new Date();
    const byHand = decidedBy !== 'trusted';
    const decision = { decidedAt, reviewedAt: byHand ? decidedAt : null, unseen: true };
    // A trusted person learns of it from the reply.
    await amend(tx, [id], { ...decision, status: 'applied', decidedBy, base, unseen: byHand });

    const { agreeing, conflicting } = await waitingBeside(tx, proposal);
    await amend(tx, agreeing, { ...decision, status: 'applied', decidedBy: 'agreement', agreesWith: id });
    // Only an operator has compared them, so beside a trusted person's proposal the conflicting ones keep waiting.
    if (byHand) await amend(tx, conflicting, { ...decision, status: 'rejected', decidedBy, reason: 'another' });
  });
}

/** Something else may have been approved while it waited. A report stays about the link that it named. */
async function replacedNow(db: Db, proposal: Proposal): Promise<Shown | null> {
  if (reportedTarget(proposal)) return proposal.base;
  return (await approvedFor(db, [proposal.code])) ?? proposal.base;
}

/** The ids of the proposals that wait for the code of an approved one. */
async function waitingBeside(db: Db, approved: Proposal): Promise<{ agreeing: string[]; conflicting: string[] }> {
  const waiting = await db
    .select()
    .from(proposals)
    .where(and(eq(proposals.code, approved.code), eq(proposals.status, 'pending')));
  const idsWith = (bearing: Bearing) =>
    waiting.filter((other) => bearingOn(other, approved) === bearing).map(({ id }) => id);
  return { agreeing: [...idsWith('agrees'), ...idsWith('settled')], conflicting: idsWith('conflict') };
}

async function amend(db: Db, ids: string[], change: Partial<Proposal>): Promise<void> {
  await db.update(proposals).set(change).where(inArray(proposals.id, ids));
}

interface Rejection {
  id: string;
  reason: RejectionReason;
  /** How it stood on the operator's screen. Turning it down must not undo what another has approved meanwhile. */
  status?: Proposal['status'];
}

/** Turns a waiting proposal down, or undoes an applied one together with all that say the same. */
export function rejectProposal(db: Db, { id, reason, status }: Rejection, decidedBy: Decider): Promise<void> {
  return decide(db, id, async (tx, proposal) => {
    if (proposal.status === 'rejected') throw new Failure(409, 'This proposal was rejected already');
    if (status && status !== proposal.status) throw new Failure(409, 'This proposal was decided already');
    const lead = await leadOf(tx, proposal);
    if (lead.status === 'applied' && !lead.agreesWith) await reopenRivals(tx, lead);

    const followers = and(eq(proposals.agreesWith, lead.id), eq(proposals.status, 'applied'));
    const decidedAt = new Date();
    await tx
      .update(proposals)
      .set({ status: 'rejected', reason, decidedBy, decidedAt, reviewedAt: decidedAt, unseen: true })
      .where(or(eq(proposals.id, lead.id), followers));
  });
}

/** The approved proposal that says the same as this one, or else itself. */
async function leadOf(db: Db, proposal: Proposal): Promise<Proposal> {
  const approved = proposal.agreesWith && (await requireProposal(db, proposal.agreesWith));
  return approved && bearingOn(proposal, approved) === 'agrees' ? approved : proposal;
}

/** Those that lost to an approval or were settled by it wait again, unless their makers have sent newer ones. */
async function reopenRivals(db: Db, undone: Proposal): Promise<void> {
  const ofCode = await db.select().from(proposals).where(eq(proposals.code, undone.code));
  const lostToIt = ({ reason, decidedAt }: Proposal) =>
    reason === 'another' && decidedAt?.getTime() === undone.decidedAt?.getTime();
  const settledByIt = (report: Proposal) =>
    report.status === 'applied' && report.agreesWith === undone.id && bearingOn(report, undone) === 'settled';
  const isReplaced = ({ personId, kind, createdAt }: Proposal) =>
    ofCode.some(
      (other) => personId && other.personId === personId && other.kind === kind && other.createdAt > createdAt,
    );

  const ids = ofCode
    .filter((rival) => (lostToIt(rival) || settledByIt(rival)) && !isReplaced(rival))
    .map(({ id }) => id);
  const undecided = { reason: null, decidedBy: null, decidedAt: null, reviewedAt: null, agreesWith: null };
  await amend(db, ids, { ...undecided, status: 'pending', unseen: false });
}

/** Takes a proposal that was applied without an operator off their list. */
export function markReviewed(db: Db, id: string): Promise<void> {
  return decide(db, id, async (tx, { status, reviewedAt }) => {
    if (status !== 'applied') throw new Failure(409, 'This proposal is not applied');
    if (!reviewedAt) await amend(tx, [id], { reviewedAt: new Date() });
  });
}
