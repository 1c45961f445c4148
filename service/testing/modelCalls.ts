import { randomUUID } from 'node:crypto';
import type { Db } from '../db/database';
import { modelCalls } from '../modelCalls/schema';

type Fields = Partial<typeof modelCalls.$inferInsert>;

const PLAIN_CALL = {
  kind: 'photo',
  model: 'eyes',
  ms: 1000,
  inputTokens: 0,
  audioTokens: 0,
  outputTokens: 0,
  cost: 0,
} as const;

/** Puts calls of the past straight into the database. One with an `error` has failed. */
export async function recordCalls(db: Db, at: string, ...calls: Fields[]): Promise<void> {
  const rows = calls.map((call) => ({
    ...PLAIN_CALL,
    id: randomUUID(),
    ok: !call.error,
    createdAt: new Date(at),
    ...call,
  }));
  await db.insert(modelCalls).values(rows);
}
