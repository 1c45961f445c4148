import { chunk } from '@/lib/values/lists';
import { PushRefusedError, PushTimedOutError } from './requests';

/** So many meals come to about a third of the megabyte that proxies commonly allow. */
const RECORDS_PER_PIECE = 100;

/** A piece that is refused or too slow goes on in halves. A record that is refused by itself is left unsent. */
export async function sendInPieces<Item>(records: Item[], send: (piece: Item[]) => Promise<void>): Promise<void> {
  let size = RECORDS_PER_PIECE;

  async function sendAll(all: Item[]): Promise<void> {
    for (let start = 0; start < all.length; ) {
      const piece = all.slice(start, start + size);
      start += piece.length;
      await send(piece).catch((failure) => sendHalves(piece, failure));
    }
  }

  async function sendHalves(piece: Item[], failure: unknown): Promise<void> {
    const half = Math.ceil(piece.length / 2);
    if (failure instanceof PushTimedOutError && piece.length > 1) size = half;
    else if (!(failure instanceof PushRefusedError)) throw failure;
    if (piece.length === 1) return console.warn('a record was refused; it stays on this device', failure);
    for (const part of chunk(piece, half)) await sendAll(part);
  }

  await sendAll(records);
}
