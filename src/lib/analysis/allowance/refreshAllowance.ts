/*
 * Asks the service for the readings left and the readers it lacks, and puts both into the shared
 * store. Failures are swallowed, so callers need no catch.
 */
import { sessionHeaders } from '@/lib/cloud/session';
import { withTimeout } from '@/lib/cloud/timeout';
import { analyzeUrl } from '../client/address';
import { parseAllowanceReply } from '../parseReply';
import { useReadings } from './readings';

const TIMEOUT_MS = 30_000;

export async function refreshReadingAllowance({ fetcher = fetch }: { fetcher?: typeof fetch } = {}): Promise<void> {
  try {
    const headers = await sessionHeaders();
    const reply = await withTimeout(TIMEOUT_MS, (signal) =>
      fetcher(analyzeUrl(), { headers, signal, credentials: 'same-origin' }),
    );
    // Returning before the body is read keeps the last report, whereas a successful reply without
    // readings clears it.
    if (!reply.ok) return;
    const { readings, missing } = parseAllowanceReply(await reply.json());
    useReadings.getState().setAllowance(readings);
    // Set separately because `setAllowance` leaves `missing` alone.
    useReadings.setState({ missing });
  } catch {
    // The last report stands. If it is out of date, the next reading says so.
  }
}
