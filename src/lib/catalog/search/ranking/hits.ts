import type { FoodForms } from '../foodForms';
import type { NearestWord } from '../fuzzy/nearestWord';
import { holdsWord, wordStartHit } from '../words';
import type { PreparedQuery } from './preparedQuery';

export interface TokenHits {
  exactHits: number;
  fuzzyHits: number;
  fuzzyPenalty: number;
}

const PENALTY = { firstEdit: 14, furtherEdit: 8, outsideNames: 16 };

/** What a misspelt word costs, or null when the food has no word near it. */
function penaltyOf(nearest: NearestWord, { nameWords, allWords }: FoodForms): number | null {
  const nameEdits = nearest(nameWords);
  const edits = nameEdits ?? nearest(allWords);
  if (edits === null) return null;
  return PENALTY.firstEdit + PENALTY.furtherEdit * (edits - 1) + (nameEdits === null ? PENALTY.outsideNames : 0);
}

/** How many of the query's words a food holds, exactly or within a slip or two. */
export function hitsOf(forms: FoodForms, { tokens, joinedForms }: PreparedQuery): TokenHits {
  const missed = tokens.filter((token) => !holdsWord(forms.blob, token));
  if (missed.length === 0 || joinedForms.some((form) => wordStartHit(forms.blob, form))) {
    return { exactHits: tokens.length, fuzzyHits: 0, fuzzyPenalty: 0 };
  }

  const hits = { exactHits: tokens.length - missed.length, fuzzyHits: 0, fuzzyPenalty: 0 };
  for (const { nearest } of missed) {
    const penalty = penaltyOf(nearest, forms);
    if (penalty === null) continue;
    hits.fuzzyHits++;
    hits.fuzzyPenalty += penalty;
  }
  return hits;
}
