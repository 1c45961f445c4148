import type { StringTable } from '@/i18n/strings';
import { ownValue } from '@/lib/values/records';
import type { CatalogHealth, ServiceSummary, TodaysLimits } from './wire';

const STEP_PREFIX = 'step:';

export interface WaitingNote {
  kind: 'nothing' | 'proposals' | 'auto' | 'failures' | 'limits' | 'prices' | 'photos' | 'gone' | 'failedStep';
  label: string;
  /** The service's own words about a failure. */
  detail?: string;
}

interface Writing {
  t: StringTable;
  count(value: number | undefined): string;
}

/** What the summary puts before the operators, in the order of its rows. */
export function waitingNotes({ waiting, limits, freshness }: ServiceSummary, writing: Writing): WaitingNote[] {
  const { t, count } = writing;
  const notes: WaitingNote[] = [];
  if (waiting.proposals) notes.push({ kind: 'proposals', label: t.admHomeProposals(count(waiting.proposals)) });
  if (waiting.auto) notes.push({ kind: 'auto', label: t.admHomeAuto(count(waiting.auto)) });
  if (waiting.failuresToday) notes.push({ kind: 'failures', label: t.admHomeFailures(count(waiting.failuresToday)) });
  const limitsLine = limits && limitsText(limits, writing);
  if (limitsLine) notes.push({ kind: 'limits', label: limitsLine });

  if (freshness && 'error' in freshness) {
    return [...notes, { kind: 'failedStep', label: t.admCatalogError, detail: freshness.error }];
  }
  if (notes.length === 0 && !freshness?.problems?.length) notes.push({ kind: 'nothing', label: t.admNeedsNothing });
  return freshness ? [...notes, ...catalogNotes(freshness, writing)] : notes;
}

function limitsText(limits: TodaysLimits, { t, count }: Writing): string {
  const texts = [
    limits.readingsReached && t.admLimitReadings(count(limits.readingsReached)),
    limits.signupsPaused && t.admLimitSignups,
    limits.spendGuard && t.admLimitGuard(count(limits.youngDays)),
  ];
  return texts.filter(Boolean).join(' · ');
}

function catalogNotes(catalog: CatalogHealth, writing: Writing): WaitingNote[] {
  const { problems = [], barcodes } = catalog;
  const shown = barcodes.goneLinks && !problems.includes('links') ? [...problems, 'links'] : problems;
  return shown.flatMap((problem) => problemNote(problem, catalog, writing) ?? []);
}

function problemNote(problem: string, catalog: CatalogHealth, { t, count }: Writing): WaitingNote | null {
  const { prices, photos, barcodes, night } = catalog;
  if (problem === 'import') {
    const label = prices.latestDay ? t.admCatalogPricesLate(prices.behindDays ?? 0) : t.admCatalogNoPrices;
    return { kind: 'prices', label };
  }
  if (problem === 'photos') return { kind: 'photos', label: t.admCatalogPhotosLate(count(photos.waiting)) };
  if (problem === 'links') return { kind: 'gone', label: t.admCatalogGone(barcodes.goneLinks) };
  if (!problem.startsWith(STEP_PREFIX)) return null;

  const step = problem.slice(STEP_PREFIX.length);
  return {
    kind: 'failedStep',
    label: t.admStepFailed(ownValue(t.admNightSteps, step) ?? step),
    detail: ownValue(night?.steps ?? {}, step)?.error,
  };
}
