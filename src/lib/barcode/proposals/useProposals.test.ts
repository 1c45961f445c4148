/*
 * Loads the store from a stubbed storage that holds one sound and one damaged proposal, then
 * checks how remember and forget treat entries by code.
 */
import { expect, test, vi } from 'vitest';
import type { SentProposal } from './useProposals';

const LINK: SentProposal = { id: 'p1', kind: 'link', code: '5201234567890', externalId: 'pk:1', name: 'Feta', at: 1 };

test('keeps the latest proposal of each code, and drops a stored one that is damaged', async () => {
  // Imported inside the test, so that the stub is in place before the store's module loads and
  // reads the storage.
  const { keyValue } = await import('@/platform/storage/keyValue');
  const sent = { [LINK.code]: LINK, other: { ...LINK, code: 'other', kind: 'unheard of' } };
  vi.spyOn(keyValue, 'get').mockResolvedValue(JSON.stringify({ state: { sent } }));
  const { useProposals } = await import('./useProposals');
  await useProposals.loaded;
  expect(useProposals.getState().sent).toEqual({ [LINK.code]: LINK });

  const { remember, forget } = useProposals.getState();
  // Same code, new id: this replaces p1. The shelf entry has its own code, so forgetting it leaves
  // p2 alone.
  remember({ ...LINK, id: 'p2' });
  remember({ ...LINK, id: 'p3', code: 'pk:1', kind: 'shelf' });
  forget('pk:1');
  expect(useProposals.getState().sent).toEqual({ [LINK.code]: { ...LINK, id: 'p2' } });
});
