/*
 * Answers questions about packs from the table of kept answers, and asks the open food database
 * only when nothing unexpired is there or the caller wants it afresh. A fresh question must first
 * win a turn for its purpose; what comes back is stored under a hash of the question and returned.
 * A refused turn or a failed request becomes an unreachable reply and is not stored, so the next
 * lookup may ask again.
 */
import { and, eq, gt } from 'drizzle-orm';
import type { OffBarcodeReply, OffPack, OffSearchReply } from '@/lib/barcode/lookup/offPack';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { DAY_MS, HOUR_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { logProblem } from '../log';
import { DatabaseBusy } from '../outside/foodDatabase';
import { digest } from '../secrets';
import type { Services } from '../services';
import { offAnswers } from './schema';
import { type Purpose, pause, takeTurn } from './turns';

const FOUND_KEPT_MS = 7 * DAY_MS;
/** Somebody may add the product at any time. */
const MISS_KEPT_MS = HOUR_MS;

const NOTHING: OffSearchReply = { reachable: true, products: [] };

async function keptAnswer(db: Db, question: string): Promise<OffSearchReply | undefined> {
  const [kept] = await db
    .select()
    .from(offAnswers)
    .where(and(eq(offAnswers.key, digest(question)), gt(offAnswers.expiresAt, new Date())));
  // A kept miss is an empty list, which still is an answer; undefined alone leads to a new
  // question.
  return kept && { reachable: true, products: kept.packs };
}

/**
 * Null means that no answer was had, an empty list that nothing was found.
 */
async function askInTurn(db: Db, purpose: Purpose, ask: () => Promise<OffPack[]>): Promise<OffPack[] | null> {
  // The turn is spent before the request, so a failed one uses it up too.
  if (!(await takeTurn(db, purpose))) return null;
  return ask().catch(async (error: Error) => {
    logProblem(`The open food database could not be asked: ${error.message}`);
    if (error instanceof DatabaseBusy) await pause(db, purpose, error.waitMs);
    return null;
  });
}

async function freshAnswer(
  db: Db,
  question: string,
  purpose: Purpose,
  ask: () => Promise<OffPack[]>,
): Promise<OffSearchReply> {
  const packs = await askInTurn(db, purpose, ask);
  if (!packs) return { reachable: false, products: [] };

  const answer = { packs, expiresAt: fromNow(packs.length > 0 ? FOUND_KEPT_MS : MISS_KEPT_MS) };
  // The key may exist already, from an expired row, a forced lookup or a simultaneous one.
  await db
    .insert(offAnswers)
    .values({ key: digest(question), ...answer })
    .onConflictDoUpdate({ target: offAnswers.key, set: answer });
  return { reachable: true, products: packs };
}

/** `afresh` passes over what is kept, for someone who doubts the values. */
export async function offByBarcode(
  { db, foodDatabase }: Services,
  code: string,
  afresh = false,
): Promise<OffBarcodeReply> {
  if (!foodDatabase) return { reachable: true, product: null };
  const question = `barcode:${code}`;
  const kept = afresh ? undefined : await keptAnswer(db, question);
  const { reachable, products } =
    kept ?? (await freshAnswer(db, question, 'product', () => foodDatabase.byBarcode(code)));
  return { reachable, product: products[0] ?? null };
}

export async function offByText({ db, foodDatabase }: Services, text: string): Promise<OffSearchReply> {
  const folded = foldSearchText(text);
  if (!foodDatabase || !folded) return NOTHING;
  const question = `text:${folded}`;
  // The key is folded but the text goes out as typed, so the first spelling asked serves the
  // others.
  return (await keptAnswer(db, question)) ?? freshAnswer(db, question, 'search', () => foodDatabase.search(text));
}
