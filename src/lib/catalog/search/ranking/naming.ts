import type { FoodForms } from '../foodForms';
import { namingWords } from '../spelling/words';
import type { WordMatch } from './hits';
import type { PreparedQuery } from './preparedQuery';

const SAYS_NAME = 100;
const SAYS_ALIAS = 84;
const SAYS_MORE_THAN_NAME = 64;

/** Room for a joining word, an ending or a longer spelling. These spare the long names of packs a closer look. */
const SPARE_LETTERS = 8;
const SPARE_WORDS = 1;

export type NamingValue = (food: FoodForms, wordsHit: number) => number;

/**
 * Values a food whose whole name the query says, in any order, number or spelling and slips aside: "breast chiken"
 * says "Chicken breast". 0 for any other food.
 */
export function namingValuer({ fold }: PreparedQuery, matches: readonly WordMatch[]): NamingValue {
  const longest = fold.length + SPARE_LETTERS;
  // Brands and aisles are aliases of thousands of products.
  const known = new Map<string, number>();

  function countSaid(name: string): number {
    const words = namingWords(name);
    if (!words.every((word) => matches.some(({ wholeWords }) => wholeWords.has(word)))) return 0;
    return matches.filter(({ wholeWords }) => words.some((word) => wholeWords.has(word))).length;
  }

  /** How many of the query's words go to say one of the names. */
  function mostSaid(names: readonly string[]): number {
    let most = 0;
    for (const name of names) {
      if (name.length > longest) continue;
      const said = known.get(name) ?? countSaid(name);
      known.set(name, said);
      most = Math.max(most, said);
    }
    return most;
  }

  return ({ nameForms, aliasForms, fewestNameWords }, wordsHit) => {
    if (wordsHit < matches.length && (fewestNameWords ?? 0) > wordsHit + SPARE_WORDS) return 0;
    const ofName = mostSaid(nameForms);
    if (ofName === matches.length) return SAYS_NAME;
    const ofAlias = mostSaid(aliasForms);
    if (ofAlias === matches.length) return SAYS_ALIAS;
    return ofName + ofAlias > 0 ? SAYS_MORE_THAN_NAME : 0;
  };
}
