import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';
import { useProposals } from '../proposals/useProposals';
import { type BarcodeLookup, lookupBarcode } from './lookupBarcode';

function pendingLinkOf(code: string): string | null {
  const proposal = useProposals.getState().sent[code];
  return proposal?.kind === 'link' ? proposal.externalId : null;
}

/** Looks up what the user scanned or typed, with their own pending links, and records how it went. */
export async function lookUpScan(raw: string, type: string | null): Promise<BarcodeLookup> {
  const lookup = await lookupBarcode(raw, getRepository(), { type, localLink: pendingLinkOf });
  const found = lookup.status === 'found' ? lookup : null;
  track('barcode', {
    code: 'code' in lookup ? lookup.code : raw,
    status: lookup.status,
    food: found && (found.food.nameEn || found.food.nameEl),
    cached: found?.cached ?? null,
  });
  return lookup;
}
