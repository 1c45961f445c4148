import { expect } from '@playwright/test';
import type { ProposalPage } from '@/lib/admin/review/wire';
import type { Admin } from './admin';

/** Approves the proposal that waits for a barcode, without the screens. */
export async function approveProposal(admin: Admin, code: string): Promise<void> {
  const { proposals } = (await admin.get<ProposalPage>('/api/admin/proposals?list=pending')).body;
  const id = proposals.find((proposal) => proposal.code === code)?.id;
  expect(await admin.post('/api/admin/proposals', { action: 'approve', id })).toMatchObject({ status: 200 });
}
