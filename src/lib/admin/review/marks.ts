/*
 * Turns a proposal into the labelled, coloured marks shown with it. `marksOf` puts its standing
 * first and then one mark for each check, in the order received. Texts and tones are looked up
 * with `ownValue`, so a code unknown to this console still gets a mark.
 */
import type { StringTable } from '@/i18n/strings';
import { ownValue } from '@/lib/values/records';
import type { AdminProposal } from './wire';

type MarkTone = 'good' | 'bad' | 'warn';

export interface Mark {
  label: string;
  tone: MarkTone | 'neutral';
}

/**
 * Typed by the keys of the check texts, so a check that gets a text but no tone here fails to
 * compile.
 */
const MARK_TONES: Record<keyof StringTable['admPropChecks'], MarkTone> = {
  barcodeSeen: 'good',
  barcodeLinked: 'good',
  photosAgree: 'good',
  agrees: 'good',
  webAgrees: 'good',
  prefixMatches: 'good',

  conflict: 'bad',
  webDiffers: 'bad',
  brandDiffers: 'bad',
  sizeDiffers: 'bad',
  barcodeDiffers: 'bad',
  barcodeNotLinked: 'bad',
  energyOff: 'bad',
  bigChange: 'bad',
  targetGone: 'bad',
  aisleOff: 'bad',
  variantDiffers: 'bad',
  unitDiffers: 'bad',
  claimDiffers: 'bad',

  noPhoto: 'warn',
  typed: 'warn',
  perServing: 'warn',
  barcodeNotSeen: 'warn',
  checkedSource: 'warn',
  offUnchecked: 'warn',
  edited: 'warn',
  nameNotRead: 'warn',
  brandNotRead: 'warn',
};

export function markTone(mark: string): MarkTone {
  // An unknown check is a warning: it neither reassures nor counts as bad in `isBad`.
  return ownValue(MARK_TONES, mark) ?? 'warn';
}

export function isBad(mark: string): boolean {
  return markTone(mark) === 'bad';
}

function standingOf({ status, trusted, decidedBy, reason, served }: AdminProposal, t: StringTable): Mark[] {
  if (status === 'pending') return trusted ? [{ label: t.admTrusted, tone: 'good' }] : [];
  if (status === 'rejected') {
    // A reason without a text of its own is shown as it came.
    const why = reason ? `: ${ownValue(t.admPropReasons, reason) ?? reason}` : '';
    return [{ label: t.admPropStatuses.rejected + why, tone: 'neutral' }];
  }
  // Only the part before the first colon selects the text, so "a:b" looks up "a". Without a match
  // the general text for an applied proposal is used.
  const [way = ''] = decidedBy?.split(':') ?? [];
  const approved: Mark = { label: ownValue(t.admPropBy, way) ?? t.admPropStatuses.applied, tone: 'good' };
  // Compared with `false` on purpose: a proposal that says nothing about being served gets no
  // warning.
  return served === false ? [approved, { label: t.admLabelNotServed, tone: 'warn' }] : [approved];
}

/** How the proposal stands, then what the service noticed about it. */
export function marksOf(proposal: AdminProposal, t: StringTable): Mark[] {
  const noticed = proposal.checks.map((mark) => ({
    label: ownValue(t.admPropChecks, mark) ?? mark,
    tone: markTone(mark),
  }));
  return [...standingOf(proposal, t), ...noticed];
}
