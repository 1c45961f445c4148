import { and, eq } from 'drizzle-orm';
import { type LabelForm, labelBody } from '@/lib/barcode/label/form';
import { aLabelForm } from '@/lib/barcode/testing/labels';
import type { Db } from '../db/database';
import { applyProposal } from '../proposals/decisions';
import { proposals } from '../proposals/schema';

/** The bodies that the app posts. A link without a target is a report. */
export function linkProposal(code: string, target: string | null) {
  return { kind: 'link', code, target, name: target && 'Φέτα', photos: [], pack: null };
}

export function labelProposal(code: string | null, fields?: Partial<LabelForm>) {
  return { kind: 'label', code, label: labelBody(aLabelForm(fields)), photos: [], reading: null };
}

export function shelfProposal(productId: string, fields?: Partial<LabelForm>) {
  return { ...labelProposal(null, fields), kind: 'shelf', target: `pk:${productId}` };
}

/** Approves what waits for a barcode, or for a shelf product's external id, as an operator would. */
export async function approveWaiting(db: Db, code: string): Promise<void> {
  const [waiting] = await db
    .select()
    .from(proposals)
    .where(and(eq(proposals.code, code), eq(proposals.status, 'pending')));
  if (!waiting) throw new Error(`No proposal waits for ${code}`);
  await applyProposal(db, waiting.id, 'admin:test');
}
