import type { Paging } from '../paging';

export const READING_OUTCOMES = ['all', 'failed'] as const;
export type ReadingOutcome = (typeof READING_OUTCOMES)[number];

/** One call to a model. */
export interface AiReading {
  id: string;
  at: string;
  /** Both are null once the person has been deleted. */
  name: string | null;
  userId: string | null;
  kind: string;
  ok: boolean;
  ms?: number;
  /** In US dollars. */
  cost: number;
  models: string[];
  media?: { type: string };
  error?: string;
  /** Their shapes differ from kind to kind. Both go when the person resets or deletes their account. */
  input?: unknown;
  output?: unknown;
}

export interface ReadingsPage extends Paging {
  /** The period's readings by kind, whatever the filters. */
  kinds: Record<string, number>;
  analyses: AiReading[];
}

export interface FailureGroup {
  error: string;
  kinds: string[];
  n: number;
}

export interface ModelFigures {
  model: string;
  n: number;
  failed: number;
  /** On average. */
  ms?: number;
  cost: number;
}

export interface ReadingsSummary {
  /** Only the latest of the `total` readings were looked at. `failedAll` still counts them all. */
  limited: boolean;
  total: number;
  outcomes: { readings: number; failed: number; failedAll?: number };
  failures: FailureGroup[];
  models: ModelFigures[];
}
