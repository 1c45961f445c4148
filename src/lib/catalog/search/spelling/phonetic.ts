import { memoize } from '@/lib/values/memoize';
import { wordsOf } from '../fold';
import { DIGRAPH_SOUNDS, LATIN_SOUND_RULES, LETTER_SOUNDS } from '../tables/letters';

const GREEK_SPELLING = new RegExp([...Object.keys(DIGRAPH_SOUNDS), '[α-ω]'].join('|'), 'g');
const REPEATED_CHARACTER = /(.)\1+/gu;

/** How a folded word sounds, so that its Greek and Latin spellings meet: "σουβλακι" and "soyvlaki" are "suvlaki". */
export const phoneticKey = memoize((word) => {
  let key = word.replace(GREEK_SPELLING, (greek) => DIGRAPH_SOUNDS[greek] ?? LETTER_SOUNDS[greek] ?? greek);
  for (const [spelling, sound] of LATIN_SOUND_RULES) key = key.replace(spelling, sound);
  return key.replace(REPEATED_CHARACTER, '$1');
});

export function phoneticText(folded: string): string {
  return wordsOf(folded).map(phoneticKey).join(' ');
}
