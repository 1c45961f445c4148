import { memoize } from '../memoize';

const COMBINING_MARKS = /\p{M}/gu;

/** A letter in lower case and without accents. On the phone each of these steps is a slow call, so one a letter has to do. */
export const foldLetter = memoize((letter) =>
  letter.toLowerCase().normalize('NFD').replace(COMBINING_MARKS, '').replace('ς', 'σ'),
);
