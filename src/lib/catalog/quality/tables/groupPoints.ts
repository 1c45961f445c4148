/*
 * Gives each quality group its points and, where it has one, the reason to show for them. Groups
 * worth 0 carry no reason, and the sign agrees with `isGoodReason`: reasons with positive points
 * are good ones, those with negative points are not.
 */
import type { QualityGroup, QualityReason } from '../records';

/**
 * The `Record` type demands a row for each group, so a new entry in `QUALITY_GROUPS` won't compile
 * until it has points here.
 */
export const GROUP_POINTS: Record<QualityGroup, { points: number; reason?: QualityReason }> = {
  vegetables: { points: 25, reason: 'plantFood' },
  potato: { points: 0 },
  fruit: { points: 20, reason: 'plantFood' },
  'dried-fruit': { points: 5, reason: 'plantFood' },
  legumes: { points: 15, reason: 'plantFood' },
  nuts: { points: 15, reason: 'healthyFat' },
  'olive-oil': { points: 30, reason: 'healthyFat' },
  'seed-oil': { points: 5, reason: 'healthyFat' },
  fish: { points: 10, reason: 'healthyFat' },
  'whole-grain': { points: 5, reason: 'wholeGrain' },
  'red-meat': { points: -5, reason: 'redMeat' },
  'processed-meat': { points: -10, reason: 'processedMeat' },
  'sugary-drink': { points: -10, reason: 'sugaryDrink' },
  'sweetened-drink': { points: -10, reason: 'sweetener' },
  water: { points: 35, reason: 'water' },
  'coffee-tea': { points: 15, reason: 'coffeeTea' },
  // Alcohol has a step of its own.
  alcohol: { points: 0 },
  // A dish earns these by its share of vegetables and pulses.
  dish: { points: 25, reason: 'plantFood' },
  other: { points: 0 },
};
