/*
 * Scores logged meals by a weighted average and gathers what explains it: band, main reasons,
 * calories, strongest pulls and shares by food. Each counted item is first turned into a weighed
 * item, and every later figure comes from that one list, so score, reasons and shares rest on the
 * same weights. A single meal is weighed by energy and falls back to equal weights, while a day is
 * weighed by energy alone. With nothing to weigh the result is null.
 */
import { bandOf, MAX_REASONS, type QualityReason, type Scored } from '@/lib/catalog/quality/records';
import { groupBy, sumBy } from '@/lib/values/lists';
import { itemQuality } from './itemQuality';
import { itemMacrosUser } from './macros';
import type { Meal } from './records';

export interface ScoreShare {
  label: string;
  score: number;
  /** Of the whole weight, 0 to 1. */
  share: number;
}

export interface FoodShare extends ScoreShare {
  kcal: number;
}

/** The score of a meal or a day: the weighted average of its items' scores. */
export interface WeighedQuality extends Scored {
  kcal: number;
  /** The items that pulled the score up most, strongest first. */
  best: ScoreShare[];
  worst: ScoreShare[];
  /** One entry a label, the largest share first. */
  foods: FoodShare[];
}

interface WeighedItem {
  label: string;
  score: number;
  reasons: QualityReason[];
  kcal: number;
  weight: number;
}

type Weighting = 'energy' | 'equal';

const MAX_PULLS = 3;

function weighedItems(meal: Meal, weighting: Weighting): WeighedItem[] {
  return meal.items.flatMap((item) => {
    const kcal = Math.max(0, itemMacrosUser(item, meal.userPortion).kcal);
    const weight = weighting === 'equal' ? 1 : kcal;
    // Written as a negated test so that a NaN weight is dropped as well. By energy, a food of 0
    // kcal is left out here, which keeps the total weight of a non-empty list above 0 for the
    // divisions below.
    if (!item.visible || !(weight > 0)) return [];
    const { score, reasons } = itemQuality(item);
    return [{ label: item.label, score, reasons, kcal, weight }];
  });
}

function weightOf(items: readonly WeighedItem[]): number {
  return sumBy(items, ({ weight }) => weight);
}

function kcalOf(items: readonly WeighedItem[]): number {
  return sumBy(items, ({ kcal }) => kcal);
}

function meanScore(items: readonly WeighedItem[]): number {
  // The list must not be empty, as its weight is the divisor. Scores of 80 and 50 with weights 300
  // and 100 give (24000 + 5000) / 400 = 72.5, rounded to 73.
  return Math.round(sumBy(items, ({ score, weight }) => score * weight) / weightOf(items));
}

function heaviestReasons(items: readonly WeighedItem[]): QualityReason[] {
  const weights = new Map<QualityReason, number>();
  // A reason gathers the weight of the items that carry it, so one shared by items of 300 and 100
  // counts 400 and goes before one on a single item of 350.
  for (const { reasons, weight } of items) {
    for (const reason of reasons) weights.set(reason, (weights.get(reason) ?? 0) + weight);
  }
  return [...weights]
    .sort(([, a], [, b]) => b - a)
    .slice(0, MAX_REASONS)
    .map(([reason]) => reason);
}

function foodShares(items: readonly WeighedItem[]): FoodShare[] {
  const total = weightOf(items);
  // Labels that differ only in case or outer spaces are merged, and shown as the group's first
  // item spells them.
  return [...groupBy(items, ({ label }) => label.trim().toLowerCase())]
    .map(([key, same]) => ({
      label: same[0]?.label ?? key,
      score: meanScore(same),
      kcal: kcalOf(same),
      share: weightOf(same) / total,
    }))
    .sort((a, b) => b.share - a.share);
}

/** The items that pull hardest away from the mean: upwards for the direction 1, downwards for -1. */
function strongestPulls(items: readonly WeighedItem[], mean: number, direction: 1 | -1): ScoreShare[] {
  const total = weightOf(items);
  // With a mean of 70, a score of 40 on half the weight pulls down by 15, and a score of 10 on a
  // tenth by only 6. An item at the mean pulls 0 and enters neither list.
  const pullOf = ({ score, share }: ScoreShare) => direction * (score - mean) * share;
  return items
    .map(({ label, score, weight }) => ({ label, score, share: weight / total }))
    .filter((item) => pullOf(item) > 0)
    .sort((a, b) => pullOf(b) - pullOf(a))
    .slice(0, MAX_PULLS);
}

function weighedQuality(meals: readonly Meal[], weighting: Weighting): WeighedQuality | null {
  const items = meals.filter(({ status }) => status === 'logged').flatMap((meal) => weighedItems(meal, weighting));
  if (items.length === 0) return null;
  const score = meanScore(items);
  return {
    score,
    band: bandOf(score),
    reasons: heaviestReasons(items),
    kcal: kcalOf(items),
    best: strongestPulls(items, score, 1),
    worst: strongestPulls(items, score, -1),
    foods: foodShares(items),
  };
}

/** A meal without energy, such as water and a black coffee, gets the plain average of its items. */
export function mealQuality(meal: Meal): WeighedQuality | null {
  // The second pass still gives null for a meal that is not logged or has no visible item.
  return weighedQuality([meal], 'energy') ?? weighedQuality([meal], 'equal');
}

export function dayQuality(meals: readonly Meal[]): WeighedQuality | null {
  return weighedQuality(meals, 'energy');
}
