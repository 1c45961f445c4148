/*
 * Turns the service summary into the rows that tell operators what needs them. Zero counts and
 * absent parts give no row, and the list is never empty: when nothing waits, it holds a single row
 * of kind 'nothing'. The caller brings the strings and the way counts are written.
 */
import type { StringTable } from '@/i18n/strings';
import type { CatalogHealth, ServiceSummary, TodaysLimits } from './wire';

export interface WaitingNote {
  kind: 'nothing' | 'proposals' | 'auto' | 'failures' | 'limits' | 'prices' | 'gone' | 'unreadable';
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
  // Absent limits give undefined and limits that aren't reached give an empty text; the next check
  // drops both.
  const limitsLine = limits && limitsText(limits, writing);
  if (limitsLine) notes.push({ kind: 'limits', label: limitsLine });

  if (freshness) notes.push(...catalogNotes(freshness, t));
  return notes.length > 0 ? notes : [{ kind: 'nothing', label: t.admNeedsNothing }];
}

function limitsText(limits: TodaysLimits, { t, count }: Writing): string {
  const texts = [
    limits.readingsReached && t.admLimitReadings(count(limits.readingsReached)),
    limits.signupsPaused && t.admLimitSignups,
  ];
  // A limit that isn't reached has left 0, false or undefined in the list. Filtering before the
  // join keeps a separator from standing beside nothing.
  return texts.filter(Boolean).join(' · ');
}

function catalogNotes(catalog: CatalogHealth | { error: string }, t: StringTable): WaitingNote[] {
  if ('error' in catalog) return [{ kind: 'unreadable', label: t.admCatalogError, detail: catalog.error }];
  const { imported, goneLinks } = catalog;
  const notes: WaitingNote[] = [];
  // Without an import there is no lateness to tell, but lost links are still reported.
  if (imported?.isLate) notes.push({ kind: 'prices', label: t.admCatalogPricesLate(imported.behindDays) });
  if (goneLinks) notes.push({ kind: 'gone', label: t.admCatalogGone(goneLinks) });
  return notes;
}
