import type { MuscleSpan } from './effort';

export const WEEKS_A_MONTH = 4.345;

/** Less than this is within the error of a body-fat measurement. */
export const LEAST_MUSCLE_KG = 0.5;
export const MUSCLE_KG_A_MONTH = { steady: 0.25, quick: 0.5 };

/** Whole weeks or months, of which there is always at least one. */
export function periodsFor(kg: number, kgPerPeriod: number): number {
  return Math.max(1, Math.round(kg / kgPerPeriod));
}

export function muscleMonths(leanKg: number): Omit<MuscleSpan, 'leanKg'> {
  return {
    monthsSoon: periodsFor(leanKg, MUSCLE_KG_A_MONTH.quick),
    months: periodsFor(leanKg, MUSCLE_KG_A_MONTH.steady),
  };
}
