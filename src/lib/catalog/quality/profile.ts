import { isOneOf } from '@/lib/values/lists';
import { bothNames } from '../foodNames';
import type { PictureKind } from '../kinds/pictureKind';
import { foldSearchText } from '../search/fold';
import { type AvoidKey, avoidedIn } from './avoid';
import { QUALITY_GROUPS, type QualityGroup, type ScorableFood } from './records';
import { scoredKind } from './scoredKind';
import { DRINK_KINDS, NOVA_LEVELS } from './tables/byKind';
import { GROUP_RULES } from './tables/groupRules';
import { WORDS } from './tables/words';

/** A food with its class: the one it carries, or else the one that its names and numbers suggest. */
export interface FoodProfile {
  food: ScorableFood;
  /** Both names, folded as for search. */
  words: string;
  kind: PictureKind;
  group: QualityGroup;
  nova: number | undefined;
  drinkLike: boolean;
}

/** Per 100 g: anything richer is judged as food, even if it is drunk. */
const DRINK_KCAL_LIMIT = 120;
/** Per 100 g: what grain holds by nature, and yogurt, which is often set with extra milk solids. */
const UNSWEETENED_SUGAR_G = { cereal: 5, yogurt: 6 };
const CANNABLE_KINDS: readonly PictureKind[] = ['fish', 'seafood', 'chicken', 'meat'];

function qualityGroupOf(food: ScorableFood, kind: PictureKind, words: string): QualityGroup {
  const juiceAsFruit = kind === 'juice' && food.group === 'fruit';
  if (isOneOf(QUALITY_GROUPS, food.group) && !juiceAsFruit) return food.group;
  const clues = { food, kind, words };
  return GROUP_RULES.find(([, holds]) => holds(clues))?.[0] ?? 'other';
}

function isUnsweetened(food: ScorableFood, kind: keyof typeof UNSWEETENED_SUGAR_G): boolean {
  return (food.micros.sugarsG ?? 0) <= UNSWEETENED_SUGAR_G[kind];
}

// Product data often puts plain yogurt at level 3, for nothing but its cultures.
function isPlainYogurt(food: ScorableFood, words: string): boolean {
  if (WORDS.dessertYogurt.test(words) || !isUnsweetened(food, 'yogurt')) return false;
  return food.nova === undefined ? WORDS.plainYogurt.test(words) : food.nova === 3;
}

function novaOf(food: ScorableFood, kind: PictureKind, group: QualityGroup, words: string): number | undefined {
  if (group === 'alcohol') return undefined;
  if (kind === 'yogurt' && isPlainYogurt(food, words)) return 1;
  if (isOneOf([1, 2, 3, 4], food.nova)) return food.nova;
  if (kind === 'yogurt') return 4;
  if (kind === 'cereal' && group === 'whole-grain' && isUnsweetened(food, kind)) return 1;
  if (kind === 'juice') return WORDS.pureJuice.test(words) ? 1 : 4;
  if (CANNABLE_KINDS.includes(kind) && WORDS.canned.test(words)) return 3;
  if (kind === 'sauce' && group === 'vegetables') return 3;
  return NOVA_LEVELS.get(kind);
}

export function profileOf(food: ScorableFood): FoodProfile {
  const words = foldSearchText(bothNames(food));
  const kind = scoredKind(food, words);
  const group = qualityGroupOf(food, kind, words);
  const drinkLike = (food.drink ?? DRINK_KINDS.includes(kind)) && food.kcal100g < DRINK_KCAL_LIMIT;
  return { food, words, kind, group, nova: novaOf(food, kind, group, words), drinkLike };
}

/** The keys of `avoid` that the food falls under. */
export function foodAvoided(food: ScorableFood, avoid: readonly AvoidKey[]): AvoidKey[] {
  const { kind, words, group } = profileOf(food);
  return avoidedIn({ kind, words, alcohol: group === 'alcohol' }, avoid);
}
