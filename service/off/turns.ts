import { MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import type { Db } from '../db/database';
import { isSpent, type Limit, trySpending } from '../limits/limits';

/** What the open food database allows one address in a minute. It bans those who ask for more. */
const TURNS_A_MINUTE = { search: 10, product: 15 };

/** Each has its own turns, so that searches cannot starve scans. */
export type Purpose = keyof typeof TURNS_A_MINUTE;

/** The extra seconds cover a request that is slow to arrive. */
const TURN: Limit = { name: 'off-turn', max: 1, windowMs: MINUTE_MS + 5 * SECOND_MS };
const PAUSE: Limit = { name: 'off-pause', max: 1, windowMs: MINUTE_MS };

/** Every turn rests a minute by itself. One count for all would let twice as many through around its reset. */
export async function takeTurn(db: Db, purpose: Purpose): Promise<boolean> {
  if (await isSpent(db, PAUSE, purpose)) return false;
  for (let turn = 0; turn < TURNS_A_MINUTE[purpose]; turn++) {
    if (await trySpending(db, TURN, `${purpose} ${turn}`)) return true;
  }
  return false;
}

/** Nobody gets a turn for a minute, or for as long as the database asked. */
export async function pause(db: Db, purpose: Purpose, askedMs: number): Promise<void> {
  await trySpending(db, { ...PAUSE, windowMs: Math.max(PAUSE.windowMs, askedMs) }, purpose);
}
