import type { StringTable } from '@/i18n/strings';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { ownValue } from '@/lib/values/records';
import { dotted } from '@/lib/values/text/dotted';
import type { AdminProposal, LinkedProduct } from './wire';

interface ReplacedLabels {
  /** Of the product's own table. Null when that is only typical. */
  source: string | null;
  sizes: string[];
}

export function baseTable({ base }: AdminProposal): OffPack | null {
  return base && 'kcal100g' in base ? base : null;
}

export function baseLink({ base }: AdminProposal): LinkedProduct | null {
  return base && !('kcal100g' in base) ? base : null;
}

/** Where the table that a shelf product shows is from. */
export function servedSource({ servedNow, baseSource }: AdminProposal): string {
  return servedNow?.source ?? baseSource ?? 'typical';
}

export function sourceText(source: string, t: StringTable): string {
  return ownValue(t.admPropBase, source) ?? source;
}

/** The heading over the table that a proposal is set against. */
export function sourceHeading(source: string | null | undefined, t: StringTable): string {
  return ownValue(t.admPropBase, source ?? '') ?? t.admLabelBefore;
}

export function proposalKind(proposal: AdminProposal): keyof StringTable['admPropKinds'] {
  if (proposal.kind === 'shelf') return servedSource(proposal) === 'typical' ? 'shelfNew' : 'shelfFix';
  if (proposal.kind === 'link') return proposal.target ? 'link' : 'report';
  return proposal.base ? 'fix' : 'new';
}

/** Most names on the shelf begin with their brand already. */
function withBrand(name?: string | null, brand?: string | null): string {
  return brand && name?.startsWith(brand) ? name : dotted(brand, name);
}

export function title(proposal: AdminProposal): string {
  const { kind, code, name, target, shelf, pack } = proposal;
  if (kind === 'shelf') return withBrand(shelf?.name || name, shelf?.brand) || code;
  if (kind === 'label' && pack) {
    const size = pack.packGrams ? `${pack.packGrams} ${pack.liquid ? 'ml' : 'g'}` : null;
    return dotted(pack.nameEl || pack.nameEn, pack.brand, size);
  }
  const link = baseLink(proposal);
  return name || shelf?.name || target || link?.name || link?.target || code;
}

/** Empty for a shelf proposal that came without one. */
export function barcodeOf({ kind, code, barcode }: AdminProposal): string {
  return kind === 'shelf' ? (barcode ?? '') : code;
}

export function awaitsALook({ status, reviewedAt }: AdminProposal): boolean {
  return status === 'applied' && !reviewedAt;
}

/** The names of the products that would get a shelf proposal's table. */
export function reachOf({ shelf, name, code, family = [] }: AdminProposal): string[] {
  return [shelf?.name || name || code, ...family.filter((size) => size.receives).map((size) => size.name)];
}

/** The real labels that approving a shelf proposal would replace, if any. */
export function replacedLabels(proposal: AdminProposal): ReplacedLabels | null {
  const { kind, status, family = [] } = proposal;
  if (kind !== 'shelf' || status !== 'pending') return null;
  const source = servedSource(proposal);
  const sizes = family.filter((size) => size.receives && size.replaces).map((size) => size.name);
  if (source !== 'typical') return { source, sizes };
  return sizes.length > 0 ? { source: null, sizes } : null;
}

export type ApprovalQuestion = 'gone' | 'replace';

/** What the operator is asked before an approval is sent, in order. */
export function approvalQuestions(proposal: AdminProposal): ApprovalQuestion[] {
  const questions: ApprovalQuestion[] = proposal.checks.includes('targetGone') ? ['gone'] : [];
  return replacedLabels(proposal) ? [...questions, 'replace'] : questions;
}
