import { endOfText, firstText, kindOfText, NAME, wordAt } from '../foodTexts';
import { editsTo } from '../fuzzy/editsTo';
import {
  allWords,
  entriesStartingWith,
  type Word,
  type WordEntry,
  wordsOpening,
  wordsSpelt,
} from '../fuzzy/vocabulary';
import { searchForms } from '../spelling/forms';
import type { QueryWord } from '../spelling/words';

interface JoinedHits {
  exact: number[];
  near: { number: number; edits: number }[];
}

const SHORTEST_JOINED_WORD = 3;

function isJoinable({ spellings: [folded = ''] }: Word): boolean {
  return folded.length >= SHORTEST_JOINED_WORD && !/\d/.test(folded);
}

/** The fewest edits to the word and the one that follows it in a name of the food, given those to each follower. */
function editsInNames(foodNumber: number, first: Word, editsTo: ReadonlyMap<number, number>): number {
  let fewest = Number.POSITIVE_INFINITY;
  const end = firstText(foodNumber + 1);
  for (let text = firstText(foodNumber); text < end && kindOfText(text) === NAME; text = endOfText(text)) {
    for (let at = text + 2; at < endOfText(text); at++) {
      if (wordAt(at - 1) === first.number) fewest = Math.min(fewest, editsTo.get(wordAt(at)) ?? fewest);
    }
  }
  return fewest;
}

/**
 * The foods with a name in which two neighbouring words, written together, are the typed word: a space was left out.
 * Slips are forgiven only in a word that the catalog doesn't know.
 */
export function joinedWordsLike(
  { text: typed, forms }: QueryWord,
  isKnown: boolean,
  around: readonly WordEntry[],
): JoinedHits {
  const hits: JoinedHits = { exact: [], near: [] };
  if (typed.length < 2 * SHORTEST_JOINED_WORD) return hits;

  function editsToJoined(first: Word, second: Word): number | null {
    const joined = first.spellings.flatMap((start) => second.spellings.map((end) => start + end));
    if (joined.some((word) => forms.some((form) => word.startsWith(form)))) return 0;
    const edits = isKnown ? [] : joined.flatMap((word) => editsTo(word, typed) ?? []);
    return edits.length > 0 ? Math.min(...edits) : null;
  }

  const beginnings = Array.from(typed, (_, length) => typed.slice(0, length));
  const openings = isKnown ? beginnings.flatMap(wordsSpelt) : wordsOpening(typed, around);
  for (const first of openings.filter(isJoinable)) {
    const { inNames, followers } = first.places();
    const editsByFollower = new Map<number, number>();
    for (const follower of followers) {
      const second = allWords()[follower];
      const edits = second && isJoinable(second) ? editsToJoined(first, second) : null;
      if (edits !== null) editsByFollower.set(follower, edits);
    }
    if (editsByFollower.size === 0) continue;
    for (const number of inNames) {
      const edits = editsInNames(number, first, editsByFollower);
      if (edits === 0) hits.exact.push(number);
      else if (Number.isFinite(edits)) hits.near.push({ number, edits });
    }
  }
  return hits;
}

/** A typed word as two, at each place that parts it into a word of the catalog and the beginning of another. */
export function partedWords(typed: string): string[] {
  const partings: string[] = [];
  for (let at = SHORTEST_JOINED_WORD; at <= typed.length - SHORTEST_JOINED_WORD; at++) {
    const [first, second] = [typed.slice(0, at), typed.slice(at)];
    const isParted =
      searchForms(first).some((form) => wordsSpelt(form).length > 0) &&
      searchForms(second).some((form) => entriesStartingWith(form).length > 0);
    if (isParted) partings.push(`${first} ${second}`);
  }
  return partings;
}
