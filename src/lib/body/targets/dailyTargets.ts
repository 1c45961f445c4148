import type { Macros } from '@/lib/catalog/macros';
import { positiveOrZero } from '@/lib/values/numbers';
import type { ActivityLevel, Sex } from '@/state/stored/profile';

/** Unrounded. */
export interface DailyTargets extends Macros {
  /** Basal energy, in kcal a day. */
  bmr: number;
  /** The maintenance energy in use: the user's own figure, else the estimate. */
  tdee: number;
  estimatedMaintenance: number;
}

export interface TargetInputs {
  weightKg: number;
  heightCm: number;
  age: number;
  sex: Sex;
  activity: ActivityLevel;
  goalWeightKg: number | null;
  goalBodyFatPct: number | null;
  currentBodyFatPct: number | null;
  maintenanceKcal: number | null;
  /** Kcal a day. Without one, a default follows from the goals; 0 means none. */
  deficitKcal: number | null;
  surplusKcal: number | null;
}

const ACTIVITY_FACTORS: Record<ActivityLevel, number> = { sedentary: 1.2, light: 1.375, moderate: 1.55, active: 1.725 };
const CALORIE_FLOORS: Record<Sex, number> = { female: 1200, male: 1500, unspecified: 1300 };
const BMR_OFFSETS: Record<Sex, number> = { female: -161, male: 5, unspecified: -78 };

/** Up to this multiple of the goal weight, what is left to lose is fat and hardly weight. */
const NEAR_GOAL = 1.015;
const WEIGHT_LOSS_DEFICIT = 400;
const FAT_LOSS_DEFICIT = 250;

const PROTEIN = { perKg: 1.8, leastG: 80, mostPerKg: 2.2, kcalPerG: 4 };
const FAT = { perKg: 0.7, leastG: 40, kcalPerG: 9 };
const CARB_KCAL_PER_G = 4;

export function calorieFloor(sex: Sex): number {
  return CALORIE_FLOORS[sex];
}

export function ageFromBirthYear(birthYear: number, now = new Date()): number {
  return now.getFullYear() - birthYear;
}

/** Mifflin-St Jeor, in kcal a day. */
export function mifflinBmr(weightKg: number, heightCm: number, age: number, sex: Sex): number {
  return 10 * weightKg + 6.25 * heightCm - 5 * age + BMR_OFFSETS[sex];
}

function defaultDeficit({ weightKg, goalWeightKg, currentBodyFatPct, goalBodyFatPct }: TargetInputs): number {
  if (goalWeightKg === null || weightKg <= goalWeightKg) return 0;
  if (weightKg > goalWeightKg * NEAR_GOAL) return WEIGHT_LOSS_DEFICIT;
  const hasFatToLose = currentBodyFatPct !== null && goalBodyFatPct !== null && currentBodyFatPct > goalBodyFatPct;
  return hasFatToLose ? FAT_LOSS_DEFICIT : 0;
}

export function dailyTargets(inputs: TargetInputs): DailyTargets {
  const { weightKg, heightCm, age, sex, activity, maintenanceKcal, deficitKcal, surplusKcal } = inputs;
  const bmr = mifflinBmr(weightKg, heightCm, age, sex);
  const estimatedMaintenance = bmr * ACTIVITY_FACTORS[activity];
  const tdee = positiveOrZero(maintenanceKcal) || estimatedMaintenance;

  const deficit = positiveOrZero(deficitKcal ?? defaultDeficit(inputs));
  const kcal = Math.max(calorieFloor(sex), tdee - deficit + positiveOrZero(surplusKcal));

  const proteinG = Math.min(PROTEIN.mostPerKg * weightKg, Math.max(PROTEIN.leastG, PROTEIN.perKg * weightKg));
  const fatG = Math.max(FAT.leastG, FAT.perKg * weightKg);
  const carbG = Math.max(0, kcal - PROTEIN.kcalPerG * proteinG - FAT.kcalPerG * fatG) / CARB_KCAL_PER_G;
  return { kcal, proteinG, fatG, carbG, bmr, tdee, estimatedMaintenance };
}

/** Negative where more was eaten than the target. */
export function remainingMacros(eaten: Macros, targets: Macros): Macros {
  return {
    kcal: targets.kcal - eaten.kcal,
    proteinG: targets.proteinG - eaten.proteinG,
    carbG: targets.carbG - eaten.carbG,
    fatG: targets.fatG - eaten.fatG,
  };
}
