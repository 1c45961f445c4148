import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';
import { normalizeBarcode } from '../barcode';
import { useProposals } from '../proposals/useProposals';
import { refreshBarcode } from './fetchPack';
import { type BarcodeLookup, lookupBarcode } from './lookupBarcode';

function pendingLinkOf(code: string): string | null {
  const proposal = useProposals.getState().sent[code];
  return proposal?.kind === 'link' ? proposal.externalId : null;
}

/** Looks up what the user scanned or typed, with their own pending links, and records how it went. */
export async function lookUpScan(raw: string, type: string | null): Promise<BarcodeLookup> {
  const code = normalizeBarcode(raw, type);
  // The user's label may have been approved since the device last heard of it.
  if (code && useProposals.getState().sent[code]?.kind === 'label') await refreshBarcode(code, getRepository());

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
