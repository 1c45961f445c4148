import { COMPARED_LENGTH, editBudget, editDistance } from './editDistance';

/** The fewest edits between a query word and some words, given by their numbers; null when none is near enough. */
export type NearestWord = (wordNumbers: readonly number[]) => number | null;

/** A word's letters as 32 bits. Different letters share bits, so a mask can only rule a word out. */
export function lettersOf(word: string): number {
  let mask = 0;
  for (let index = 0; index < word.length; index++) mask |= 1 << (word.charCodeAt(index) % 32);
  return mask >>> 0;
}

function countBits(mask: number): number {
  let count = 0;
  for (let rest = mask; rest !== 0; rest &= rest - 1) count++;
  return count;
}

/** A longer word is near when one of its beginnings is, so that a word typed halfway already finds it. */
function editsTo(word: string, query: string, budget: number): number {
  const surplus = word.length - query.length;
  // In a short word a wrong first letter makes another word, not a slip.
  const wrongStart = budget < 2 && word.charCodeAt(0) !== query.charCodeAt(0);
  if (surplus < -budget || wrongStart) return budget + 1;

  const whole = surplus <= budget ? editDistance(query, word, budget) : budget + 1;
  if (whole === 0 || surplus <= 0) return whole;
  return Math.min(whole, editDistance(query, word.slice(0, query.length + budget), budget, true));
}

export function nearestWord(words: readonly string[], query: string): number | null {
  const budget = editBudget(query);
  if (budget === 0) return null;
  const best = Math.min(...words.map((word) => editsTo(word, query, budget)));
  return best <= budget ? best : null;
}

/** `nearestWord` over a numbered vocabulary, measuring each word only once however many lists it is in. */
export function nearestWordOf(query: string, words: readonly string[], masks: readonly number[]): NearestWord {
  const budget = editBudget(query);
  if (budget === 0) return () => null;
  const tooFar = budget + 1;
  const queryLetters = lettersOf(query.slice(0, COMPARED_LENGTH));
  // Edits plus one, so that 0 means not yet measured. Words added later lie outside it and are measured each time.
  const memo = new Uint8Array(words.length);

  function editsAt(number: number): number {
    const known = memo[number];
    if (known) return known - 1;
    const missingLetters = countBits(queryLetters & ~(masks[number] ?? 0));
    const edits = missingLetters > budget ? tooFar : Math.min(tooFar, editsTo(words[number] ?? '', query, budget));
    memo[number] = edits + 1;
    return edits;
  }

  return (wordNumbers) => {
    let best = tooFar;
    for (const number of wordNumbers) {
      best = Math.min(best, editsAt(number));
      if (best === 0) break;
    }
    return best < tooFar ? best : null;
  };
}
