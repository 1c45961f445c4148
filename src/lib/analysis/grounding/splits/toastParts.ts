/*
 * Splits a toast into bread and fillings by the words of its names. The words of both names run
 * through one list, where a refusing word sets the next one aside, and the kept words must all be
 * known. Fillings come from the kept words or, if none is named there, from the usual ones, and
 * then lose whatever was refused.
 */
import { foldMarks } from '@/lib/values/text/foldMarks';
import { type FoodPart, TOAST_PARTS } from '../tables/parts';

const TOAST_WORDS = {
  toast: ['τοστ', 'toast', 'toastie', 'toasted'],
  ham: ['ham', 'ζαμπον', 'pariza', 'παριζα'],
  turkey: ['turkey', 'γαλοπουλα', 'γαλοπουλας'],
  cheese: ['cheese', 'τυρι', 'κασερι', 'γκουντα', 'gouda', 'edam', 'ενταμ'],
  joining: ['with', 'and', 'grilled', 'sandwich', 'σαντουιτς', 'με', 'και'],
};
const KNOWN_WORDS = Object.values(TOAST_WORDS).flat();
const REFUSING_WORDS = ['without', 'no', 'χωρις'];

const MEATS = ['turkey', 'ham'] as const;
const FILLINGS = [...MEATS, 'cheese'] as const;
type Filling = (typeof FILLINGS)[number];

function wordsIn(name: string | null): string[] {
  return foldMarks(name).match(/[\p{L}\p{N}]+/gu) ?? [];
}

function mentions(words: readonly string[], group: keyof typeof TOAST_WORDS): boolean {
  return words.some((word) => TOAST_WORDS[group].includes(word));
}

function sortOut(words: readonly string[]): { kept: string[]; refused: string[] } {
  const kept: string[] = [];
  const refused: string[] = [];
  let refusing = false;
  for (const word of words) {
    if (refusing) refused.push(word);
    else if (!REFUSING_WORDS.includes(word)) kept.push(word);
    // A refusal reaches one word only: "ham no cheese" keeps "ham" and refuses "cheese", and the
    // word after that is kept again.
    refusing = !refusing && REFUSING_WORDS.includes(word);
  }
  return { kept, refused };
}

/** A Greek "τοστ" comes with ham and cheese. Whoever refuses either meat means no meat. */
function usualFillings(refused: readonly string[]): Filling[] {
  return MEATS.some((meat) => mentions(refused, meat)) ? ['cheese'] : ['ham', 'cheese'];
}

/** Bread, at most one meat, and cheese. Null for anything but a plain toast: one unknown word makes it another dish. */
export function toastParts(nameEn: string, nameEl: string | null = null): FoodPart[] | null {
  const greekWords = wordsIn(nameEl);
  const { kept, refused } = sortOut([...wordsIn(nameEn), ...greekWords]);
  if (!mentions(kept, 'toast') || !kept.every((word) => KNOWN_WORDS.includes(word))) return null;

  const named = FILLINGS.filter((filling) => mentions(kept, filling));
  if (named.length === 0 && !greekWords.includes('τοστ')) return null;

  // A refusal in either name beats a mention in the other: "Toast with ham" beside "Τοστ χωρίς
  // ζαμπόν" leaves bread alone.
  const fillings = (named.length > 0 ? named : usualFillings(refused)).filter((filling) => !mentions(refused, filling));
  // The order of MEATS decides when both are named, so "Ham and turkey toastie" gets turkey.
  const meat = MEATS.find((filling) => fillings.includes(filling));
  const parts = [TOAST_PARTS.bread];
  if (meat) parts.push(TOAST_PARTS[meat]);
  if (fillings.includes('cheese')) parts.push(TOAST_PARTS.cheese);
  return parts;
}
