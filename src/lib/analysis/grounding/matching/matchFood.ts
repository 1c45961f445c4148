import type { Food } from '@/lib/catalog/food';
import type { ItemSource } from '@/lib/diary/records';
import { type GroundingRequest, hasLabelMacros, modelMacros } from '../request';
import { acceptable, brandConflicts, hasBarcodeOf } from './acceptable';
import { isBranded, meatlessDish } from './foodTraits';
import { type Bests, generalLadder, packagedLadder, TIE_WINDOW } from './ladders';
import { candidatesFor } from './matchIndex';
import { profileAgreement } from './profile';
import type { Scored } from './scoreFood';
import { type Sought, soughtBy } from './sought';
import { unsaidWords } from './wordAgreement';

export const MIN_PROFILE_AGREEMENT = 0.7;

/** How far the model's own values are trusted, by why no food stands in for them and whether it gave all four. */
const MODEL_TRUST = {
  unknownProduct: { complete: 0.84, incomplete: 0 },
  unknownFood: { complete: 0.3, incomplete: 0 },
  contradictedFood: { complete: 0.5, incomplete: 0.3 },
};

export interface FoodMatch {
  food: Food | null;
  source: ItemSource;
  score: number;
}

/** Products of one range score nearly alike, and the plainest of them is the likeliest. */
function beats(challenger: Scored, best: Scored, request: GroundingRequest): boolean {
  const lead = challenger.score - best.score;
  if (isBranded(challenger.food) && isBranded(best.food) && Math.abs(lead) < TIE_WINDOW) {
    const fewerUnsaid = unsaidWords(best.food, request) - unsaidWords(challenger.food, request);
    if (fewerUnsaid !== 0) return fewerUnsaid > 0;
  }
  return lead === 0 ? challenger.food.nameEn.length > best.food.nameEn.length : lead > 0;
}

function bestPerSource(sought: Sought, candidates: readonly Scored[]): Bests {
  const bests: Bests = {};
  for (const challenger of candidates) {
    const { food } = challenger;
    const best = bests[food.source];
    if (best && !beats(challenger, best, sought.request)) continue;
    if (sought.meatItem && meatlessDish(food)) continue;
    if (acceptable(food, sought)) bests[food.source] = challenger;
  }
  return bests;
}

function contradicts(sought: Sought, food: Food): boolean {
  if (hasBarcodeOf(sought, food)) return false;
  const agreement = profileAgreement(modelMacros(sought.request), food) ?? 1;
  return agreement < MIN_PROFILE_AGREEMENT || brandConflicts(sought, food);
}

function modelDirect(reason: keyof typeof MODEL_TRUST, request: GroundingRequest): FoodMatch {
  const { complete, incomplete } = MODEL_TRUST[reason];
  return { food: null, source: 'model_direct', score: hasLabelMacros(request) ? complete : incomplete };
}

export function matchAmong(sought: Sought, candidates: readonly Scored[]): FoodMatch {
  const { request, packaged } = sought;
  const ladder = packaged ? packagedLadder : generalLadder;
  const choice = ladder(bestPerSource(sought, candidates), request);
  if (!choice) return modelDirect(packaged ? 'unknownProduct' : 'unknownFood', request);
  if (contradicts(sought, choice.food)) return modelDirect('contradictedFood', request);
  return { ...choice, source: choice.food.source };
}

/** The one catalog food that the request stands for, or the model's own values when none fits well enough. */
export function matchFood(request: GroundingRequest, foods: readonly Food[]): FoodMatch {
  const sought = soughtBy(request);
  return matchAmong(sought, candidatesFor(sought, foods));
}
