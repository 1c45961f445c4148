import { roundTo, roundToStep } from '@/lib/values/numbers';
import { unitGramsFromName } from './sizeInName';
import {
  BREAD_WORDS,
  COLD_CUT_WORDS,
  COUNTABLE_WORDS,
  DAIRY_WORDS,
  EGG_WORDS,
  HANDHELD_WORDS,
  MINI_PIE_WORDS,
  NOT_PIECE_WORDS,
  PIE_WORDS,
  PIECE_WEIGHTS,
  PITTA_WORDS,
  SLICE_WORDS,
  TOAST_BREAD_WORDS,
  TOAST_WORDS,
} from './tables/pieceWords';

export const PIECE_STEP = 0.5;

// Above these, the typical grams are those of several pieces.
const MAX_SLICE_GRAMS = 40;
const MAX_PIECE_GRAMS = 150;

/** How far, as a share of the grams, a count's weight may be off and still stand for them. */
const COUNT_TOLERANCE = 0.15;

/** Reads a food's `servingBlob`. */
export function foodUsesPieces(text: string): boolean {
  if (NOT_PIECE_WORDS.test(text)) return false;
  if (text.includes('crepe-filling')) return EGG_WORDS.test(text);
  if (MINI_PIE_WORDS.test(text)) return true;
  if (PIE_WORDS.test(text)) return false;
  if (COUNTABLE_WORDS.test(text) || PITTA_WORDS.test(text)) return true;
  return !DAIRY_WORDS.test(text) && SLICE_WORDS.test(text) && COLD_CUT_WORDS.test(text);
}

function isWrap(text: string): boolean {
  return PITTA_WORDS.test(text) && HANDHELD_WORDS.test(text) && !BREAD_WORDS.test(text);
}

function isToastedSandwich(text: string): boolean {
  return TOAST_WORDS.test(text) && !TOAST_BREAD_WORDS.test(text);
}

function isOnePiece(text: string, grams: number): boolean {
  if (isWrap(text) || isToastedSandwich(text)) return true;
  if (SLICE_WORDS.test(text)) return grams <= MAX_SLICE_GRAMS;
  const statedGrams = unitGramsFromName(text) ?? grams;
  return statedGrams === grams && grams <= MAX_PIECE_GRAMS;
}

export function gramsPerPiece(text: string, typicalGrams: number | null): number | null {
  if (!foodUsesPieces(text)) return null;
  const known = PIECE_WEIGHTS.find(({ words }) => words.test(text));
  if (known) return known.grams;
  return typicalGrams !== null && typicalGrams > 0 && isOnePiece(text, typicalGrams) ? typicalGrams : null;
}

export function piecesFromGrams(grams: number, pieceGrams: number): number {
  return pieceGrams > 0 ? roundTo(grams / pieceGrams, 2) : 1;
}

/** The grams as whole and half pieces; null when they are not close to such a count. */
export function piecesOf(grams: number, pieceGrams: number): number | null {
  if (grams <= 0 || pieceGrams <= 0) return null;
  const count = roundToStep(grams / pieceGrams, PIECE_STEP);
  return Math.abs(count * pieceGrams - grams) <= COUNT_TOLERANCE * grams ? count : null;
}
