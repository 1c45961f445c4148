import type { AnalysisProgress } from './analyzing';

// The service reports no progress, so the steps and the bar follow the clock.

const SLOW_ANALYSIS_MS = 20_000;
const FACT_PERIOD_MS = 5500;

const STEPS = {
  photo: ['prepare', 'look', 'name', 'portion', 'match', 'add'],
  describe: ['read', 'name', 'portion', 'match', 'add'],
} as const;

/** From the start of the reading, for each step after "prepare". */
const STEP_STARTS_MS = [0, 2500, 5500, 9000, 13_000];

/** Each phase fills the bar towards a share that it never reaches. */
const PREPARING = { towards: 0.12, paceMs: 1500 };
const READING = { towards: 0.95, paceMs: 9000 };

export type AnalysisKind = keyof typeof STEPS;
export type AnalysisStep = (typeof STEPS)[AnalysisKind][number];

export interface AnalysisView {
  steps: readonly AnalysisStep[];
  /** The steps before this index are done. */
  active: number;
  fraction: number;
  elapsedMs: number;
  slow: boolean;
}

function filled(from: number, { towards, paceMs }: typeof READING, ms: number): number {
  return from + (towards - from) * (1 - Math.exp(-ms / paceMs));
}

export function analysisView(kind: AnalysisKind, progress: AnalysisProgress, now: number): AnalysisView {
  const elapsedMs = Math.max(0, now - progress.startedAt);
  const view = { steps: STEPS[kind], elapsedMs, slow: elapsedMs >= SLOW_ANALYSIS_MS };
  const isPhoto = kind === 'photo';
  if (isPhoto && progress.phase === 'preparing') {
    return { ...view, active: 0, fraction: filled(0, PREPARING, elapsedMs) };
  }

  const readingMs = Math.max(0, now - (progress.readingSince ?? now));
  const begun = STEP_STARTS_MS.filter((start) => start <= readingMs).length;
  return {
    ...view,
    active: isPhoto ? begun : begun - 1,
    fraction: filled(isPhoto ? PREPARING.towards : 0, READING, readingMs),
  };
}

/** Which fact to show by now. The seed picks the first, so that meals start on different ones. */
export function factIndex(seed: string, elapsedMs: number, count: number): number {
  const hash = seed.split('').reduce((sum, unit) => (sum * 31 + unit.charCodeAt(0)) >>> 0, 0);
  return (hash + Math.floor(elapsedMs / FACT_PERIOD_MS)) % count;
}
