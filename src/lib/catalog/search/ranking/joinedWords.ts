import { endOfText, firstText, kindOfText, NAME, wordAt } from '../foodTexts';
import { editsTo } from '../fuzzy/editsTo';
import { allWords, type Word, wordsOpening, wordsSpelt } from '../fuzzy/vocabulary';
import type { QueryWord } from '../spelling/words';

interface JoinedHits {
  exact: number[];
  near: { number: number; edits: number }[];
}

const SHORTEST_JOINED_WORD = 3;

function isJoinable({ spellings: [folded = ''] }: Word): boolean {
  return folded.length >= SHORTEST_JOINED_WORD && !/\d/.test(folded);
}

function isNamedInTurn(foodNumber: number, first: Word, second: Word): boolean {
  const end = firstText(foodNumber + 1);
  for (let text = firstText(foodNumber); text < end && kindOfText(text) === NAME; text = endOfText(text)) {
    for (let at = text + 2; at < endOfText(text); at++) {
      if (wordAt(at - 1) === first.number && wordAt(at) === second.number) return true;
    }
  }
  return false;
}

/**
 * The foods with a name in which two neighbouring words, written together, are the typed word: a space was left out.
 * Slips are forgiven only in a word that the catalog doesn't know.
 */
export function joinedWordsLike({ text: typed, forms }: QueryWord, isKnown: boolean): JoinedHits {
  const hits: JoinedHits = { exact: [], near: [] };
  if (typed.length < 2 * SHORTEST_JOINED_WORD) return hits;

  function editsToJoined(first: Word, second: Word): number | null {
    const joined = first.spellings.flatMap((start) => second.spellings.map((end) => start + end));
    if (joined.some((word) => forms.some((form) => word.startsWith(form)))) return 0;
    const edits = isKnown ? [] : joined.flatMap((word) => editsTo(word, typed) ?? []);
    return edits.length > 0 ? Math.min(...edits) : null;
  }

  const beginnings = Array.from(typed, (_, length) => typed.slice(0, length));
  const openings = isKnown ? beginnings.flatMap(wordsSpelt) : wordsOpening(typed);
  for (const first of openings.filter(isJoinable)) {
    for (const follower of first.followers) {
      const second = allWords()[follower];
      const edits = second && isJoinable(second) ? editsToJoined(first, second) : null;
      if (!second || edits === null) continue;
      for (const number of first.inNames.filter((held) => isNamedInTurn(held, first, second))) {
        if (edits === 0) hits.exact.push(number);
        else hits.near.push({ number, edits });
      }
    }
  }
  return hits;
}
