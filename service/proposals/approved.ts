/*
 * Works out what approved proposals say about a barcode or shelf product, and searches the
 * approved labels. For one product the proposals are read latest first, reduced to the one that is
 * served, and turned into the form that is shown. Lists of packs take another path, which looks at
 * labels alone and ignores links and reports.
 */
import { and, desc, eq, inArray, isNull, type SQL, sql } from 'drizzle-orm';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { foldSearchText, wordsOf } from '@/lib/catalog/search/fold';
import type { Db } from '../db/database';
import { type Proposal, proposals, type Shown } from './schema';

const MOST_SEARCH_HITS = 10;

/**
 * A proposal that agrees with another one is left out even when it was applied.
 */
export const IN_FORCE = and(eq(proposals.status, 'applied'), isNull(proposals.agreesWith));

/** The product that a report says the barcode is not. */
export function reportedTarget({ kind, target, base }: Proposal): string | null {
  return kind === 'link' && !target && base?.source === 'link' ? base.link.target : null;
}

/** Latest first. */
export function inForceFor(db: Db, codes: string[]): Promise<Proposal[]> {
  return db
    .select()
    .from(proposals)
    .where(and(IN_FORCE, inArray(proposals.code, codes)))
    .orderBy(desc(proposals.decidedAt));
}

/** The one that a barcode or a shelf product goes by: the latest label, or link that was not reported since. */
export function servedAmong(latestFirst: Proposal[]): Proposal | undefined {
  const at = latestFirst.findIndex(({ pack, target }) => pack || target);
  const latest = latestFirst[at];
  // With a report on X, a link to X and a label, latest first, the link is passed over and the
  // label served. Where the latest is a label without a target, a null here may match its null,
  // but the search for a pack then finds that same label. With neither label nor link the result
  // is undefined.
  const isReported = latestFirst.slice(0, at).some((report) => reportedTarget(report) === latest?.target);
  return isReported ? latestFirst.find(({ pack }) => pack) : latest;
}

export function shownBy(served: Proposal | undefined): Shown | null {
  // The target is asked first, so a proposal that has one is shown as a link.
  if (served?.target) return { source: 'link', link: { target: served.target, name: served.name } };
  return served?.pack ? { source: 'proposal', pack: served.pack } : null;
}

export async function approvedFor(db: Db, codes: string[]): Promise<Shown | null> {
  return shownBy(servedAmong(await inForceFor(db, codes)));
}

function latestLabels(db: Db, where?: SQL) {
  const { code, pack, searchText, decidedAt } = proposals;
  // Distinct-on keeps the first row of each code, so the order must begin with the code and then
  // put the latest decision first.
  return db
    .selectDistinctOn([code], { code, pack, searchText })
    .from(proposals)
    .where(and(IN_FORCE, eq(proposals.kind, 'label'), where))
    .orderBy(code, desc(decidedAt));
}

/** A label answers for its barcode also under a later link, whose product a device may lack. */
export async function approvedPacks(db: Db, codes: string[]): Promise<OffPack[]> {
  const labels = await latestLabels(db, inArray(proposals.code, codes));
  return labels.flatMap(({ pack }) => pack ?? []);
}

export async function searchApprovedPacks(db: Db, text: string): Promise<OffPack[]> {
  const words = wordsOf(foldSearchText(text));
  // Without words there would be no condition below, and any label would be a hit.
  if (words.length === 0) return [];

  // The latest label of each code is picked before the words are matched. Otherwise an older label
  // could be found by text that its successor no longer has.
  const labels = latestLabels(db).as('labels');
  // The space put before both the text and the word ties a match to the start of a word: 'mil'
  // finds 'oat milk', and 'ilk' does not. All the words must be found, in any order.
  const hits = await db
    .select({ pack: labels.pack })
    .from(labels)
    .where(and(...words.map((word) => sql`strpos(' ' || ${labels.searchText}, ${` ${word}`}) > 0`)))
    .limit(MOST_SEARCH_HITS);
  return hits.flatMap(({ pack }) => pack ?? []);
}
