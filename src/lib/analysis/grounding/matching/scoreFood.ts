import type { Food } from '@/lib/catalog/food';
import { isBranded, isGarnishFood } from './foodTraits';
import type { Sought } from './sought';
import { type PreparedText, shareAmong } from './text';

export interface Scored {
  food: Food;
  score: number;
}

const WEIGHTS = { entryCover: 0.55, queryCover: 0.45 };

/** For an entry of which the query says every word. */
const FULL_ENTRY = { ofSeveralWords: 0.92, asHalfTheQuery: 0.94 };
/** Only the very same text scores 1. */
const BEST_TOKEN_SCORE = 0.99;
/** One word says little about a longer text. */
const LONE_WORD = { asQuery: 0.7, asEntry: 0.85 };

/** For one text inside the other: most of it, or just a part. */
const CONTAINED = { most: 0.9, part: 0.56, leastLengthRatio: 0.7, leastTokenRatio: 0.5 };

const BRANDED = { bonusFrom: 0.5, bonus: 0.1, whenUnasked: 0.55 };

function tokenScore({ tokens: query }: PreparedText, { tokens: entry }: PreparedText): number {
  const entryCover = shareAmong(entry, query);
  if (entryCover === 0) return 0;
  const queryCover = shareAmong(query, entry);

  let score = WEIGHTS.entryCover * entryCover + WEIGHTS.queryCover * queryCover;
  if (entryCover === 1 && entry.length >= 2) score = Math.max(score, FULL_ENTRY.ofSeveralWords);
  if (entryCover === 1 && queryCover >= 0.5) score = Math.max(score, FULL_ENTRY.asHalfTheQuery);
  score = Math.min(score, BEST_TOKEN_SCORE);
  if (query.length === 1 && entryCover < 1) score *= LONE_WORD.asQuery;
  if (entry.length === 1 && query.length >= 3) score *= LONE_WORD.asEntry;
  return score;
}

function ratioOf(a: number, b: number): number {
  return Math.min(a, b) / Math.max(a, b);
}

function standsInside(inner: string, outer: string): boolean {
  // The first test is much the cheaper, and nearly always fails.
  return outer.includes(inner) && ` ${outer} `.includes(` ${inner} `);
}

function containmentScore(query: PreparedText, entry: PreparedText): number {
  if (!standsInside(query.text, entry.text) && !standsInside(entry.text, query.text)) return 0;
  const isMost =
    ratioOf(query.text.length, entry.text.length) >= CONTAINED.leastLengthRatio &&
    ratioOf(query.tokens.length || 1, entry.tokens.length || 1) >= CONTAINED.leastTokenRatio;
  return isMost ? CONTAINED.most : CONTAINED.part;
}

/** How well one of a food's texts answers a query. A weak alias never quite does. */
export function textScore(query: PreparedText, entry: PreparedText, isWeakAlias: boolean): number {
  if (entry.text === query.text && !isWeakAlias) return 1;
  return Math.max(tokenScore(query, entry), containmentScore(query, entry));
}

/** From 0 to 1: the best score of the food's texts, weighed by whether a product is what was asked for. */
export function scoreFood(food: Food, { packaged, brandish, yogurtish }: Sought, score: number): number {
  // A pot of banana yogurt must not end up as a banana.
  if (packaged && yogurtish && isGarnishFood(food)) return 0;
  if (!isBranded(food)) return score;
  if (packaged) return score >= BRANDED.bonusFrom ? Math.min(score + BRANDED.bonus, 1) : score;
  return brandish ? score : score * BRANDED.whenUnasked;
}
