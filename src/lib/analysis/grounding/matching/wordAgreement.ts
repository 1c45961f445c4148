import type { FoodNames } from '@/lib/catalog/foodNames';
import { hasGreekLetter } from '@/lib/catalog/search/fold';
import { unique } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import type { GroundingRequest } from '../request';
import { GENERIC_WORDS } from '../tables/words';
import { identityTokens, normalize, type PreparedText, shareAmong } from './text';

const STEM_LENGTH = { min: 4, max: 5 };

/** Words agree by their beginnings, so that a plural or a Greek case ending makes no difference. */
function agree(a: string, b: string): boolean {
  const length = Math.min(STEM_LENGTH.max, a.length, b.length);
  return length < STEM_LENGTH.min ? a === b : b.startsWith(a.slice(0, length));
}

/** The significant words that agree with none of the others. */
function missingFrom(others: readonly string[], words: readonly string[]): string[] {
  return words.filter(
    (word) => word.length > 2 && !GENERIC_WORDS.has(word) && !others.some((other) => agree(word, other)),
  );
}

export const nameTokensOf = memoizeByIdentity(({ nameEn, nameEl }: FoodNames) =>
  unique([...identityTokens(nameEn), ...identityTokens(nameEl)]),
);

/** How much of one of its names a single query says, at best. */
export function nameCoverage({ nameEn, nameEl }: FoodNames, queries: readonly PreparedText[]): number {
  const names = [identityTokens(nameEn), identityTokens(nameEl)];
  return Math.max(0, ...names.flatMap((name) => queries.map(({ tokens }) => shareAmong(name, tokens))));
}

/** How many things the food's names say that the request does not. */
export function unsaidWords(food: FoodNames, request: GroundingRequest): number {
  return missingFrom([...nameTokensOf(request), ...identityTokens(request.brand)], nameTokensOf(food)).length;
}

/** Names are compared only when both are in the alphabet they should be in: shops often put one name in both fields. */
function saysMoreIn(alphabet: 'latin' | 'greek', requested: string | null, name: string | null): boolean {
  const fits = (text: string | null) => hasGreekLetter(normalize(text)) === (alphabet === 'greek');
  const tokens = identityTokens(name);
  return (
    fits(requested) && fits(name) && tokens.length > 0 && missingFrom(tokens, identityTokens(requested)).length > 0
  );
}

/** Whether the request names something, such as a flavour, that the food's name lacks. */
export function saysMoreThan(food: FoodNames, request: FoodNames): boolean {
  return saysMoreIn('latin', request.nameEn, food.nameEn) || saysMoreIn('greek', request.nameEl, food.nameEl);
}
