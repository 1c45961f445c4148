/** A body-fat goal counts as reached within this many percentage points. */
export const FAT_REACHED_POINTS = 0.5;

export const HEALTHY_BMI = { min: 18.5, obeseAbove: 30 };
/** A weight on the very line must not cross it through rounding. */
export const BMI_MARGIN_KG = 0.05;

export function fatMass(kg: number, fatPct: number): number {
  return (kg * fatPct) / 100;
}

export function leanMass(kg: number, fatPct: number): number {
  return kg * (1 - fatPct / 100);
}

/** What a body with this lean mass weighs at a share of fat. */
export function weightAtFat(leanKg: number, fatPct: number): number {
  return leanKg / (1 - fatPct / 100);
}

export function weightAtBmi(bmi: number, heightCm: number): number {
  return bmi * (heightCm / 100) ** 2;
}

export function isUnderweight(kg: number, heightCm: number): boolean {
  return kg < weightAtBmi(HEALTHY_BMI.min, heightCm) - BMI_MARGIN_KG;
}
