import type { TextKey } from '@/i18n/strings';
import type { Macros } from '@/lib/catalog/macros';

export interface IntakeMetric {
  value: keyof Macros;
  name: TextKey;
  /** Whether its daily target is drawn. Carbohydrate and fat only fill what is left. */
  aimedAt: boolean;
}

export const INTAKE_METRICS = [
  { value: 'kcal', name: 'progressCalories', aimedAt: true },
  { value: 'proteinG', name: 'protein', aimedAt: true },
  { value: 'carbG', name: 'carbs', aimedAt: false },
  { value: 'fatG', name: 'fat', aimedAt: false },
] as const satisfies IntakeMetric[];
