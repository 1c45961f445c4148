import type { StringTable } from '@/i18n/strings';
import type { GoalMath } from '../targets/goalMath';
import type { MaintenanceEstimate } from './adaptiveMaintenance';

export type TargetSource = 'auto' | 'diary' | 'own';

/** Only the figure is stored, not where it came from, and the diary's estimate drifts from day to day. */
const SAME_AS_DIARY_KCAL = 25;

export function targetSourceOf(maintenanceKcal: number | null, diaryKcal: number | null): TargetSource {
  if (maintenanceKcal === null) return 'auto';
  return diaryKcal !== null && Math.abs(diaryKcal - maintenanceKcal) <= SAME_AS_DIARY_KCAL ? 'diary' : 'own';
}

/** The daily target that a maintenance would give. */
export function targetFor(maintenanceKcal: number, math: GoalMath | null, floor: number): number {
  return Math.max(floor, Math.round(maintenanceKcal - (math?.paceKcal ?? 0)));
}

/** The maintenance that makes the daily target come out at a figure; null when no target may be that low. */
export function maintenanceFor(targetKcal: number, math: GoalMath | null, floor: number): number | null {
  return targetKcal >= floor ? Math.round(targetKcal + (math?.paceKcal ?? 0)) : null;
}

/** What the estimate still lacks. Further weigh-ins may well bring the span with them, so it is named only after them. */
export function needsText(t: StringTable, { days, weighIns, spanDays }: MaintenanceEstimate['missing']): string {
  const needs = [
    days > 0 && t.adaptiveNeedDays(days),
    weighIns > 0 && t.adaptiveNeedWeighIns(weighIns),
    weighIns === 0 && spanDays > 0 && t.adaptiveNeedSpan(spanDays),
  ];
  return needs.filter(Boolean).join(t.listAnd);
}
