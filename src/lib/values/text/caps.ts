// In decomposed text U+0301 is the acute accent and U+0308 the diaeresis.
const SPLIT_VOWEL_PAIR = /([αεο])\u0301([ιυ])(?!\u0308)/gi;
const GREEK_ACCENT = /([\u0370-\u03ff\u1f00-\u1fff]\u0308?)\u0301/g;
/** A unit's symbol has no capital. */
const AMOUNT = /\d (KCAL|[KM]?G|ML)\b/g;

/** Capitals as Greek writes them: without accents, and with a diaeresis where the accent split two vowels (ΤΣΑΪ). */
export function caps(text: string): string {
  return text
    .normalize('NFD')
    .replace(SPLIT_VOWEL_PAIR, '$1$2\u0308')
    .replace(GREEK_ACCENT, '$1')
    .toUpperCase()
    .replace(AMOUNT, (amount) => amount.toLowerCase())
    .normalize('NFC');
}
