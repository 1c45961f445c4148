import { sessionHeaders } from '@/lib/cloud/session';
import { analyzeUrl } from '../client/address';
import { parseAllowanceReply } from '../parseReply';
import { useReadings } from './readings';

export async function refreshReadingAllowance({ fetcher = fetch }: { fetcher?: typeof fetch } = {}): Promise<void> {
  try {
    const reply = await fetcher(analyzeUrl(), { headers: await sessionHeaders(), credentials: 'same-origin' });
    if (reply.ok) useReadings.getState().setAllowance(parseAllowanceReply(await reply.json()));
  } catch {
    // The last report stands. If it is out of date, the next reading says so.
  }
}
