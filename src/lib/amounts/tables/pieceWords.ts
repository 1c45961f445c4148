/*
 * Holds the words that decide whether a food is counted in pieces, and the weight of one piece for
 * common foods. `foodUsesPieces` tries the lists in a fixed order, so a word added to one can be
 * overruled by an earlier one. `gramsPerPiece` consults the weights only after that, before it
 * falls back on the typical grams.
 */
import { wordTest } from '@/lib/catalog/wordTest';

/** Foods whose names happen to contain the word for an egg or a biscuit. */
export const NOT_PIECE_WORDS = wordTest('eggplant|aubergine|μελιτζ[άα]ν|αυγολ[έε]μον|ταλιατ[έε]λ|noodle|χυλοπ[ίι]τ|ζυμαρικ|παγωτ[όο]|ice cream|πουτ[ίι]γκ|pudding');
export const EGG_WORDS = wordTest('<egg>|αυγ');
/**
 * Tested before `PIE_WORDS`, so a "mini pie" is counted, at 35 g, although a pie is not.
 */
export const MINI_PIE_WORDS = wordTest('πιτ[άα]κ|mini ?pie|pie bites');
export const PIE_WORDS = wordTest('<pies?>|tyropita|spanakopita|kotopita|hortopita|bougatsa|(τυρ|σπανακ|κοτ|πρασ|χορτ|κολοκυθ)[όο]πιτ|μπουγ[άα]τσ');
export const COUNTABLE_WORDS = wordTest('rusk|paximad|biscuit|cookie|μπισκ|toast|τοστ|egg|αυγ|croissant|κρουασ|cracker|κριτσίν|breadstick|κουλούρ|koulour|cr[eê]pe|κρ[έε]π');
export const PITTA_WORDS = wordTest('<(pitt?as?|π[ίι]τ(α|ες))>');
/**
 * Keeps sliced cheese out of the cold cuts, even where the name also mentions ham.
 */
export const DAIRY_WORDS = wordTest('yogurt|γιαο[ύυ]ρτ|cottage|κ[όο]τατζ|cheese|τυρ[ίι]|milk|γάλα|spreadable|aleifoti');
export const SLICE_WORDS = wordTest('slice|φέτ|fetes');
export const COLD_CUT_WORDS = wordTest('ham|turkey|bacon|γαλοπ|ζαμπόν|pariza|salami|μπέικον|mortadella|cold.?cut');
/**
 * Together with a pitta word and no bread word, these make the food one wrap, whatever it weighs.
 */
export const HANDHELD_WORDS = wordTest('handheld|ready-meal|souvlaki pitt?a>|σουβλάκι πίτα|gyros|γ[ύυ]ρο|shawarma|σαουρμ');
export const BREAD_WORDS = wordTest('<bread>|tortilla|ψωμ');
export const TOAST_WORDS = wordTest('<(toast|τοστ)>');
/**
 * A match means the bread and not a toasted sandwich, so the piece limits apply again: a plain
 * "toast" of 180 g is one piece, a "whole wheat toast" of 180 g is not.
 */
export const TOAST_BREAD_WORDS = wordTest('toast bread|slice[ds]|whole ?wheat|ψωμ|φέτ|ολικής|καλαμποκ');

/** The first match holds. */
export const PIECE_WEIGHTS: readonly { words: RegExp; grams: number }[] = [
  { words: wordTest('lotus|biscoff'), grams: 6.3 },
  { words: wordTest('cracker|κρ[άα]κερ'), grams: 5 },
  { words: wordTest('toast bread|ψωμ[ίι] (του |για )?τοστ'), grams: 28 },
  { words: wordTest('κριτσ[ίι]ν|breadstick|grissini'), grams: 6 },
  { words: wordTest('φρυγαν'), grams: 9 },
  { words: wordTest('biscuit|cookie|μπισκ'), grams: 10 },
  { words: EGG_WORDS, grams: 55 },
  { words: MINI_PIE_WORDS, grams: 35 },
];
