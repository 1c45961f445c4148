/*
 * The choices that narrow a list of readings, together with the page shown.
 */
import type { ReadingOutcome } from './wire';

export const ALL_KINDS = '';

export interface PersonFilter {
  id: string;
  name: string;
}

export interface ReadingFilters {
  kind: string;
  outcome: ReadingOutcome;
  /** Null for everyone. */
  person: PersonFilter | null;
  page: number;
}
