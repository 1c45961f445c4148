import { editBudget, editDistance } from './editDistance';

/** A typed word with each pair of neighbouring letters changed round: one slip, though two edits. */
export function swapsOf(query: string): string[] {
  if (editBudget(query) === 0) return [];
  return Array.from(query.slice(1), (_, at) => query.slice(0, at) + query[at + 1] + query[at] + query.slice(at + 2));
}

/**
 * The edits between a typed word and a word, or null when they are more than the typed word's length allows.
 * A longer word is near when one of its beginnings is, so that a word typed halfway already finds it.
 */
export function editsTo(word: string, query: string): number | null {
  const budget = editBudget(query);
  const surplus = word.length - query.length;
  // In a short word a wrong first letter makes another word, not a slip.
  const wrongStart = budget < 2 && word.charCodeAt(0) !== query.charCodeAt(0);
  if (budget === 0 || surplus < -budget || wrongStart) return null;

  const whole = surplus <= budget ? editDistance(query, word, budget) : budget + 1;
  const beginning = surplus > 0 ? editDistance(query, word.slice(0, query.length + budget), budget, true) : whole;
  const edits = Math.min(whole, beginning);
  return edits <= budget ? edits : null;
}
