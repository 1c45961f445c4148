const COMBINING_MARKS = /\p{M}/gu;

/** The texts as one, in lower case and without accents. Punctuation and a final sigma stay. */
export function foldMarks(...texts: (string | null | undefined)[]): string {
  return texts.join(' ').toLowerCase().normalize('NFD').replace(COMBINING_MARKS, '');
}
