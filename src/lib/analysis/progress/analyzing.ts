import type { MealFields } from '@/lib/meal/records';

/** "preparing" while the photo is compressed, "reading" while the request runs. */
export type AnalysisPhase = 'preparing' | 'reading';

export interface AnalysisProgress {
  phase: AnalysisPhase;
  startedAt: number;
  readingSince: number | null;
}

/** The readings that run in this process, by meal id. */
const analyzing = new Map<string, AnalysisProgress>();

export function markAnalyzing(mealId: string, phase: AnalysisPhase = 'reading'): void {
  const now = Date.now();
  const earlier = analyzing.get(mealId);
  analyzing.set(mealId, {
    phase,
    startedAt: earlier?.startedAt ?? now,
    readingSince: phase === 'reading' ? (earlier?.readingSince ?? now) : null,
  });
}

export function analysisProgress(mealId: string): AnalysisProgress | null {
  return analyzing.get(mealId) ?? null;
}

export function clearAnalyzing(mealId: string): void {
  analyzing.delete(mealId);
}

/** Its reading was lost with an earlier process. */
export function isStuckAnalyzing({ id, status }: Pick<MealFields, 'id' | 'status'>): boolean {
  return status === 'analyzing' && !analyzing.has(id);
}
