import { boolean, index, integer, jsonb, pgTable, primaryKey, text, uuid } from 'drizzle-orm/pg-core';
import type { LinkedProduct } from '@/lib/admin/review/wire';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import type { ProposalKind, RejectionReason } from '@/lib/barcode/proposals/wire';
import { bytes, createdAt, instant } from '../db/columns';
import type { PackFront } from '../labels/packFront';
import { owner, people } from '../people/schema';
import type { Check } from './checks';

/** What a barcode or a shelf product shows, and where that comes from. */
export type Shown =
  { source: 'link'; link: LinkedProduct } | { source: 'proposal' | 'off' | 'shelf' | 'typical'; pack: OffPack };

/**
 * The applied ones are themselves the shared data: the latest of a code is what is served. So undoing one brings back
 * what it replaced, and they outlive the people who made them.
 */
export const proposals = pgTable(
  'proposals',
  {
    id: uuid('id').primaryKey().defaultRandom(),
    personId: uuid('person_id').references(() => people.id, { onDelete: 'set null' }),
    /** The name of the operator who made it, in place of a person, to mend a link. */
    operator: text('operator'),
    kind: text('kind').$type<ProposalKind>().notNull(),
    /** The barcode; of a shelf proposal, the product's external id. */
    code: text('code').notNull(),
    /** Where a link leads. A link without one reports the link in `base` as wrong. */
    target: text('target'),
    /** The barcode that came with a shelf proposal. */
    barcode: text('barcode'),
    name: text('name').notNull(),
    /** The proposed table. A link has none. */
    pack: jsonb('pack').$type<OffPack>(),
    /** The folded names and brand by which a label is found. */
    searchText: text('search_text'),
    ingredients: text('ingredients'),
    /** What the model read in the photos. */
    read: jsonb('read').$type<PackFront>(),
    checks: jsonb('checks').$type<Check[]>().notNull(),
    /** What it replaces. */
    base: jsonb('base').$type<Shown>(),
    createdAt: createdAt(),

    status: text('status').$type<'pending' | 'applied' | 'rejected'>().notNull().default('pending'),
    reason: text('reason').$type<RejectionReason>(),
    /** "trusted", "agreement", or "admin:" and who that was. */
    decidedBy: text('decided_by'),
    decidedAt: instant('decided_at'),
    /** The approved proposal that says the same. That one is served, and this one shares its fate. */
    agreesWith: uuid('agrees_with'),
    /** When an operator looked at it. */
    reviewedAt: instant('reviewed_at'),
    /** Its maker has yet to acknowledge the decision. */
    unseen: boolean('unseen').notNull().default(false),
  },
  (table) => [index().on(table.code), index().on(table.personId), index().on(table.status, table.kind)],
);
export type Proposal = typeof proposals.$inferSelect;

/** These go with the person: a photo may show more than the pack. */
export const proposalPhotos = pgTable(
  'proposal_photos',
  {
    proposalId: uuid('proposal_id')
      .notNull()
      .references(() => proposals.id, { onDelete: 'cascade' }),
    position: integer('position').notNull(),
    personId: owner(),
    jpeg: bytes('jpeg').notNull(),
  },
  (table) => [primaryKey({ columns: [table.proposalId, table.position] }), index().on(table.personId)],
);
